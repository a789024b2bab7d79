/*
 * Shows the chosen places as chips and reports a press to the owner of the choice. The chips keep
 * no state: a dropped place goes when the parent hands down a shorter selection. The description
 * of a place is shared with LocationItem, so that it reads the same in both lists.
 */
import { useTranslation } from 'react-i18next';
import { VoxChip, VoxIcon } from 'vox-design-system/react';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import type { LocationFilterModel } from '../locationFilterModel';
import { PlaceList } from './PlaceList';

/** "Wijk, Delft": what a place is, and where it lies. */
export const useDescribeLocation = (tree: LocationFilterModel) => {
  const { t } = useTranslation();
  // A place at the top of the tree has no parent. Its missing name is filtered out, which leaves
  // the type alone without a trailing comma.
  return (locatie: LocatieOption) =>
    [t(locatie.type), tree.getParentOfLocatie(locatie)?.naam].filter(Boolean).join(', ');
};

interface LocationChipsProps {
  selectedLocaties: LocatieOption[];
  setOptionActivity: (locatie: LocatieOption, isChosen: boolean) => void;
  locationFilter: LocationFilterModel;
}

/** The chosen places; a press drops one. */
export const LocationChips = ({
  selectedLocaties,
  setOptionActivity,
  locationFilter,
}: LocationChipsProps) => {
  const describe = useDescribeLocation(locationFilter);
  return (
    <PlaceList className="location-chips" places={selectedLocaties}>
      {(locatie) => {
        // Serves both the chip and its delete button. Should both events come from one press, the
        // second finds the place gone and chooseLocation reports no change.
        const drop = () => setOptionActivity(locatie, false);
        return (
          <VoxChip deletable onVoxClick={drop} onVoxDelete={drop}>
            <VoxIcon slot="content-start" name="location_on" size={5} className="vox-color-secondary" />
            <span slot="primary-text">{locatie.naam}</span>
            <span slot="secondary-text">{describe(locatie)}</span>
          </VoxChip>
        );
      }}
    </PlaceList>
  );
};
