/*
 * Leads from a press of the button to onPlace, with up to two questions in between. The press goes
 * to start, which opens the external page if the offer has one, and then onPlace is not called;
 * otherwise it asks for a motivation or goes straight on to add. There the motivation is stored,
 * and either the warning drawer opens or place is called. A confirmed warning calls place with the
 * stored motivation.
 */
import { useState } from 'react';
import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { DecisiveButton } from '@/shell/ui/DecisiveButton';
import type { Offer } from '../records/advertentie';
import type { ToevoegenReactieValidatie } from '../records/reactie';
import { MotivatieModal } from './MotivatieModal';
import { useReactieToevoegenButtonTitle } from './useReactieToevoegenButtonTitle';
import { WarningDrawer } from './WarningDrawer';

interface ReactionStartProps {
  offer: Offer;
  reactieToevoegenValidatie?: ToevoegenReactieValidatie | null;
  isShown: boolean;
  isAwaited: boolean;
  disabled: boolean;
  onPlace: (motivatie: string | null) => void;
}

/** The button to react, and what is asked before: perhaps a motivation, perhaps whether a warning was read. */
export const ReactionStart = ({
  offer,
  reactieToevoegenValidatie,
  isShown,
  isAwaited,
  disabled,
  onPlace,
}: ReactionStartProps) => {
  const openLink = useOnExternalLinkClick();
  const title = useReactieToevoegenButtonTitle(offer);
  const [isWarningOpen, setWarningOpen] = useState(false);
  const [isMotivationOpen, setMotivationOpen] = useState(false);
  // Has to outlive add: the confirmation in the warning drawer comes in a later render and brings
  // no motivation along.
  const [motivation, setMotivation] = useState<string | null>(null);

  // The motivation modal is closed here and not in add, so add by itself leaves it open while a
  // warning is being asked.
  const place = (motivatie: string | null) => {
    setMotivationOpen(false);
    onPlace(motivatie);
  };
  const add = (motivatie: string | null) => {
    setMotivation(motivatie);
    // Without a validation the length is undefined, which counts like an empty list: the reaction
    // is placed with no question.
    if (reactieToevoegenValidatie?.mogelijkeReactie.waarschuwingen.length) setWarningOpen(true);
    else place(motivatie);
  };
  const start = () => {
    if (offer.reactieUrl) {
      openLink({ url: LinkService.forceExternal(offer.reactieUrl), login: false, showInAppBrowser: false });
    } else if (offer.model.motiverenBijReagerenActief) setMotivationOpen(true);
    else add(null);
  };
  return (
    <>
      {isShown && (
        <DecisiveButton isAwaited={isAwaited} disabled={disabled} onVoxClick={start}>
          {title}
        </DecisiveButton>
      )}
      {offer.model.motiverenBijReagerenActief && (
        <MotivatieModal
          offer={offer}
          toonMotivatieModal={isMotivationOpen}
          setToonMotivatieModal={setMotivationOpen}
          onToevoegen={add}
        />
      )}
      {reactieToevoegenValidatie && (
        <WarningDrawer
          reactieToevoegenValidatie={reactieToevoegenValidatie}
          toonWarningDrawer={isWarningOpen}
          setToonWarningDrawer={setWarningOpen}
          reactiePlaatsen={() => place(motivation)}
        />
      )}
    </>
  );
};
