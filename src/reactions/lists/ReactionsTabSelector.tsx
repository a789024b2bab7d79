import { useTranslation } from 'react-i18next';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useReacties } from '@/housing/hooks/useReacties';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { ReactionType } from '@/housing/records/reactie';
import { MultipleViewsGenericButtons } from '@/shell/views/MultipleViewsGenericButtons';
import './lists.css';
import { REACTION_TAB_QUERY_PARAM, ReactionsTab } from './reactionsTabs';

const active = [ReactionType.ACTIVE];
const inTreatment = [ReactionType.IN_TREATMENT];

/** A sentence by itself, whatever the customer's text ends with. */
const endSentence = (text: string) => (!text || /[.!?]$/.test(text) ? text : `${text}.`);

interface ReactionsTabSelectorProps {
  aanbiedingen: Aanbieding[];
  selectedTab: ReactionsTab;
}

/** The two kinds of open reactions, and how many there are of the chosen one. */
export const ReactionsTabSelector = ({ aanbiedingen, selectedTab }: ReactionsTabSelectorProps) => {
  const { t } = useTranslation();
  const { maxAantalReacties } = usePortalConfiguration();
  const totals = {
    [ReactionsTab.ACTIVE]: useReacties(active).data?._metadata.page.totalCount,
    [ReactionsTab.PROCESSING]: useReacties(inTreatment).data?._metadata.page.totalCount,
  };
  const aantalReacties = totals[selectedTab];

  const getCountLine = () => {
    const values = { aantalReacties, maxAantalReacties };
    if (selectedTab === ReactionsTab.ACTIVE) return t('ReactiesTitel-Titel-actieve', values);
    const aantalAanbiedingen = aanbiedingen.filter(({ toewijzing }) => toewijzing.nummer).length;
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
      {aantalReacties !== undefined && (
        <div className="vox-caption vox-bold vox-margin-top-3">{getCountLine()}</div>
      )}
    </div>
  );
};
