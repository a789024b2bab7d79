/*
 * Shows the page of one filter, named by the filterId it is given. The configurations decide
 * whether that name is known and supply the title; FilterBody then picks the control and
 * FilterNotes adds the links and explanation, if there are any. The reset button in the header
 * concerns this filter alone, while the search button below is the shared one.
 */
import { ModalPage } from '@/shell/pages/ModalPage';
import { Answer } from '@/shell/ui/Answer';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import type { FilterKey } from '../filterDefinitions';
import { LocationFilter } from '../location/LocationFilter';

import {
  useExtraFilterConfiguration,
  useFilterConfigurations,
  useZoekprofielOptions,
} from '../useFilterConfigurations';
import { CheckboxFilter } from '../widgets/CheckboxFilter';
import { FilterExplanation, FilterLinks } from '../widgets/FilterNotes';
import { HuurprijsFilter } from '../widgets/HuurprijsFilter';
import { ModelFilter } from '../widgets/ModelFilter';
import { ResetFilterButton } from '../widgets/ResetFilterButton';
import { FilterSearchButton } from './FilterSearchButton';

/**
 * Three filters have a control of their own; a key without a case gets checkboxes. The locations
 * and the rent are rendered without the padding that the others are wrapped in.
 */
const FilterBody = ({ filterName }: { filterName: FilterKey }) => {
  switch (filterName) {
    case 'locaties':
      return <LocationFilter />;
    case 'huurprijs':
      return <HuurprijsFilter />;
    case 'modelCategorieen':
      return (
        <div className="vox-padding-4">
          <ModelFilter filterName={filterName} />
        </div>
      );
    default:
      return (
        <div className="vox-padding-4">
          <CheckboxFilter filterName={filterName} />
        </div>
      );
  }
};

const FilterNotes = ({ filterName }: { filterName: FilterKey }) => {
  const { links, explanation } = useExtraFilterConfiguration(filterName) ?? {};
  // The double negation makes an absent or empty list false. Without it an empty list would give
  // the number 0, which React renders as text.
  const notes = joinWithDivider([
    !!links?.length && <FilterLinks key="links" links={links} />,
    explanation && <FilterExplanation key="explanation" explanation={explanation} />,
  ]);
  return notes.length > 0 && <div className="vox-padding-4">{notes}</div>;
};

/** One filter; an outdated link to another leads to an empty page, from which one can go back. */
export const OffersFilterPage = ({ filterId }: { filterId: string }) => {
  const options = useZoekprofielOptions();
  const configurations = useFilterConfigurations();
  // The configurations are null until the options are loaded, so this page also serves while
  // waiting. Object.hasOwn accepts only the filters themselves: a name like "toString", which each
  // object inherits, is turned away.
  if (!configurations || !Object.hasOwn(configurations, filterId)) {
    return (
      <ModalPage navButton="arrow_back">
        <Answer query={options}>{() => null}</Answer>
      </ModalPage>
    );
  }
  // The cast relies on the check above, which showed that filterId is a key of the configurations.
  const key = filterId as FilterKey;
  return (
    <ModalPage
      title={configurations[key].title}
      navButton="arrow_back"
      headerEndContent={<ResetFilterButton filterName={key} />}
      footerContent={<FilterSearchButton />}
    >
      <FilterBody filterName={key} />
      <FilterNotes filterName={key} />
    </ModalPage>
  );
};
