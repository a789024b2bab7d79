/*
 * Draws one place as a row with a checkbox, a button to drop it and a button that leads to its
 * parts. The row holds no choice itself: its state comes in as props, and each press goes out
 * through setOptionActivity. As it is memoized, it relies on the parent to pass the same callback
 * and model from one render to the next.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxCheckbox, VoxIcon } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { focusPart } from '@/shell/routing/pageFocus';
import { ButtonDivider } from '../../list/ButtonDivider';
import type { LocationFilterModel } from '../locationFilterModel';
import { useDescribeLocation } from './LocationChips';

/** Whether there is anything to choose from within the place. */
export const isRefinable = ({ children }: LocatieOption): boolean =>
  children.length > 1 || (!!children[0] && isRefinable(children[0]));

interface LocationItemProps {
  locatie: LocatieOption;
  /**
   * True as well when a place around this one is chosen.
   */
  isActive: boolean;
  /** Whether only places within it are chosen. */
  isPartly: boolean;
  /**
   * From the checkbox it gets the state after the press; from the drop button it gets false.
   */
  setOptionActivity: (locatie: LocatieOption, isChosen: boolean) => void;
  locationFilter: LocationFilterModel;
}

/** Drawn again only when it changes itself. */
export const LocationItem = memo(
  ({ locatie, isActive, isPartly, setOptionActivity, locationFilter }: LocationItemProps) => {
    const { t } = useTranslation();
    // The type and the name of the parent, as on the chips.
    const place = useDescribeLocation(locationFilter)(locatie);
    // Several places can have one name.
    const fullName = `${locatie.naam}, ${place}`;
    // A partly chosen place can be dropped too, as chooseLocation then removes the places within
    // it. The checkbox alone would not offer that: ticking it chooses the whole place.
    const isChosen = isActive || isPartly;
    // A chain of only children gives nothing to choose. A place with one child is refinable if
    // that child has two children, but not if it has none.
    const canRefine = isRefinable(locatie);
    return (
      <div className="location-item">
        <VoxCheckbox
          className="location-item__choice"
          checked={isActive}
          indeterminate={isPartly}
          onVoxChange={({ target }) => setOptionActivity(locatie, (target as HTMLVoxCheckboxElement).checked)}
        >
          <span className={isChosen ? 'vox-bold vox-color-success' : undefined}>{locatie.naam}</span>
          <span className="location-item__place vox-body-sm">{place}</span>
        </VoxCheckbox>
        {isChosen && (
          <VoxButton
            variant="text"
            size="sm"
            aspectSquare
            pill
            inputAria={{ label: `${t('offerList.filter.delete')} ${fullName}` }}
            onVoxClick={({ target }) => {
              // The button goes with the choice.
              focusPart((target as Element).closest('.location-item'));
              // Comes after the focus has moved: once the button is out of the page, closest can
              // no longer find the row from it.
              setOptionActivity(locatie, false);
            }}
          >
            <VoxIcon name="cancel" className="vox-color-grey-600" />
          </VoxButton>
        )}
        {(isChosen || canRefine) && <ButtonDivider color="100" />}
        <VoxButton
          variant="text"
          size="sm"
          className={canRefine ? undefined : 'location-item__hidden'}
          inputAria={{ label: `${t('filterPage.refine')} ${fullName}` }}
          onVoxClick={() => historyRef.current.push(`/offers/filters/locaties/${locatie.type}/${locatie.id}`)}
        >
          {t('filterPage.refine')}
          <VoxIcon name="navigate_next" />
        </VoxButton>
      </div>
    );
  },
);
