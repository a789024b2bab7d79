import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxAlert } from 'vox-design-system/react';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { getOfferHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import { useValideerReactieToevoegen } from '@/housing/hooks/useReactie';
import { AddReactionButton } from '@/housing/reaction/AddReactionButton';
import type { GoBackAfterDeletion } from '@/housing/reaction/goBackAfterDeletion';
import { RemoveReactionButton } from '@/housing/reaction/RemoveReactionButton';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import { mapBoolean } from '@/housing/records/conversion';
import type { Reactie } from '@/housing/records/reactie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { CentredSpinner } from '@/shell/kit/CentredSpinner';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { InfoIcon } from '@/shell/kit/InfoIcon';
import { Paper } from '@/shell/kit/Paper';
import { SafeHtml } from '@/shell/kit/SafeHtml';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { OfferAffordability } from '../affordability/OfferAffordability';
import { OfferCandidates } from '../candidates/OfferCandidates';
import { BestandenModal } from '../documents/BestandenModal';
import {
  getReactionStatus,
  ReactionStatus,
  useKanNietReagerenMessage,
  useReactieTermijnIsVerlopen,
} from '../reactionStatus';
import { OfferRespond } from '../respond/OfferRespond';
import { AdvertentieCarousel } from '../sections/AdvertentieCarousel';
import { AdvertentieLocation } from '../sections/AdvertentieLocation';
import { AdvertentieAccessibility, AdvertentieSpecificServices } from '../sections/Features';
import { OfferAbout, OfferDescription, OfferSpaces } from './OfferAbout';
import { OfferBasicInfo } from './OfferBasicInfo';
import { OfferPrice, OfferSaleData } from './OfferPrice';
import { useReactieOfPage } from './useReactieOfPage';

interface OfferNavigationState {
  /** The home seeker's reaction to this offer. */
  reactieId?: number;
  goBackAfterDeletion?: GoBackAfterDeletion;
}

interface OfferSectionsProps {
  offer: Offer;
  reactie?: Reactie;
  isLoadingReactie: boolean;
}

const OfferSections = ({ offer, reactie, isLoadingReactie }: OfferSectionsProps) => {
  const { t } = useTranslation();
  const documents = useRef<HTMLVoxModalElement>(null);
  const location = useRef<HTMLVoxAccordionElement>(null);
  const affordability = useRef<HTMLVoxAccordionElement>(null);
  const { dwellingType, floorplans } = offer;
  return (
    <>
      <AdvertentieCarousel pictures={offer.pictures} addEndpoint />
      <OfferBasicInfo
        offer={offer}
        bestandenModalRef={documents}
        locationRef={location}
        affordabilityRef={affordability}
      />
      {dwellingType.categorie !== DwellingTypeCategorie.VOOR_VOERTUIG && <OfferAbout offer={offer} />}
      <OfferSpaces offer={offer} />
      <AdvertentieAccessibility toegankelijkheid={offer.toegankelijkheid ?? []} dwellingType={dwellingType} />
      <AdvertentieSpecificServices
        specifiekeVoorzieningen={offer.specifiekeVoorzieningen ?? []}
        dwellingType={dwellingType}
      />
      <OfferDescription offer={offer} />
      <AdvertentieLocation ref={location} advertentie={offer} />
      <OfferPrice offer={offer} />
      <OfferSaleData offer={offer} />
      <OfferAffordability ref={affordability} offer={offer} />
      {!isLoadingReactie && <OfferCandidates offer={offer} reactie={reactie} />}
      {!!floorplans?.length && <BestandenModal ref={documents} bestanden={floorplans} titel={t('Files')} />}
    </>
  );
};

const CannotReactAlert = ({ message }: { message: string }) => {
  const { t } = useTranslation();
  return (
    <VoxAlert type="error" hideIcon>
      <span className="vox-flex vox-flex-grow-1 vox-items-center">
        <span className="vox-flex-grow-1 sentence">{t('areactionisnotpossible')}</span>
        <InfoIcon preset="custom">
          <SafeHtml html={message} className="reasons" />
        </InfoIcon>
      </span>
    </VoxAlert>
  );
};

/** One offer in full, and the home seeker's reaction to it. */
export const OfferPage = ({ id }: { id: number }) => {
  const { t } = useTranslation();
  const state = (useAppLocation().state ?? {}) as OfferNavigationState;
  const [reactionId, setReactionId] = useState<number | null>(state.reactieId ?? null);
  const [isRemoving, setRemoving] = useState(false);

  const { currentData: offer, isError, isFetching, refetch } = useOffer(id);
  const isPublished = mapBoolean(offer?.isGepubliceerd);
  const validation = useValideerReactieToevoegen(offer?.toewijzingID, !isPublished);
  const reaction = useReactieOfPage(reactionId, id);
  const { reactie, isLoading: isLoadingReactie, error: reactieError } = reaction;
  const reactietermijnIsVerlopen = useReactieTermijnIsVerlopen(offer?.closingDate);
  const facts = {
    offer,
    reactie,
    reactieToevoegenValidatie: validation.currentData,
    reactieToevoegenValidatieIsFetching: validation.isFetching,
    reactieError,
    isLoadingReactie,
    reactietermijnIsVerlopen,
    isRemoving,
  };
  const status = getReactionStatus(facts);
  const message = useKanNietReagerenMessage(facts);
  if ((isError && !offer) || (validation.isError && !validation.currentData && !validation.isFetching)) {
    return <ErrorPage />;
  }

  const refresh = () => {
    refetch();
    if (isPublished) validation.refetch();
    reaction.refetch();
  };
  const cannotReact = status === ReactionStatus.CANNOT_REACT;
  const hasFooter = isPublished && !reactieError && !(cannotReact && reactie);
  const title = offer ? `${offer.street} ${getOfferHouseNumber(offer)}, ${offer.city?.name ?? ''}` : '';
  return (
    <DefaultPage
      appbarProps={{ title: title.replace(/, $/, ''), contentLeft: <GoBackButton /> }}
      StickyFooter={
        hasFooter &&
        offer && (
          <>
            {status === ReactionStatus.CANNOT_REMOVE && t('ReactionRemovalIsNotPossible')}
            {cannotReact && <CannotReactAlert message={message} />}
            {reactie && status === ReactionStatus.REACTED && (
              <RemoveReactionButton
                reactie={reactie}
                offerId={offer.id}
                setReactionId={setReactionId}
                onRemoving={setRemoving}
                goBackAfterDeletion={state.goBackAfterDeletion}
              />
            )}
            <AddReactionButton
              offer={offer}
              reactie={reactie}
              reactieToevoegenValidatie={validation.currentData}
              addingIsPossible={status === ReactionStatus.CAN_REACT}
              setReactionId={setReactionId}
              onRemoving={setRemoving}
            />
          </>
        )
      }
    >
      {offer ? (
        <>
          <Paper grow={false}>
            <Paper.Section breakout>
              <RefreshContent onRefresh={refresh} marginTop>
                <OfferSections offer={offer} reactie={reactie} isLoadingReactie={isLoadingReactie} />
              </RefreshContent>
            </Paper.Section>
          </Paper>
          {!isLoadingReactie && <OfferRespond offer={offer} reactie={reactie} />}
        </>
      ) : (
        isFetching && (
          <Paper>
            <CentredSpinner />
          </Paper>
        )
      )}
    </DefaultPage>
  );
};
