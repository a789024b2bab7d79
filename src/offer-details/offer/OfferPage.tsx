import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxAlert } from 'vox-design-system/react';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { getOfferHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import { useValideerReactieToevoegen } from '@/housing/hooks/useReactie';
import { AddReactionButton } from '@/housing/reaction/AddReactionButton';
import type { GoBackAfterDeletion } from '@/housing/reaction/goBackAfterDeletion';
import { RemoveReactionButton } from '@/housing/reaction/RemoveReactionButton';
import { mapBoolean } from '@/housing/records/conversion';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { LoadingErrorPage } from '@/shell/pages/LoadingErrorPage';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { Paper } from '@/shell/ui/Paper';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import {
  getReactionStatus,
  ReactionStatus,
  useKanNietReagerenMessage,
  useReactieTermijnIsVerlopen,
} from '../reactionStatus';
import { OfferRespond } from '../respond/OfferRespond';
import { OfferSections } from './OfferSections';
import { useReactieOfPage } from './useReactieOfPage';

interface OfferNavigationState {
  /** The home seeker's reaction to this offer. */
  reactieId?: number;
  goBackAfterDeletion?: GoBackAfterDeletion;
}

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

  const { currentData: offer, isError, error, refetch } = useOffer(id);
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
  if (isError && !offer) return <LoadingErrorPage error={error} onRetry={refetch} />;
  if (validation.isError && !validation.currentData && !validation.isFetching) {
    return <LoadingErrorPage error={validation.error} onRetry={validation.refetch} />;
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
        <Paper>
          <CentredSpinner />
        </Paper>
      )}
    </DefaultPage>
  );
};
