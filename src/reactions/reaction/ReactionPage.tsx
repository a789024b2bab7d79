import { useEffect, useRef, useState } from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { useQueryWithStateFallback } from '@/app/navigation/useQueryWithFallback';
import { getReactieHuisnummer } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import {
  usePortalConfiguration,
  useShowTrackAndTraceForReaction,
} from '@/housing/hooks/usePortalConfiguration';
import { useReactie } from '@/housing/hooks/useReactie';
import { type Reactie, ReactionType } from '@/housing/records/reactie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { LoadingErrorPage } from '@/shell/pages/LoadingErrorPage';
import { Answer } from '@/shell/ui/Answer';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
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
  const { trackTraceUitgeslotenModellen = [] } = usePortalConfiguration();
  const isFollowed = useShowTrackAndTraceForReaction(reactie);
  const showsProgress =
    isFollowed && !!offer && !trackTraceUitgeslotenModellen.includes(String(offer.model.id));
  const offerIsAwaited = !offer && <Answer query={{ ...offerQuery, data: offer }}>{() => null}</Answer>;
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
  if (isFollowed && !offer && !isError) possible.push('trackAndTrace');
  const selected = useQueryWithStateFallback<ProcessTab>('tab', 'overview', possible, path);
  const content = useMultipleViewsContent(views, selected);
  return (
    <>
      <DefaultPage
        appbarProps={{
          title: `${woning.straatnaam} ${getReactieHuisnummer(woning)}, ${woning.plaatsnaam}`,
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

/** For this long a page waits for its content before it slides in. */
const PATIENCE = 250;

/** Who has to wait longer sees so, and can go back. */
const AwaitedReactionPage = () => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLate && (
      <DefaultPage appbarProps={{ contentLeft: <BackToReactionsButton /> }}>
        <Paper>
          <CentredSpinner />
        </Paper>
      </DefaultPage>
    )
  );
};

/** One reaction: where it stands, and all about the dwelling and its letting. */
export const ReactionPage = ({ id }: { id: number }) => {
  const { currentData: reactie, isError, error, isFetching, refetch } = useReactie(id);
  if (isError && !reactie && !isFetching) return <LoadingErrorPage error={error} onRetry={refetch} />;
  return reactie ? <LoadedReactionPage reactie={reactie} refetch={refetch} /> : <AwaitedReactionPage />;
};
