/*
 * Offers the choice between the two tabs and writes a line with the total of the chosen one. The
 * buttons get the name of the query parameter, and the selection comes back from above as a prop.
 * The totals are read from the metadata of a query per tab, not by counting reactions.
 */
import { useTranslation } from 'react-i18next';
import { endSentence } from '@/app/text/endSentence';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { ReactionType } from '@/housing/records/reactie';
import { MultipleViewsGenericButtons } from '@/shell/views/MultipleViewsGenericButtons';
import { useReactiesOfPage } from '../useReactiesOfPage';
import './lists.css';
import { REACTION_TAB_QUERY_PARAM, ReactionsTab } from './reactionsTabs';

/**
 * Kept outside the component, so the arrays stay the same between renders.
 */
const active = [ReactionType.ACTIVE];
const inTreatment = [ReactionType.IN_TREATMENT];

interface ReactionsTabSelectorProps {
  aanbiedingen: Aanbieding[];
  selectedTab: ReactionsTab;
}

/** The two kinds of open reactions, and how many there are of the chosen one. */
export const ReactionsTabSelector = ({ aanbiedingen, selectedTab }: ReactionsTabSelectorProps) => {
  const { t } = useTranslation();
  const { maxAantalReacties } = usePortalConfiguration();
  // Both are asked for on each render, as hooks must be; the other total is thus already requested
  // when the tab changes.
  const totals = {
    [ReactionsTab.ACTIVE]: useReactiesOfPage(active).data?._metadata.page.totalCount,
    [ReactionsTab.PROCESSING]: useReactiesOfPage(inTreatment).data?._metadata.page.totalCount,
  };
  // Undefined while there is no answer, and then the line stays empty. A total of 0 does get its
  // line.
  const aantalReacties = totals[selectedTab];

  const getCountLine = () => {
    const values = { aantalReacties, maxAantalReacties };
    if (selectedTab === ReactionsTab.ACTIVE) return t('ReactiesTitel-Titel-actieve', values);
    // Only offers whose toewijzing has a number are counted, so this can be less than the length
    // of the list above.
    const aantalAanbiedingen = aanbiedingen.filter(({ toewijzing }) => toewijzing.nummer).length;
    // Up to two sentences, joined by a space. With no such offer the second is `false` and is
    // filtered out, which leaves the first without a trailing space.
    return [
      endSentence(t('ReactiesTitel-Titel-inbehandeling', values)),
      aantalAanbiedingen > 0 && t('processingReactions.offer', { aantalAanbiedingen }),
    ]
      .filter(Boolean)
      .join(' ');
  };
  return (
    <div className="reactions-title">
      <h2 className="vox-headline-md">{t('trackProcess')}</h2>
      <p className="vox-caption">{t('trackProcessInfo')}</p>
      <MultipleViewsGenericButtons
        queryParameter={REACTION_TAB_QUERY_PARAM}
        selectedViewName={selectedTab}
        views={[
          { name: ReactionsTab.ACTIVE, buttonTitle: t('activeReactions.button') },
          { name: ReactionsTab.PROCESSING, buttonTitle: t('processingReactions.button') },
        ]}
      />
      <div className="reactions-count vox-caption vox-bold">
        {aantalReacties !== undefined && getCountLine()}
      </div>
    </div>
  );
};
