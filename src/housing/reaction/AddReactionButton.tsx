/*
 * Lets a home seeker react to an advert and undo that again from the drawer that shows the result.
 * ReactionStart supplies the motivation, which starts the adding; ReagerenDrawer gets the outcomes
 * of both adding and removing and can start the removal. Both callbacks first ask whether the user
 * still has the result before them: if so the drawer tells it, otherwise the drawer is closed and
 * a message tells it. Analytics hear of successes only.
 */
import { useTranslation } from 'react-i18next';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch } from '@/app/store/hooks';
import { ratingIncrementActionCount } from '@/app/store/sections/rating';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useWatched } from '@/shell/ui/useWatched';
import { usePortalConfiguration } from '../hooks/usePortalConfiguration';
import { useTellFailure } from '../hooks/useTellFailure';
import { useZoekende } from '../hooks/useZoekende';
import { QyEventService } from '../qyEventService';
import type { Offer } from '../records/advertentie';
import type { Reactie, ToevoegenReactieValidatie } from '../records/reactie';
import { ReactionStart } from './ReactionStart';
import { ReagerenDrawer } from './ReagerenDrawer';
import { useAddReaction } from './useAddReaction';
import { useRemoveReaction } from './useRemoveReaction';
import { useTellRemoved } from './useTellRemoved';

/** The drawer shows once more that the reaction is gone. */
const CLOSE_DELAY = 250;

interface AddReactionButtonProps {
  offer: Offer;
  reactie?: Reactie;
  /** Without it one can't react. */
  reactieToevoegenValidatie?: ToevoegenReactieValidatie | null;
  addingIsPossible: boolean;
  /** Nobody knows yet whether it really is: the button has its room, and can't be seen. */
  isAwaited?: boolean;
  /**
   * Told true when a removal starts, and false at once when it fails but only after CLOSE_DELAY
   * when it succeeds.
   */
  onRemoving?: (isRemoving: boolean) => void;
}

/**
 * Places a reaction and shows how that ended. A reaction can itself make the advert one to which nobody can react:
 * callers leave the button in place, which then hides by itself.
 */
export const AddReactionButton = ({
  offer,
  reactie,
  reactieToevoegenValidatie,
  addingIsPossible,
  isAwaited = false,
  onRemoving,
}: AddReactionButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  const tellRemoved = useTellRemoved();
  const { data: zoekende } = useZoekende();
  const { maxAantalReacties } = usePortalConfiguration();
  // The drawer's state lives here and not in ReagerenDrawer, because the callbacks below have to
  // close it too, and ask whether it is being watched at the moment the answer comes.
  const { isOpen: isResultOpen, setOpen: setResultOpen, isWatched } = useWatched();

  const adding = useAddReaction(offer, (outcome, isHere) => {
    // Both must hold: the user is still here, and the drawer is being watched. One of them failing
    // is enough to close the drawer and tell the outcome another way.
    const isShown = isHere && isWatched();
    if (!isShown) setResultOpen(false);
    if (outcome.state !== 'done') {
      if (!isShown) {
        // The limit goes along for messages that mention it.
        tellFailure(outcome, t('reactieToevoegenError.nietGeplaatst'), { max: maxAantalReacties });
      }
      return;
    }
    // Reached by successes alone, seen or not. An answer without an id is logged all the same.
    QyEventService.reactieToegevoegdBijAdvertentie(outcome.data?.id ?? '');
    dispatch(ratingIncrementActionCount());
    if (!isShown) {
      dispatch(toastSetMessage({ message: t('offerPage.reactieGeplaatst.header'), type: ToastType.SUCCESS }));
    }
  });

  const removing = useRemoveReaction((outcome, isHere, { reactieId }) => {
    if (outcome.state !== 'done') {
      // A failure ends the removal for the parent straight away, whether or not anybody is
      // looking.
      onRemoving?.(false);
      // The drawer stays open here, since it gets the failed outcome through its verwijderen prop;
      // a second message would repeat it.
      if (isHere && isWatched()) return;
      setResultOpen(false);
      tellFailure(outcome, t('reactieVerwijderenError.nietVerwijderd'));
      return;
    }
    // Replaces the history entry by its bare path with an empty state, so whatever state it
    // carried doesn't outlive the reaction. It is skipped when the user has moved on, as it would
    // then change another page's entry.
    if (isHere) historyRef.current.replace(historyRef.current.location.pathname, {});
    QyEventService.reactieVerwijderdBijAdvertentie(reactieId);
    // The drawer closes first, then the parent hears that the removal is over, and then the
    // message appears, all after 250 ms.
    setTimeout(() => {
      setResultOpen(false);
      onRemoving?.(false);
      tellRemoved();
    }, CLOSE_DELAY);
  });

  return (
    <>
      <ReactionStart
        offer={offer}
        reactieToevoegenValidatie={reactieToevoegenValidatie}
        isShown={addingIsPossible}
        isAwaited={isAwaited || adding.isBusy}
        disabled={!zoekende}
        onPlace={(motivatie) => {
          // The drawer opens before the request starts, so it is there while the answer is
          // awaited. The reset keeps the outcome of an earlier removal from showing beside the new
          // reaction.
          setResultOpen(true);
          removing.reset();
          adding.change(motivatie);
        }}
      />
      <ReagerenDrawer
        offer={offer}
        reactie={reactie}
        toonReagerenDrawer={isResultOpen}
        onCloseToevoegenDrawer={() => setResultOpen(false)}
        reactieOngedaanMaken={(reactieId) => {
          onRemoving?.(true);
          // The mirror of onPlace: the outcome of adding is dropped before the removal starts, so
          // the drawer deals with one of the two at a time.
          adding.reset();
          removing.change({ reactieId, offerId: offer.id });
        }}
        toevoegen={adding.outcome}
        verwijderen={removing.outcome}
      />
    </>
  );
};
