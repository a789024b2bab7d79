/*
 * Builds the view of open reactions in stages. The home seeker has to be known before the offers
 * are asked for, and the tabs wait until the offers have come or failed. Each stage that still
 * waits is filled by the same placeholder, which also shows the failure. The offers are fetched
 * once here and passed to the list above the tabs and to the tabs themselves.
 */
import type { ComponentProps } from 'react';
import { useQueryWithSessionStorageFallback } from '@/app/navigation/useQueryWithFallback';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useAanbiedingen } from '@/housing/hooks/useAanbiedingen';
import { useZoekende } from '@/housing/hooks/useZoekende';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { RefreshWrapper } from '@/shell/content/refresh/RefreshWrapper';
import { Answer } from '@/shell/ui/Answer';
import { Paper } from '@/shell/ui/Paper';
import { Aanbiedingen } from './Aanbiedingen';
import { ReactionCardSkeletons } from './ReactionCardSkeletons';
import { ReactionsPaperHeader } from './ReactionsPaperHeader';
import { ReactionsTabList } from './ReactionsTabList';
import { ReactionsTabSelector } from './ReactionsTabSelector';
import { REACTION_TAB_QUERY_PARAM, ReactionsTab, reactionTypes } from './reactionsTabs';

const ReactionsTabs = ({ aanbiedingen }: { aanbiedingen: Aanbieding[] }) => {
  // The values of the enum are the tabs that are accepted. The last fallback makes sure that there
  // is a tab to look up in `reactionTypes`.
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
        <ReactionsTabSelector aanbiedingen={aanbiedingen} selectedTab={selectedTab} />
        <ReactionsTabList aanbiedingen={aanbiedingen} selectedTab={selectedTab} />
      </Paper.Section>
    </Paper>
  );
};

interface AwaitedProps {
  /**
   * The data is left out of the type because nothing is drawn from it here: only waiting and
   * failing matter.
   */
  query: Omit<ComponentProps<typeof Answer>['query'], 'data'>;
  grow?: boolean;
}

/** In the place of what a query still has to bring. */
const Awaited = ({ query, grow }: AwaitedProps) => (
  <Paper grow={grow}>
    <Paper.Section breakout>
      <Answer query={query} skeleton={<ReactionCardSkeletons />}>
        {() => null}
      </Answer>
    </Paper.Section>
  </Paper>
);

/**
 * Mounted only when the home seeker has data, so its query does not start earlier.
 */
const KnownReactions = () => {
  const query = useAanbiedingen();
  const { data, isError, refetch } = query;
  useRegisterRefetch(refetch, !data);
  // Also empty after a failure. The tabs then still appear below the error, with no offers to
  // leave out.
  const aanbiedingen = data?.data ?? [];
  return (
    <>
      {!data && <Awaited query={query} grow={!isError} />}
      {aanbiedingen.length > 0 && <Aanbiedingen aanbiedingen={aanbiedingen} />}
      {/* The offers made would push them down. */}
      {(data || isError) && <ReactionsTabs aanbiedingen={aanbiedingen} />}
    </>
  );
};

/** What was offered to the home seeker, and the reactions that are still open. */
export const CurrentReactions = () => {
  // All of it waits for the home seeker, and would fail with one error each.
  const zoekende = useZoekende();
  return <RefreshWrapper>{zoekende.data ? <KnownReactions /> : <Awaited query={zoekende} />}</RefreshWrapper>;
};
