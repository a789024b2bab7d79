/*
 * Shows one offer with a footer that depends on what the home seeker can do with it. OfferPage
 * loads the offer, after which LoadedOfferPage gathers the reaction, the verdict on reacting, the
 * closing date and a running removal into one set of facts. getReactionStatus reduces these to a
 * single status that picks the parts of the footer, and the message with the reasons is drawn from
 * the same facts. A refresh renews the sources behind them.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxAlert } from 'vox-design-system/react';
import { useHasPassed } from '@/app/hooks/useClock';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { OfferAddress } from '@/housing/advert/OfferAddress';
import { useOffer } from '@/housing/hooks/useOffer';
import { useValideerReactieToevoegen } from '@/housing/hooks/useReactie';
import { AddReactionButton } from '@/housing/reaction/AddReactionButton';
import type { GoBackAfterDeletion } from '@/housing/reaction/goBackAfterDeletion';
import { RemoveReactionButton } from '@/housing/reaction/RemoveReactionButton';
import type { Offer } from '@/housing/records/advertentie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { AnswerPage } from '@/shell/pages/AnswerPage';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { Paper } from '@/shell/ui/Paper';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { getReactionStatus, ReactionStatus, useKanNietReagerenMessage } from '../reactionStatus';
import { OfferRespond } from '../respond/OfferRespond';
import './offer.css';
import { OfferSections } from './OfferSections';
import { useReactieOfPage } from './useReactieOfPage';

interface OfferNavigationState {
  /** The home seeker's reaction to this offer, which need not be open any more. */
  reactieId?: number;
  /**
   * Not used by the page itself, only passed on to RemoveReactionButton.
   */
  goBackAfterDeletion?: GoBackAfterDeletion;
}

/**
 * The message is HTML with the reasons and sits behind the info icon; the alert itself shows one
 * fixed sentence.
 */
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

/**
 * Separate from OfferPage because its hooks need fields of a loaded offer, and hooks can't be
 * called conditionally.
 */
const LoadedOfferPage = ({ offer, refetch }: { offer: Offer; refetch: () => unknown }) => {
  const { t } = useTranslation();
  // A visit can come without navigation state, for instance straight from an address, hence the
  // empty object. The cast checks nothing at run time, so both fields have to stay optional.
  const state = (useAppLocation().state ?? {}) as OfferNavigationState;
  // Set by the remove button as well as the add button, and part of the facts, so a removal that
  // starts in either one reaches the status.
  const [isRemoving, setRemoving] = useState(false);

  const isPublished = offer.isGepubliceerd;
  // The flag is true for an offer that isn't published, and refresh leaves the verdict alone in
  // that same case. Change both conditions together.
  const verdict = useValideerReactieToevoegen(offer.toewijzingID, !isPublished);
  // The status is judged by currentData, while the add button takes verdict.data, the last
  // verdict. Swapping them would change what the footer decides or what the button holds on to.
  const { currentData: reactieToevoegenValidatie } = verdict;
  const reaction = useReactieOfPage(offer.id, state.reactieId);
  const { reactie, isLoading: isLoadingReactie } = reaction;
  // useHasPassed is called inside this literal, so the object must be built on every render, ahead
  // of any early return.
  const facts = {
    offer,
    reactie,
    reactieToevoegenValidatie,
    reactieToevoegenValidatieIsFetching: verdict.isFetching,
    reactieToevoegenValidatieError: verdict.isError,
    reactieError: reaction.hasFailed,
    isLoadingReactie,
    reactietermijnIsVerlopen: useHasPassed(offer.closingDate),
    isRemoving,
  };
  const status = getReactionStatus(facts);
  const message = useKanNietReagerenMessage(facts);

  // Serves both RefreshContent and the retry button of the footer's error. The requests start side
  // by side and nothing waits for their end.
  const refresh = () => {
    refetch();
    if (isPublished) verdict.refetch();
    reaction.refetch();
  };
  const isAwaited = status === ReactionStatus.AWAITED;
  // The footer is marked as empty for an unpublished offer or an undefined status, although the
  // add button stays mounted in it. OfferRespond appears only after the reaction has stopped
  // loading, so it doesn't mistake one that is on its way for none.
  return (
    <DefaultPage
      appbarProps={{ title: <OfferAddress offer={offer} withCity />, contentLeft: <GoBackButton /> }}
      pageFooterProps={{
        className: isPublished && status !== undefined ? '' : 'offer-footer--empty',
      }}
      StickyFooter={
        <>
          {status === ReactionStatus.FAILED && (
            <ErrorComponent className="offer-footer__error" retryFunction={refresh} />
          )}
          {status === ReactionStatus.CANNOT_REMOVE && t('ReactionRemovalIsNotPossible')}
          {status === ReactionStatus.CANNOT_REACT && <CannotReactAlert message={message} />}
          {reactie && status === ReactionStatus.REACTED && (
            <RemoveReactionButton
              reactie={reactie}
              offerId={offer.id}
              onRemoving={setRemoving}
              goBackAfterDeletion={state.goBackAfterDeletion}
            />
          )}
          {/* Always there: it tells how a reaction ended, also when the advert closes because of it. With the last
              verdict it keeps a motivation that was typed while a new one is on its way. */}
          <AddReactionButton
            offer={offer}
            reactie={reactie}
            reactieToevoegenValidatie={verdict.data}
            addingIsPossible={isAwaited || status === ReactionStatus.CAN_REACT}
            isAwaited={isAwaited}
            onRemoving={setRemoving}
          />
        </>
      }
    >
      <Paper grow={false}>
        <Paper.Section breakout>
          <RefreshContent onRefresh={refresh} marginTop>
            <OfferSections offer={offer} reactie={reactie} isLoadingReactie={isLoadingReactie} />
          </RefreshContent>
        </Paper.Section>
      </Paper>
      {!isLoadingReactie && <OfferRespond offer={offer} reactie={reactie} />}
    </DefaultPage>
  );
};

/** One offer in full, and the home seeker's reaction to it. */
export const OfferPage = ({ id }: { id: number }) => {
  // Its refetch is handed down too, so that a refresh of the page also renews the offer.
  const query = useOffer(id);
  return (
    <AnswerPage query={query}>
      {(offer) => <LoadedOfferPage offer={offer} refetch={query.refetch} />}
    </AnswerPage>
  );
};
