/*
 * Lists the dwellings of a collective advert, each with a card, a reason when reacting is
 * impossible, and buttons to add or remove a reaction. The offers come from the caller as a query,
 * while each dwelling looks up its own reaction by offer id. Offer, reaction and closing time
 * together give a status, and that status decides what appears below the card. The list grows in
 * small steps as the user scrolls, and a boundary around each dwelling keeps a rendering error in
 * one from taking down the others.
 */
import { memo, startTransition, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxCollapsible, VoxDivider, VoxIcon, VoxItem } from 'vox-design-system/react';
import { useHasPassed } from '@/app/hooks/useClock';
import { useReactieForOffer, useReacties } from '@/housing/hooks/useReacties';
import { AddReactionButton } from '@/housing/reaction/AddReactionButton';
import { RemoveReactionButton } from '@/housing/reaction/RemoveReactionButton';
import type { Offer } from '@/housing/records/advertentie';
import { type Reactie, ReactionType, type ToevoegenReactieValidatie } from '@/housing/records/reactie';
import { NoResultsContainer } from '@/offers/list/NoResultsContainer';
import { OfferCardSkeleton, OfferCardSkeletons } from '@/offers/list/OfferCardSkeleton';
import { OffersPaperHeader } from '@/offers/list/OffersPaperHeader';
import { ScrollTrigger } from '@/offers/list/ScrollTrigger';
import { OffersSortingUpdatedBy } from '@/offers/offersSlice';
import { Answer, type AnsweredQuery } from '@/shell/ui/Answer';
import { Paper } from '@/shell/ui/Paper';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useIsCollapsingNeeded } from '@/shell/ui/useIsCollapsingNeeded';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { getReactionStatus, ReactionStatus, useKanNietReagerenMessage } from '../reactionStatus';
import './collective.css';
import { VerzamelAdvertentieOfferDwellingCard } from './VerzamelAdvertentieOfferDwellingCard';

/** Why the home seeker can't react; a long text opens. */
const Reason = ({ message, isAwaited }: { message: string; isAwaited: boolean }) => {
  const collapsible = useRef<HTMLVoxCollapsibleElement>(null);
  const [isOpen, setOpen] = useState(false);
  // The measurement gets the element and the message, as a new text can need another height. Its
  // result decides whether the item presents itself as something to open.
  const isLong = useIsCollapsingNeeded(collapsible, message);
  // While the reactions are awaited the item is hidden by visibility, which keeps its height in
  // the layout, so the buttons below don't jump when it appears. A short text leaves expanded
  // undefined, so the item doesn't claim to open.
  return (
    <VoxItem
      className="dwelling-reason vox-bg-grey-50"
      style={{ visibility: isAwaited ? 'hidden' : undefined }}
      activatedState={isLong}
      expanded={isLong ? isOpen : undefined}
      onVoxClick={() => setOpen(!isOpen)}
    >
      <VoxIcon slot="content-start" name="warning" className="dwelling-reason__icon" />
      <VoxCollapsible ref={collapsible} slot="secondary-text" minLines={2} open={isOpen}>
        <SafeHtml html={message} className="reasons" />
      </VoxCollapsible>
      {isLong && (
        <VoxIcon
          slot="content-end"
          name="keyboard_arrow_down"
          className={`dwelling-reason__arrow ${isOpen ? 'dwelling-reason__arrow--open' : ''}`}
        />
      )}
    </VoxItem>
  );
};

/** The search tells already whether the home seeker may react: the back end is not asked for each dwelling. */
const toValidatie = ({ reactionData }: Offer, reactie?: Reactie): ToevoegenReactieValidatie => ({
  mogelijkeReactie: {
    positie: reactie?.positie ?? 0,
    kanReageren: reactionData.isPassend && !reactie,
    kanNietReagerenRedenen: reactionData.nietPassendheidsRedenen,
    waarschuwingen: [],
  },
});

/**
 * When the list grows, memo spares the dwellings already drawn another render, provided their
 * offer is still the same object. Changes in reactions or in the clock still get through, because
 * the hooks are inside.
 */
const VerzamelAdvertentieOffer = memo(({ offer }: { offer: Offer }) => {
  // Two results of one hook: data is the reaction to this offer and may be missing for good, while
  // currentData tells whether the reactions are known at all. Mixing them up would make a dwelling
  // without a reaction wait forever.
  const { data: reactie, currentData: reacties, isError, isFetching } = useReactieForOffer(offer.id);
  // Status and message are worked out from the same facts, so the reason shown fits the status.
  const facts = {
    offer,
    reactie,
    reactietermijnIsVerlopen: useHasPassed(offer.closingDate),
    reactieToevoegenValidatie: toValidatie(offer, reactie),
  };
  // Until the reactions are known, what a dwelling says without one has its room.
  const isAwaited = !reacties;
  // Three cases. With known reactions the status counts, even if a later request failed. While
  // they are awaited, or asked for again after a failure, the status is a guess without a reaction
  // that reserves the room. After a failure at rest it is undefined, so there is no reason, no
  // adding and no removing.
  const status = isAwaited && isError && !isFetching ? undefined : getReactionStatus(facts);
  // Asked for at each render, although only CANNOT_REACT shows it: a hook may not depend on the
  // status.
  const message = useKanNietReagerenMessage(facts);
  return (
    <>
      <VerzamelAdvertentieOfferDwellingCard offer={offer} reactie={reactie} />
      {status === ReactionStatus.CANNOT_REACT && <Reason message={message} isAwaited={isAwaited} />}
      <div className="dwelling-buttons">
        <AddReactionButton
          offer={offer}
          reactie={reactie}
          addingIsPossible={status === ReactionStatus.CAN_REACT}
          isAwaited={isAwaited}
          reactieToevoegenValidatie={facts.reactieToevoegenValidatie}
        />
        {reactie && status === ReactionStatus.REACTED && (
          <RemoveReactionButton reactie={reactie} offerId={offer.id} />
        )}
      </div>
      <VoxDivider className="vox-margin-0" />
    </>
  );
});

/** Few enough at a time for the list to go on scrolling. */
const STEP = 2;

const Dwellings = ({ offers }: { offers: Offer[] }) => {
  const { t } = useTranslation();
  // Starts at 0, so that the first render has only skeletons and the trigger. With 5 offers the
  // length goes 0, 2, 4, 6: slice stops at the fifth, and as 6 is not below 5 the trigger
  // disappears. The length is also the key of the trigger, which gives each step a fresh one that
  // can fire again. The transition lets React put more urgent work before drawing the new cards.
  const [length, setLength] = useState(0);
  if (offers.length === 0) return <NoResultsContainer text={t('offerList.noOffers')} />;
  return (
    <>
      {offers.slice(0, length).map((offer) => (
        <PartBoundary key={offer.id} name={`dwelling ${offer.id}`}>
          <VerzamelAdvertentieOffer offer={offer} />
        </PartBoundary>
      ))}
      {length < offers.length && (
        <>
          <OfferCardSkeletons />
          <ScrollTrigger
            key={length}
            onReached={() => startTransition(() => setLength((drawn) => drawn + STEP))}
          />
        </>
      )}
    </>
  );
};

/**
 * Made once outside the component, so that the hook gets the same array at each render.
 */
const active = [ReactionType.ACTIVE];

/** The dwellings of a collective advert, each with its own reaction. */
export const VerzamelAdvertentieOffers = ({ offers }: { offers: AnsweredQuery<Offer[]> }) => {
  const { t } = useTranslation();
  // The answer itself is not used here, since each dwelling finds its own reaction. The query is
  // there for the Answer below, which draws nothing once the reactions have come.
  const reactions = useReacties(active);
  return (
    <>
      <VariableHeightDivider dividerHeight={2} />
      <h2 className="vox-headline-md dwellings-title">{t('BeschikbareWoningen')}</h2>
      <Paper
        header={
          <OffersPaperHeader offersSortingUpdater={OffersSortingUpdatedBy.SUITABLE} hasMarginBottom={false} />
        }
      >
        <Paper.Section breakout>
          {/* Without them nobody knows where one can react. */}
          <Answer query={reactions} skeleton={null}>
            {() => null}
          </Answer>
          <Answer query={offers} skeleton={<OfferCardSkeleton />}>
            {(dwellings) => <Dwellings offers={dwellings} />}
          </Answer>
        </Paper.Section>
      </Paper>
    </>
  );
};
