/*
 * Draws the chosen places as chips, a search field and a list of places to tick. The choice lives
 * in the store: a press goes to useSetOptionActivity, which has chooseLocation work out the new
 * selection and writes the whole list back. The places on offer come from the search once it is
 * long enough, otherwise from one level of the tree. Chips and checkboxes are both drawn from a
 * deferred copy of the stored choice.
 */
import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  VoxButton,
  VoxCollapsible,
  VoxContentReveal,
  VoxDivider,
  VoxInputSearch,
} from 'vox-design-system/react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { ToastType, toastHideMessage, toastSetMessage } from '@/app/store/sections/toast';
import { lowerCase } from '@/app/text/lowerCase';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { overwriteFilterStateList, selectFilters } from '../filtersSlice';
import { LocationFilterModel } from '../locationFilterModel';
import { useFilterConfiguration } from '../useFilterConfigurations';
import { chooseLocation } from './chooseLocation';
import { LocationChips } from './LocationChips';
import { LocationItem } from './LocationItem';
import { PlaceList } from './PlaceList';
import './location.css';

/**
 * One shared array for no choice and no options. A new one on each render would rebuild the tree
 * and make the selector return a different value every time.
 */
const none: LocatieOption[] = [];
/**
 * Two letters leave the list at its level of the tree; three start the search.
 */
const MIN_SEARCH_LENGTH = 3;

const UndoButton = ({ onReset }: { onReset: () => void }) => {
  const { t } = useTranslation();
  return (
    <VoxButton size="sm" preset="white" onVoxClick={onReset}>
      {t('filterPage.undo')}
    </VoxButton>
  );
};

/** Chooses and drops places. A change of more than was pressed is told, and can be undone. */
const useSetOptionActivity = (tree: LocationFilterModel) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return useCallback(
    (place: LocatieOption, isChosen: boolean) => {
      // Replaces the whole list, so an undo needs nothing more than the earlier list.
      const save = (options: LocatieOption[]) =>
        dispatch(overwriteFilterStateList({ filterName: 'locaties', options }));
      // Reads the choice from the store at the moment of the press. The one on screen is deferred
      // and can lag behind, so a quick second press worked out from it would lose the first. It
      // also keeps the selection out of the dependencies below, so the callback stays the same and
      // the memo of LocationItem holds.
      dispatch((_, getState) => {
        const selected = selectFilters(getState()).lists.locaties ?? none;
        // With wijk 345 chosen, ticking plaats 1 around it leaves only plaats 1 and sets
        // wasPartlyChosen, which leads to the message. Ticking a place with nothing chosen in it
        // is saved without a word.
        const { selection, hasChanged, wasPartlyChosen } = chooseLocation(selected, place, isChosen, tree);
        if (!hasChanged) return;
        save(selection);
        if (!wasPartlyChosen) return;
        // Brings back the full selection from before this press, in place of whatever is stored
        // when the button is used.
        const undo = () => {
          save(selected);
          dispatch(toastHideMessage());
        };
        const text = isChosen ? 'filterPage.partialLocationsFilled' : 'filterPage.partialLocationsRemoved';
        dispatch(
          toastSetMessage({
            message: t(text, { type: lowerCase(t(place.type)), name: place.naam }),
            type: ToastType.INFO,
            includeClose: true,
            extraAction: <UndoButton onReset={undo} />,
          }),
        );
      });
    },
    [dispatch, t, tree],
  );
};

interface LocationFilterProps {
  /** Shows the parts of this place in place of the whole area. */
  selectedLocatie?: LocatieOption;
  /**
   * Keeps the chips closed, whatever is chosen.
   */
  hideResults?: boolean;
  hideSearch?: boolean;
}

/** Chooses the area to search in. */
export const LocationFilter = ({
  selectedLocatie,
  hideResults = false,
  hideSearch = false,
}: LocationFilterProps) => {
  const { t } = useTranslation();
  const options = useFilterConfiguration('locaties')?.options ?? none;
  // The index behind the model is kept per options array, so a new model over the same array does
  // not go through the tree again.
  const tree = useMemo(() => new LocationFilterModel(options), [options]);
  // The box that was pressed answers by itself; what follows from it is drawn when there is time.
  const selected = useDeferredValue(useAppSelector((state) => selectFilters(state).lists.locaties ?? none));
  const setOptionActivity = useSetOptionActivity(tree);
  const [search, setSearch] = useState('');

  // A search covers the whole tree, also on the page of one place: selectedLocatie counts only
  // while the search is too short. Each top place is followed by all that lies in it, and a match
  // can be anywhere in the name, in upper or lower case.
  const shown = useMemo(() => {
    if (search.length < MIN_SEARCH_LENGTH) {
      return selectedLocatie ? tree.getLocatiesOfParent(selectedLocatie) : tree.getLocatiesForFirstLevel();
    }
    const wanted = search.toLowerCase();
    return tree
      .getLocatiesForFirstLevel()
      .flatMap((place) => [place, ...tree.getLocatiesOfParent(place, true)])
      .filter(({ naam }) => naam.toLowerCase().includes(wanted));
  }, [search, selectedLocatie, tree]);

  const countLabel = selected.length > 1 ? 'filterPage.locationsSelected' : 'filterPage.locationSelected';
  // The chips close at the first typed letter, before the search is long enough to change the list
  // below.
  return (
    <div>
      <VoxCollapsible open={selected.length > 0 && !hideResults && !search}>
        <VoxContentReveal minHeight={200} className="location-filter__chosen">
          <h2 className="vox-headline-xs location-filter__heading">
            {selected.length} {t(countLabel)}:
          </h2>
          <LocationChips
            selectedLocaties={selected}
            setOptionActivity={setOptionActivity}
            locationFilter={tree}
          />
        </VoxContentReveal>
        <VariableHeightDivider dividerHeight={3} />
      </VoxCollapsible>
      {!hideSearch && (
        <div className="location-filter__search">
          <h2 className="vox-headline-xs">{t('filterPage.selectLocation')}</h2>
          <VoxInputSearch
            inputAria={{ label: t('filterPage.selectLocation') }}
            onVoxSearch={({ detail }) => setSearch(detail)}
          />
        </div>
      )}
      <VoxDivider className="vox-margin-0" />
      <PlaceList places={shown} search={search}>
        {(locatie) => {
          // Also true for a place inside a chosen one. Only when it is false are the places within
          // asked about, so a checkbox is not checked and indeterminate at once.
          const isActive = tree.isActive(locatie, selected);
          return (
            <>
              <LocationItem
                locatie={locatie}
                isActive={isActive}
                isPartly={!isActive && tree.hasActiveSubitems(locatie, selected)}
                setOptionActivity={setOptionActivity}
                locationFilter={tree}
              />
              <VoxDivider className="vox-margin-0" />
            </>
          );
        }}
      </PlaceList>
    </div>
  );
};
