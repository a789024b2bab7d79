import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxSkeletonRectangle, VoxSkeletonText } from 'vox-design-system/react';
import { useQueryWithStateFallback } from '@/app/hooks/useQueryWithFallback';
import { goBack, historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import { AanbiedingActieVereist } from '@/housing/advert/AanbiedingActieVereist';
import { missingPicture } from '@/housing/advert/missingPicture';
import { useGetAanbiedingQuery } from '@/housing/client/aanbiedingEndpoints';
import { getHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import { usePortalConfiguration, useShowTrackAndTrace } from '@/housing/hooks/usePortalConfiguration';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionStatusContainer } from '@/housing/reaction/ReactionStatusContainer';
import { ReactionBottomButtons } from '@/housing/reaction/RemoveReactionButton';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { type Reactie, ReactionType } from '@/housing/records/reactie';
import { WoningKenmerken } from '@/offer-details/offer/WoningKenmerken';
import { AdvertentieCarousel } from '@/offer-details/sections/AdvertentieCarousel';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { Paper } from '@/shell/kit/Paper';
import { VariableHeightDivider } from '@/shell/kit/VariableHeightDivider';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { MultipleViewsTabButtons } from '@/shell/views/MultipleViewsTabButtons';
import {
  getEnabledViewNames,
  type SwitchableView,
  useMultipleViewsContent,
} from '@/shell/views/switchableView';
import { ContactTabContent } from '../process/ContactTabContent';
import { ExplanationTabContent } from '../process/ExplanationTabContent';
import { LandlordLogo } from '../process/LandlordLogo';
import { TrackAndTraceTab } from '../process/TrackAndTraceTab';
import '../reaction/reactionPage.css';
import { AanbiedingActies } from './AanbiedingActies';
import {
  AanbiedingInfo,
  Bezichtiging,
  GegevensControle,
  HaastrijInfo,
  HuidigeHuurder,
  IntakeDatum,
} from './AanbiedingInfo';
import './aanbieding.css';
import { WeigerAanbiedingModal } from './WeigerAanbiedingModal';

type Tab = 'overview' | 'trackAndTrace' | 'explanation' | 'contact';

interface AanbiedingOverviewProps {
  aanbieding: Aanbieding;
  offer: Offer;
  reactie?: Reactie;
  onWeigerAanbieding: () => void;
}

const AanbiedingOverview = ({ aanbieding, offer, reactie, onWeigerAanbieding }: AanbiedingOverviewProps) => {
  const { t } = useTranslation();
  const { type, toewijzing } = aanbieding;
  const { woning, status } = toewijzing;
  const pictures = woning.afbeeldingen?.map(({ locatie, label }) => ({ uri: locatie, label })) ?? [];
  const about = { aanbieding, reactie };
  return (
    <>
      <AdvertentieCarousel pictures={pictures.length > 0 ? pictures : [missingPicture()]} />
      <div className="reaction-head">
        {t('reactie-item-verhuurder')}:
        <LandlordLogo {...offer.corporation} />
        {reactie && <ReactionStatusContainer reaction={reactie} />}
      </div>
      <VariableHeightDivider dividerHeight={2} />
      <div className="aanbieding-state">
        <div>
          <AanbiedingActieVereist aanbieding={aanbieding} />
        </div>
        <h2 className="vox-headline-md vox-margin-0">
          {t(`AreYouInterested-${type.naam}-${status.code}-${woning.type.categorie}`)}
        </h2>
        <AanbiedingInfo {...about} />
        <IntakeDatum {...about} />
        <Bezichtiging {...about} />
        <HuidigeHuurder {...about} />
        <GegevensControle {...about} />
        <HaastrijInfo offer={offer} />
        <AanbiedingActies aanbieding={aanbieding} offer={offer} onWeigerAanbieding={onWeigerAanbieding} />
      </div>
      <VariableHeightDivider dividerHeight={2} />
      <WoningKenmerken offer={offer} reactie={reactie} aanbieding={aanbieding} />
      <ReactionBottomButtons woningId={woning.id} reactie={reactie} offerId={offer.id} />
    </>
  );
};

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
  if (isFetching && !isHeld) setHeld(true);
  useEffect(() => {
    if (isFetching || !isHeld) return;
    const timer = setTimeout(() => setHeld(false), SKELETON_TIME);
    return () => clearTimeout(timer);
  }, [isFetching, isHeld]);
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

  const isGone = (query.error as { status?: unknown } | undefined)?.status === 404;
  useEffect(() => {
    if (isGone) goBack();
  }, [isGone]);
  return {
    aanbieding,
    offer: offer.currentData,
    reactie: reacties.data.data?.find(({ toewijzing }) => toewijzing.id === aanbieding?.toewijzing.id),
    isWaiting: useHold(isFetching) || !reacties.data.data,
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
  const { aanbieding, offer, reactie, isWaiting, refetch } = useAanbiedingPage(id);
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
    `/aanbiedingen/${id}`,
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
              {aanbieding && offer && !isWaiting ? content : <AanbiedingOverviewSkeleton />}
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
