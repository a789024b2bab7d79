/*
 * Shows the parts of one location, found by the type and id it is given. The location is looked up
 * among the options of the location filter and then handed to the same LocationFilter that the
 * main filter page uses, here without its results and search.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { ModalPage } from '@/shell/pages/ModalPage';
import { Answer } from '@/shell/ui/Answer';
import { LocationFilter } from '../location/LocationFilter';
import { LocationFilterModel } from '../locationFilterModel';
import { useFilterConfiguration, useZoekprofielOptions } from '../useFilterConfigurations';
import { ResetFilterButton } from '../widgets/ResetFilterButton';
import { FilterSearchButton } from './FilterSearchButton';

interface OffersFilterRefinePageProps {
  filterId: string;
  optionType: string;
  optionId: string;
}

/** The parts of one place. */
export const OffersFilterRefinePage = ({ filterId, optionType, optionId }: OffersFilterRefinePageProps) => {
  const { t } = useTranslation();
  const optionsQuery = useZoekprofielOptions();
  const options = useFilterConfiguration('locaties')?.options;
  // Remembered, so that the model is not built again on each render. The id arrives as text and is
  // made a number for the search: "12" becomes 12.
  const locatie = useMemo(
    () =>
      filterId === 'locaties' && options
        ? new LocationFilterModel(options).find(Number(optionId), optionType as LocatieOption['type'])
        : null,
    [filterId, optionType, optionId, options],
  );
  // Reached for another filter than "locaties", for options that are not loaded yet and for a
  // location that is not found; Answer gets the query and nothing is drawn for its data.
  if (!locatie) {
    return (
      <ModalPage navButton="arrow_back">
        <Answer query={optionsQuery}>{() => null}</Answer>
      </ModalPage>
    );
  }
  return (
    <ModalPage
      title={`${locatie.naam} (${t(locatie.type)})`}
      navButton="arrow_back"
      headerEndContent={<ResetFilterButton filterName="locaties" locatie={locatie} />}
      footerContent={<FilterSearchButton />}
    >
      <LocationFilter selectedLocatie={locatie} hideResults hideSearch />
    </ModalPage>
  );
};
