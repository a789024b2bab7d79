import { useState } from 'react';
import { VoxButton } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { historyRef } from '@/app/navigation/historyRef';
import { isAnswer } from '@/app/request/isAnswer';
import { useAppDispatch } from '@/app/store/hooks';
import { ratingIncrementActionCount } from '@/app/store/sections/rating';
import { useReactieToevoegenMutation, useReactieVerwijderenMutation } from '../client/reactieEndpoints';
import { useReacties } from '../hooks/useReacties';
import { useZoekende } from '../hooks/useZoekende';
import { QyEventService } from '../qyEventService';
import type { Offer } from '../records/advertentie';
import { type Reactie, ReactionType, type ToevoegenReactieValidatie } from '../records/reactie';
import { watchPage } from './goBackAfterDeletion';
import { MotivatieModal } from './MotivatieModal';
import { ReagerenDrawer } from './ReagerenDrawer';
import { useReactieToevoegenButtonTitle } from './useReactieToevoegenButtonTitle';
import { useTellRemoved } from './useTellRemoved';
import { WarningDrawer } from './WarningDrawer';

const active = [ReactionType.ACTIVE];

/** The drawer shows once more that the reaction is gone. */
const CLOSE_DELAY = 250;

interface AddReactionButtonProps {
  offer: Offer;
  reactie?: Reactie;
  /** Nothing shows without it. */
  reactieToevoegenValidatie?: ToevoegenReactieValidatie | null;
  addingIsPossible: boolean;
  setReactionId?: (id: number | null) => void;
  onRemoving?: (isRemoving: boolean) => void;
}

/** Places a reaction: perhaps with a motivation, perhaps after a warning. */
const ReactionFlow = ({
  offer,
  reactie,
  reactieToevoegenValidatie,
  addingIsPossible,
  setReactionId,
  onRemoving,
}: AddReactionButtonProps & { reactieToevoegenValidatie: ToevoegenReactieValidatie }) => {
  const dispatch = useAppDispatch();
  const tellRemoved = useTellRemoved();
  const openLink = useOnExternalLinkClick();
  const { data: zoekende } = useZoekende();
  const title = useReactieToevoegenButtonTitle(offer);
  const [addReaction, adding] = useReactieToevoegenMutation();
  const [removeReaction, removing] = useReactieVerwijderenMutation();
  const reactions = useReacties(active);
  const [isResultOpen, setResultOpen] = useState(false);
  const [isWarningOpen, setWarningOpen] = useState(false);
  const [isMotivationOpen, setMotivationOpen] = useState(false);
  const [motivation, setMotivation] = useState<string | null>(null);

  /** The reaction may have arrived although its answer was lost. */
  const findPlaced = async () => {
    if (reactions.isUninitialized) return undefined;
    const { data: answer } = await reactions.refetch();
    return answer?.data?.find(({ toewijzing }) => toewijzing.woning.id === offer.id);
  };
  const place = async (motivatie: string | null) => {
    if (!zoekende) return;
    setMotivationOpen(false);
    setResultOpen(true);
    removing.reset();
    const { id: offerId, toewijzingID: toewijzingId } = offer;
    const { data, error } = await addReaction({ zoekendeId: zoekende.id, toewijzingId, offerId, motivatie });
    const placed = data ?? (isAnswer(error) ? undefined : await findPlaced());
    if (!placed) return;
    const id = Number.parseInt(String(placed.id), 10);
    setReactionId?.(id);
    QyEventService.reactieToegevoegdBijAdvertentie(id);
    dispatch(ratingIncrementActionCount());
  };
  const add = (motivatie: string | null) => {
    setMotivation(motivatie);
    if (reactieToevoegenValidatie.mogelijkeReactie.waarschuwingen.length > 0) setWarningOpen(true);
    else place(motivatie);
  };
  const start = () => {
    if (offer.reactieUrl) {
      openLink({ url: LinkService.forceExternal(offer.reactieUrl), login: false, showInAppBrowser: false });
    } else if (offer.model.motiverenBijReagerenActief) setMotivationOpen(true);
    else add(null);
  };

  const withdraw = async () => {
    if (!reactie) return;
    const isStillHere = watchPage();
    onRemoving?.(true);
    adding.reset();
    const { error } = await removeReaction({ reactieId: reactie.id, offerId: offer.id });
    if (error) {
      onRemoving?.(false);
      return;
    }
    setReactionId?.(null);
    const { location, replace } = historyRef.current;
    if (isStillHere()) replace(location.pathname, {});
    QyEventService.reactieVerwijderdBijAdvertentie(reactie.id);
    setTimeout(() => {
      setResultOpen(false);
      onRemoving?.(false);
      tellRemoved();
    }, CLOSE_DELAY);
  };

  return (
    <>
      {addingIsPossible && !adding.isLoading && (
        <VoxButton preset="success" className="vox-width-full" disabled={!zoekende} onVoxClick={start}>
          {title}
        </VoxButton>
      )}
      <MotivatieModal
        offer={offer}
        toonMotivatieModal={isMotivationOpen}
        setToonMotivatieModal={setMotivationOpen}
        onToevoegen={add}
      />
      <WarningDrawer
        reactieToevoegenValidatie={reactieToevoegenValidatie}
        toonWarningDrawer={isWarningOpen}
        setToonWarningDrawer={setWarningOpen}
        reactiePlaatsen={() => place(motivation)}
      />
      <ReagerenDrawer
        reactie={reactie}
        offer={offer}
        toonReagerenDrawer={isResultOpen}
        onCloseToevoegenDrawer={() => setResultOpen(false)}
        reactieOngedaanMaken={withdraw}
        reactieWordtToegevoegd={adding.isLoading}
        reactieWordtVerwijderd={removing.isLoading}
        reactieToevoegenError={reactie ? undefined : adding.error}
        reactieVerwijderenError={removing.error}
      />
    </>
  );
};

export const AddReactionButton = ({ reactieToevoegenValidatie, ...props }: AddReactionButtonProps) =>
  reactieToevoegenValidatie ? (
    <ReactionFlow {...props} reactieToevoegenValidatie={reactieToevoegenValidatie} />
  ) : null;
