import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon, VoxItem } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { ButtonDivider } from '../../list/ButtonDivider';
import { selectFilters } from '../filtersSlice';
import type { LocationFilterModel } from '../locationFilterModel';
import { useDescribeLocation } from './LocationChips';

/** Whether there is anything to choose from within the place. */
export const isRefinable = ({ children }: LocatieOption): boolean =>
  children.length > 1 || (!!children[0] && isRefinable(children[0]));

interface CheckMarkProps {
  isActive: boolean;
  isPartly: boolean;
  /** How many places are chosen here. */
  count: number;
}

const CheckMark = ({ isActive, isPartly, count }: CheckMarkProps) => {
  const { t } = useTranslation();
  if (!isActive && !isPartly)
    return <VoxIcon name="check_box_outline_blank" className="vox-color-grey-600" />;
  const label = t(count > 1 ? 'filterPage.locationsSelected' : 'filterPage.locationSelected');
  return (
    <VoxIcon
      name={isActive ? 'check_box' : 'indeterminate_check_box'}
      alt={isActive ? label : `${count} ${label}`}
      className="vox-color-success"
    />
  );
};

interface LocationItemProps {
  locatie: LocatieOption;
  setOptionActivity: (locatie: LocatieOption, isChosen: boolean) => void;
  locationFilter: LocationFilterModel;
}

/** A press on a button of the row is not a press on the row. */
const onlyHere = (action: () => void) => (event: Event) => {
  event.stopPropagation();
  action();
};

export const LocationItem = ({ locatie, setOptionActivity, locationFilter }: LocationItemProps) => {
  const { t } = useTranslation();
  const describe = useDescribeLocation(locationFilter);
  const selected = useAppSelector((state) => selectFilters(state).lists.locaties ?? []);
  const isActive = locationFilter.isActive(locatie, selected);
  const isPartly = !isActive && locationFilter.hasActiveSubitems(locatie, selected);
  const isChosen = isActive || isPartly;
  const count = selected.filter((place) => locationFilter.isActive(place, [locatie])).length;
  const canRefine = isRefinable(locatie);
  return (
    <VoxItem className="location-item" onVoxClick={() => setOptionActivity(locatie, !isActive)}>
      <span slot="content-start">
        <CheckMark isActive={isActive} isPartly={isPartly} count={count} />
      </span>
      <span slot="primary-text" className={isChosen ? 'vox-bold vox-color-success' : undefined}>
        {locatie.naam}
      </span>
      <span slot="secondary-text" className="vox-body-sm">
        {describe(locatie)}
      </span>
      <span slot="content-end" className="location-item__end">
        {isChosen && (
          <VoxButton
            variant="text"
            size="sm"
            aspectSquare
            pill
            inputAria={{ label: `${t('offerList.filter.delete')} ${locatie.naam}` }}
            onVoxClick={onlyHere(() => setOptionActivity(locatie, false))}
          >
            <VoxIcon name="cancel" className="vox-color-grey-600" />
          </VoxButton>
        )}
        {(isChosen || canRefine) && <ButtonDivider color="100" />}
        <VoxButton
          variant="text"
          size="sm"
          className={canRefine ? undefined : 'location-item__hidden'}
          onVoxClick={onlyHere(() =>
            historyRef.current.push(`/offers/filters/locaties/${locatie.type}/${locatie.id}`),
          )}
        >
          {t('filterPage.refine')}
          <VoxIcon name="navigate_next" />
        </VoxButton>
      </span>
    </VoxItem>
  );
};
