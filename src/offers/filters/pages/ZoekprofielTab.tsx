/*
 * Shows the saved profile below an explanation and the notification item. One query feeds the
 * summary, which tells two kinds of emptiness apart: no profile at all, known by the missing id,
 * and a profile in which no filters are chosen. The first is handled here; for the second
 * FilterList gets a view to show when it has nothing to list.
 */
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { Answer } from '@/shell/ui/Answer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { NoResultsContainer } from '../../list/NoResultsContainer';
import { FilterList } from '../list/FilterList';
import { useSavedZoekprofiel } from '../useSavedZoekprofiel';
import { NotificationsComponent } from './NotificationsComponent';
import '../list/filterList.css';

const FallBackElement = ({ text }: { text: string }) => (
  <>
    <VoxDivider className="vox-margin-0" />
    <NoResultsContainer text={text} />
  </>
);

/**
 * The two texts come in differently: title is already translated, while code is a translation key
 * that HtmlTranslation looks up.
 */
const ExplainedHeading = ({ title, code }: { title: string; code: string }) => (
  <div className="filter-heading">
    <h2 className="vox-headline-sm vox-margin-0">{title}</h2>
    <InfoIcon>
      <HtmlTranslation code={code} />
    </InfoIcon>
  </div>
);

/** The saved search profile: how it works, and what is in it. */
export const ZoekprofielTab = () => {
  const { t } = useTranslation();
  // Only the summary waits for this query; the explanation and the notifications are rendered
  // regardless of it.
  const savedQuery = useSavedZoekprofiel();
  return (
    <>
      <VariableHeightDivider dividerHeight={3} />
      <ExplainedHeading
        title={t('filterPage.searchProfileExplanationTitle')}
        code="filterPage.searchProfileExplanation"
      />
      <VoxDivider className="vox-margin-0" />
      <NotificationsComponent />
      <VariableHeightDivider dividerHeight={3} />
      <ExplainedHeading
        title={t('filterPage.searchProfileSummaryTitle')}
        code="filterPage.searchProfileSummaryInfo"
      />
      <Answer query={savedQuery}>
        {(saved) =>
          saved.id === undefined ? (
            <FallBackElement text={t('filterPage.noSearchProfile')} />
          ) : (
            <FilterList
              zoekprofiel={saved}
              noResultsView={<FallBackElement text={t('filterPage.emptySearchProfile')} />}
            />
          )
        }
      </Answer>
      <VariableHeightDivider dividerHeight={3} />
    </>
  );
};
