import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxSkeletonRectangle, VoxSkeletonText } from 'vox-design-system/react';
import { useQueryWithStateFallback } from '@/app/hooks/useQueryWithFallback';
import { goBack, historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { useAppSelector } from '@/app/store/hooks';
import { useGetAanbiedingQuery } from '@/housing/client/aanbiedingEndpoints';
import { getHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import { usePortalConfiguration, useShowTrackAndTrace } from '@/housing/hooks/usePortalConfiguration';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionType } from '@/housing/records/reactie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { Paper } from '@/shell/kit/Paper';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { MultipleViewsTabButtons } from '@/shell/views/MultipleViewsTabButtons';
import {
  getEnabledViewNames,
  type SwitchableView,
  useMultipleViewsContent,
} from '@/shell/views/switchableView';
import { ContactTabContent } from '../process/ContactTabContent';
import { ExplanationTabContent } from '../process/ExplanationTabContent';
import { TrackAndTraceTab } from '../process/TrackAndTraceTab';
import { AanbiedingOverview } from './AanbiedingOverview';
import './aanbieding.css';
import { WeigerAanbiedingModal } from './WeigerAanbiedingModal';

type Tab = 'overview' | 'trackAndTrace' | 'explanation' | 'contact';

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

/** A flash of the skeleton would look like a fault. */
const SKELETON_TIME = 300;

const useHold = (isFetching: boolean) => {
  const [isHeld, setHeld] = useState(isFetching);
  const began = useRef(0);
  if (isFetching && !isHeld) setHeld(true);
  useEffect(() => {
    if (isFetching) {
      began.current = Date.now();
      return;
    }
    const timer = setTimeout(() => setHeld(false), began.current + SKELETON_TIME - Date.now());
    return () => clearTimeout(timer);
  }, [isFetching]);
  return isHeld;
};

const inTreatment = [ReactionType.IN_TREATMENT];

const useAanbiedingPage = (aanbiedingId: number) => {
  const language = useAppSelector((state) => state.language.language);
  const query = useGetAanbiedingQuery(
    { aanbiedingId, language },
    { refetchOnFocus: true, refetchOnReconnect: true },
  );
  const aanbieding = query.currentData;
  const reacties = useReacties(inTreatment);
  const offer = useOffer(aanbieding?.toewijzing.woning.id);
  const isFetching = query.isFetching || reacties.isFetching || offer.isFetching;

  const isInView = usePageIsInView();
  const isGone = (query.error as { status?: unknown } | undefined)?.status === 404;
  useEffect(() => {
    if (isGone && isInView) goBack();
  }, [isGone, isInView]);
  return {
    aanbieding,
    offer: offer.currentData,
    reactie: reacties.data.data?.find(({ toewijzing }) => toewijzing.id === aanbieding?.toewijzing.id),
    isComplete: !!aanbieding && !!offer.currentData && !!reacties.data.data,
    isWaiting: useHold(isFetching),
    refetch: () => {
      query.refetch();
      if (!reacties.isUninitialized) reacties.refetch();
      if (!offer.isUninitialized) offer.refetch();
    },
  };
};

const backToReactions = () => historyRef.current.replace('/track-reactions', { direction: 'back' });

/** A dwelling that is offered to the home seeker, who has to answer. */
export const AanbiedingPage = ({ id }: { id: number }) => {
  const { t } = useTranslation();
  const { aanbieding, offer, reactie, isComplete, isWaiting, refetch } = useAanbiedingPage(id);
  const [isRefusing, setRefusing] = useState(false);
  const { trackTraceUitgeslotenModellen = [] } = usePortalConfiguration();
  const isListed = trackTraceUitgeslotenModellen.includes(String(aanbieding?.toewijzing.model.id));
  const showsProgress = useShowTrackAndTrace() && isListed;
  const { woning, procesUitleg, contactgegevens } = aanbieding?.toewijzing ?? {};

  const views: SwitchableView<Tab>[] = [
    {
      name: 'overview',
      buttonTitle: t('toewijzingen-list-tab-overzicht'),
      content: aanbieding && offer && (
        <AanbiedingOverview
          aanbieding={aanbieding}
          offer={offer}
          reactie={reactie}
          onWeigerAanbieding={() => setRefusing(true)}
        />
      ),
    },
    {
      name: 'trackAndTrace',
      buttonTitle: t('Voortgang'),
      isEnabled: showsProgress,
      content: <TrackAndTraceTab reactie={reactie} offer={offer} />,
    },
    {
      name: 'explanation',
      buttonTitle: t('toewijzingen-list-tab-uitleg'),
      isEnabled: !!procesUitleg,
      content: procesUitleg && <ExplanationTabContent procesUitleg={procesUitleg} reactie={reactie} />,
    },
    {
      name: 'contact',
      buttonTitle: t('toewijzingen-list-tab-contact'),
      isEnabled: !!contactgegevens,
      content: contactgegevens && woning && (
        <ContactTabContent
          categorie={woning.type.categorie}
          contactgegevens={contactgegevens}
          verhuurder={offer?.corporation.name}
          logo={offer?.corporation.logo}
          reactie={reactie}
          offer={offer}
        />
      ),
    },
  ];
  const selected = useQueryWithStateFallback<Tab>(
    'tab',
    'overview',
    getEnabledViewNames(views),
    // Which tabs there are is not known earlier.
    aanbieding ? `/aanbiedingen/${aanbieding.id}` : '',
  );
  const content = useMultipleViewsContent(views, selected);
  return (
    <>
      <DefaultPage
        appbarProps={{
          title:
            woning &&
            `${woning.adres.straatnaam} ${getHouseNumber(woning.adres)}, ${woning.adres.plaatsnaam}`,
          contentLeft: <GoBackButton onVoxClick={backToReactions} />,
        }}
      >
        <Paper
          header={
            <Paper.Header breakout hasMarginBottom={false}>
              <MultipleViewsTabButtons queryParameter="tab" selectedViewName={selected} views={views} />
            </Paper.Header>
          }
        >
          <Paper.Section breakout>
            <RefreshContent marginTop onRefresh={refetch}>
              <div className="aanbieding-content">
                {/* Stays beneath the skeleton, so that what was typed is still there after a look at another app. */}
                {isComplete && (
                  <div inert={isWaiting} className="aanbieding-content__loaded">
                    {content}
                  </div>
                )}
                {(isWaiting || !isComplete) && <AanbiedingOverviewSkeleton />}
              </div>
            </RefreshContent>
          </Paper.Section>
        </Paper>
      </DefaultPage>
      {aanbieding && offer && (
        <WeigerAanbiedingModal
          aanbieding={aanbieding}
          offer={offer}
          reactie={reactie}
          open={isRefusing}
          onHide={() => setRefusing(false)}
        />
      )}
    </>
  );
};
