/*
 * Loads one reaction by its id and shows it as a page whose views are chosen by the tab parameter
 * in the address. ReactionPage waits for the reaction; LoadedReactionPage then asks for the offer
 * of its dwelling and builds the views from both. The overview can do without the offer, so a slow
 * or failed offer does not hold back the page. The motivation window stands beside the page and is
 * opened from the overview through a shared ref.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { goBack, historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { useQueryWithStateFallback } from '@/app/navigation/useQueryWithFallback';
import { getAdresTitle } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import {
  usePortalConfiguration,
  usePortalIsAwaited,
  useShowTrackAndTraceForReaction,
} from '@/housing/hooks/usePortalConfiguration';
import { useReactie } from '@/housing/hooks/useReactie';
import { type Reactie, ReactionType } from '@/housing/records/reactie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { AnswerPage } from '@/shell/pages/AnswerPage';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { Answer } from '@/shell/ui/Answer';
import { Paper } from '@/shell/ui/Paper';
import { MultipleViewsTabButtons } from '@/shell/views/MultipleViewsTabButtons';
import { getEnabledViewNames, useMultipleViewsContent } from '@/shell/views/switchableView';
import { BackToReactionsButton } from '../process/BackToReactionsButton';
import { type ProcessTab, useProcessViews } from '../process/useProcessViews';
import { MotivatieBekijkenModal, type MotivationWindow } from './MotivatieBekijkenModal';
import { ReactionOverview } from './ReactionOverview';

const LoadedReactionPage = ({ reactie, refetch }: { reactie: Reactie; refetch: () => unknown }) => {
  const { id, toewijzing, type } = reactie;
  const { woning } = toewijzing;
  const offerQuery = useOffer(woning.id);
  const { currentData: offer, refetch: refetchOffer, isUninitialized, isError } = offerQuery;
  const motivation = useRef<MotivationWindow>(null);
  // As long as the configuration has no such list, no model is excluded.
  const { trackTraceUitgeslotenModellen = [] } = usePortalConfiguration();
  const isPortalAwaited = usePortalIsAwaited();
  const isFollowed = useShowTrackAndTraceForReaction(reactie);
  // The list is searched as text, so the id is converted first: a numeric 5 would not match '5'.
  // Without an offer the model is unknown and the progress stays hidden.
  const showsProgress =
    isFollowed && !!offer && !trackTraceUitgeslotenModellen.includes(String(offer.model.id));
  // False once there is an offer; until then it shows how the offer query stands. RTK Query's data
  // can still hold the answer for an earlier dwelling, so currentData takes its place. The child
  // draws nothing because the views render the offer themselves.
  const offerIsAwaited = !offer && <Answer query={{ ...offerQuery, data: offer }}>{() => null}</Answer>;
  // The progress link replaces the current address instead of adding one, so going back afterwards
  // leaves the reaction and does not step through its tabs.
  const path = `/reactions/${id}`;

  const views = useProcessViews({
    overview: (
      <ReactionOverview
        reactie={reactie}
        offer={offer}
        offerIsAwaited={offerIsAwaited}
        modalRef={motivation}
        onShowTrackAndTrace={
          showsProgress ? () => historyRef.current.replace(`${path}?tab=trackAndTrace`) : undefined
        }
      />
    ),
    toewijzing,
    reactie,
    offer,
    offerIsAwaited,
    showsProgress,
  });
  const possible = getEnabledViewNames(views);
  // The address may already ask for it.
  const isUndecided = isPortalAwaited || (isFollowed && !offer && !isError);
  // An address with ?tab=trackAndTrace can arrive before the configuration or the offer. Accepting
  // the name while the matter is undecided keeps the choice from falling back to the overview too
  // early. Once the progress turns out not to be available, the name is no longer added and the
  // fallback applies. With the configuration present, a failed offer query also ends the wait.
  if (isUndecided && type === ReactionType.IN_TREATMENT) possible.push('trackAndTrace');
  const selected = useQueryWithStateFallback<ProcessTab>('tab', 'overview', possible, path);
  const content = useMultipleViewsContent(views, selected);
  return (
    <>
      <DefaultPage
        appbarProps={{
          title: getAdresTitle(woning),
          contentLeft: <BackToReactionsButton />,
        }}
      >
        <Paper
          header={
            type === ReactionType.IN_TREATMENT && (
              <Paper.Header breakout hasMarginBottom={false}>
                <MultipleViewsTabButtons queryParameter="tab" selectedViewName={selected} views={views} />
              </Paper.Header>
            )
          }
        >
          <Paper.Section breakout>
            <RefreshContent
              marginTop
              onRefresh={() => {
                refetch();
                // RTK Query throws when a query that never started is refetched.
                if (!isUninitialized) refetchOffer();
              }}
            >
              {content}
            </RefreshContent>
          </Paper.Section>
        </Paper>
      </DefaultPage>
      <MotivatieBekijkenModal ref={motivation} motivatie={reactie.motivatie ?? ''} />
    </>
  );
};

/** The history still leads to the page of a reaction that was withdrawn on a later one. */
const useLeaveWithdrawn = (isWithdrawn = false) => {
  const isInView = usePageIsInView();
  // The effect event reads the latest isWithdrawn without making it a dependency. The check
  // therefore runs only when the page comes into view: withdrawing a reaction while its page is
  // shown does not go back from here, but returning to that page later does.
  const leave = useEffectEvent(() => {
    if (isWithdrawn) goBack();
  });
  useEffect(() => {
    if (isInView) leave();
  }, [isInView]);
};

/** One reaction: where it stands, and all about the dwelling and its letting. */
export const ReactionPage = ({ id }: { id: number }) => {
  const query = useReactie(id);
  // Stands before the early return because hooks must run in the same order on each render. Until
  // there is data the argument is undefined and counts as not withdrawn.
  useLeaveWithdrawn(query.data?.isWithdrawn);
  // Data comes first: a reaction that is already there stays on screen whatever isForeign says.
  if (!query.data && query.isForeign) return <ErrorPage />;
  return (
    <AnswerPage query={query} backButton={<BackToReactionsButton />}>
      {(reactie) => <LoadedReactionPage reactie={reactie} refetch={query.refetch} />}
    </AnswerPage>
  );
};
