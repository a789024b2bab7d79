/*
 * Shows the page of one offered dwelling and ties together its loading, tabs, answers and refusal.
 * useAanbiedingPage brings the records, and a single answering object from useAanbiedingAnswer
 * goes to both the overview and the refusal modal, so both see the same isBusy. The views are
 * built from whatever has loaded so far, the query names the selected one, and Answer gets the
 * page itself as its query to choose between skeleton and content. The hooks run before the early
 * return for a foreign offer.
 */
import { useState } from 'react';
import { VoxDivider, VoxSkeletonRectangle, VoxSkeletonText } from 'vox-design-system/react';
import { useQueryWithStateFallback } from '@/app/navigation/useQueryWithFallback';
import { getAdresTitle } from '@/housing/dwelling-card/houseNumber';
import {
  usePortalConfiguration,
  usePortalIsAwaited,
  useShowTrackAndTrace,
} from '@/housing/hooks/usePortalConfiguration';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { Answer } from '@/shell/ui/Answer';
import { Paper } from '@/shell/ui/Paper';
import { MultipleViewsTabButtons } from '@/shell/views/MultipleViewsTabButtons';
import { getEnabledViewNames, useMultipleViewsContent } from '@/shell/views/switchableView';
import { BackToReactionsButton } from '../process/BackToReactionsButton';
import { type ProcessTab, useProcessViews } from '../process/useProcessViews';
import { AanbiedingOverview } from './AanbiedingOverview';
import './aanbieding.css';
import { useAanbiedingAnswer } from './useAanbiedingAnswer';
import { useAanbiedingPage } from './useAanbiedingPage';
import { WeigerAanbiedingModal } from './WeigerAanbiedingModal';

/**
 * Hidden from screen readers, since the grey shapes say nothing; the first one keeps the room of
 * the pictures so that the page moves less when they come.
 */
const AanbiedingOverviewSkeleton = () => (
  <div aria-hidden="true">
    <VoxSkeletonRectangle width="100%" height="250px" />
    <div className="aanbieding-state">
      <VoxSkeletonText lines={3} />
      <VoxSkeletonRectangle width="100%" height="150px" />
      <VoxDivider className="vox-margin-0" />
      <VoxSkeletonRectangle width="100%" height="150px" />
    </div>
  </div>
);

/** A dwelling that is offered to the home seeker, who has to answer. */
export const AanbiedingPage = ({ id }: { id: number }) => {
  const page = useAanbiedingPage(id);
  const { aanbieding, offer, reacties, reactie, refetch } = page;
  // Kept here and not in the overview, because the button that sets it is inside the page while
  // the modal that reads it is rendered beside the page.
  const [isRefusing, setRefusing] = useState(false);
  // On the first renders aanbieding and offer are still undefined. The hook must be called all the
  // same, and the id alone is enough to address the requests.
  const answering = useAanbiedingAnswer(id, aanbieding, offer);
  // Model ids are compared as text: with ['12', '15'] model 12 shows its progress and model 20
  // does not. Without a list no model does.
  const { trackTraceUitgeslotenModellen = [] } = usePortalConfiguration();
  const isPortalAwaited = usePortalIsAwaited();
  // For offers made the list names the models that do show it; for reactions, those that don't.
  const isListed = trackTraceUitgeslotenModellen.includes(String(aanbieding?.toewijzing.model.id));
  // The hook stands before isListed on purpose: the other way round it would be skipped while
  // isListed is false, and React needs the same hooks on each render.
  const showsProgress = useShowTrackAndTrace() && isListed;
  // The overview stays empty until both the offer made and its advert are there. The Answer for
  // the reactions renders nothing of its own on success, as the status itself is shown then.
  const views = useProcessViews({
    overview: aanbieding && offer && (
      <AanbiedingOverview
        aanbieding={aanbieding}
        answering={answering}
        offer={offer}
        reactie={reactie}
        reactieIsAwaited={!reacties.data && <Answer query={reacties}>{() => null}</Answer>}
        onWeigerAanbieding={() => setRefusing(true)}
      />
    ),
    toewijzing: aanbieding?.toewijzing,
    reactie,
    offer,
    showsProgress,
    contactLeadsToAdvert: true,
  });
  const possible = getEnabledViewNames(views);
  // The address may already ask for it.
  if (isPortalAwaited) possible.push('trackAndTrace');
  const selected = useQueryWithStateFallback<ProcessTab>(
    'tab',
    'overview',
    possible,
    // Which tabs there are is not known earlier.
    aanbieding ? `/aanbiedingen/${aanbieding.id}` : '',
  );
  const content = useMultipleViewsContent(views, selected);
  const adres = aanbieding?.toewijzing.woning.adres;
  // An offer that is already held keeps its page, even if a later request says it is foreign.
  if (!aanbieding && page.isForeign) return <ErrorPage />;
  return (
    <>
      <DefaultPage
        appbarProps={{
          title: adres && getAdresTitle(adres),
          contentLeft: <BackToReactionsButton />,
        }}
      >
        <Paper
          header={
            <Paper.Header breakout hasMarginBottom={false}>
              <div className={`aanbieding-tabs ${aanbieding ? '' : 'aanbieding-tabs--awaited'}`.trimEnd()}>
                <MultipleViewsTabButtons queryParameter="tab" selectedViewName={selected} views={views} />
              </div>
            </Paper.Header>
          }
        >
          <Paper.Section breakout>
            <RefreshContent marginTop onRefresh={refetch}>
              <Answer query={page} skeleton={<AanbiedingOverviewSkeleton />}>
                {() => content}
              </Answer>
            </RefreshContent>
          </Paper.Section>
        </Paper>
      </DefaultPage>
      {aanbieding && offer && (
        <WeigerAanbiedingModal
          aanbieding={aanbieding}
          answering={answering}
          offer={offer}
          reactie={reactie}
          open={isRefusing}
          onHide={() => setRefusing(false)}
        />
      )}
    </>
  );
};
