/*
 * Lists the reactions of the chosen tab, without those that already appear as an offer. Both tabs
 * keep a paged list here, above the part that is made anew on a switch, so each remembers its
 * page. Around the cards come the explanation for an empty tab and, on the active one, an
 * invitation while the maximum is not reached.
 */
import { useTranslation } from 'react-i18next';
import { VoxCard, VoxDivider, VoxIcon, VoxLink } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { ReactionType } from '@/housing/records/reactie';
import { useHasTranslation } from '@/translations/hasText';
import { selectActueelSorting } from '../reactionsSlice';
import './lists.css';
import { ReactionCards } from './ReactionCards';
import { ReactionPages, usePagedReacties } from './ReactionPages';
import { ReactionsTab } from './reactionsTabs';

/**
 * These arrays live outside the component, so the queries get the same ones on each render.
 */
const active = [ReactionType.ACTIVE];
const inTreatment = [ReactionType.IN_TREATMENT];
/**
 * Each number ends a translation key, from `step_1` to `step_4`.
 */
const steps = [1, 2, 3, 4];

const NoReactions = ({ selectedTab }: { selectedTab: ReactionsTab }) => {
  const { t } = useTranslation();
  const isActive = selectedTab === ReactionsTab.ACTIVE;
  // Both tabs have a `noReactions` text under their own prefix; the steps and the lead time are
  // asked for only under `processingReactions`.
  const prefix = isActive ? 'activeReactions' : 'processingReactions';
  return (
    <div className="reactions-empty vox-caption">
      <VoxIcon name="lightbulb" size={10} className="vox-color-primary" />
      <div className="vox-bold">{t('noReactions')}</div>
      <p>{t(`${prefix}.noReactions`)}</p>
      {!isActive && (
        <>
          <div className="vox-bold">{t(`${prefix}.steps`)}</div>
          {steps.map((step) => (
            <div key={step}>- {t(`${prefix}.step_${step}`)}</div>
          ))}
          <p>{t(`${prefix}.leadTime`)}</p>
        </>
      )}
    </div>
  );
};

/** Invites to use a reaction that is left. */
const EmptyReactionCard = ({ maxAantalReacties }: { maxAantalReacties: number }) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  return (
    <VoxCard horizontal ratio="1/3" className="reactions-invitation">
      <div slot="media" className="reactions-invitation__media">
        <VoxIcon name="add" size={12} className="vox-color-grey-400" />
      </div>
      <div slot="body">
        {hasTranslation('ReactiePlaceholder-Titel') && (
          <p>{t('ReactiePlaceholder-Titel', { maxAantalReacties })}</p>
        )}
        <VoxLink onVoxClick={() => historyRef.current.push('/offers')}>
          {t('ReactiePlaceholder-Link')}
        </VoxLink>
      </div>
    </VoxCard>
  );
};

interface ReactionsTabListProps {
  selectedTab: ReactionsTab;
  aanbiedingen: Aanbieding[];
}

/** The reactions of a tab, page by page. What was offered already stands above. */
export const ReactionsTabList = ({ selectedTab, aanbiedingen }: ReactionsTabListProps) => {
  // A maximum that is missing or not a number becomes 0. No total is below 0, so the invitation
  // then stays away.
  const maxAantalReacties = Number(usePortalConfiguration().maxAantalReacties) || 0;
  const sorting = useAppSelector(selectActueelSorting);
  // Both hooks run whichever tab is open, since hooks may not depend on a condition. The height
  // below also needs the lengths of both lists.
  const lists = {
    [ReactionsTab.ACTIVE]: usePagedReacties(active, sorting),
    [ReactionsTab.PROCESSING]: usePagedReacties(inTreatment, sorting),
  };
  // A set of toewijzing ids, which are what an offer and a reaction have in common; their own ids
  // are not compared.
  const offered = new Set(aanbiedingen.map(({ toewijzing }) => toewijzing.id));
  // The list keeps its height while another tab shows fewer.
  const longest = Math.max(...Object.values(lists).map(({ query }) => query.data?.data.length ?? 0));
  // One to four reactions give 20vh each, so 3 give 60vh. None, or five and more, give 400, which
  // React reads as pixels. The lengths are those of the loaded pages, before the offered ones are
  // taken out.
  const minHeight = longest >= 1 && longest <= 4 ? `${longest * 20}vh` : 400;
  return (
    <div style={{ minHeight }}>
      <ReactionPages key={selectedTab} list={lists[selectedTab]}>
        {({ data, _metadata: { page } }) => {
          // Taken out after the fetch, so a page may show fewer cards than it holds.
          // `page.totalCount` still counts them, and the invitation goes by that total. The empty
          // text needs both the remaining cards and the offers to be none.
          const reacties = data.filter(({ toewijzing }) => !offered.has(toewijzing.id));
          return (
            <>
              {reacties.length + aanbiedingen.length === 0 && <NoReactions selectedTab={selectedTab} />}
              <ReactionCards reacties={reacties} />
              {selectedTab === ReactionsTab.ACTIVE && page.totalCount < maxAantalReacties && (
                <>
                  <VoxDivider className="vox-margin-0" />
                  <EmptyReactionCard maxAantalReacties={maxAantalReacties} />
                </>
              )}
            </>
          );
        }}
      </ReactionPages>
    </div>
  );
};
