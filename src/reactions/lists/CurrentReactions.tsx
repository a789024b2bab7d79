import { useQueryWithSessionStorageFallback } from '@/app/navigation/useQueryWithFallback';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useAanbiedingen } from '@/housing/hooks/useAanbiedingen';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { RefreshWrapper } from '@/shell/content/refresh/RefreshWrapper';
import { Paper } from '@/shell/ui/Paper';
import { Aanbiedingen } from './Aanbiedingen';
import { ReactionsPaperHeader } from './ReactionsPaperHeader';
import { ReactionsTabList } from './ReactionsTabList';
import { ReactionsTabSelector } from './ReactionsTabSelector';
import { REACTION_TAB_QUERY_PARAM, ReactionsTab, reactionTypes } from './reactionsTabs';

interface ReactionsTabsProps {
  aanbiedingen: Aanbieding[];
  fetchingAanbiedingen: boolean;
}

const ReactionsTabs = (offered: ReactionsTabsProps) => {
  const selectedTab =
    useQueryWithSessionStorageFallback(
      REACTION_TAB_QUERY_PARAM,
      ReactionsTab.ACTIVE,
      Object.values(ReactionsTab),
      '/track-reactions',
      'TrackReactionsPage.reactionsTab',
    ) ?? ReactionsTab.ACTIVE;
  return (
    <Paper header={<ReactionsPaperHeader reactionType={reactionTypes[selectedTab]} />}>
      <Paper.Section breakout>
        <ReactionsTabSelector aanbiedingen={offered.aanbiedingen} selectedTab={selectedTab} />
        <ReactionsTabList {...offered} selectedTab={selectedTab} />
      </Paper.Section>
    </Paper>
  );
};

/** What was offered to the home seeker, and the reactions that are still open. */
export const CurrentReactions = () => {
  const { data, isFetching, refetch, currentData } = useAanbiedingen();
  const aanbiedingen = data?.data ?? [];
  useRegisterRefetch(refetch, !currentData);
  return (
    <RefreshWrapper>
      {aanbiedingen.length > 0 && <Aanbiedingen aanbiedingen={aanbiedingen} />}
      <ReactionsTabs aanbiedingen={aanbiedingen} fetchingAanbiedingen={isFetching} />
    </RefreshWrapper>
  );
};
