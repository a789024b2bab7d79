/*
 * Gathers the badges about reactions and closing time in one group. The allocation model of the
 * offer steers both: it is passed on to `ReactionBadge`, which decides for itself whether to show
 * anything, and its `einddatumTonen` switches the time on or off.
 */
import { VoxBadgeGroup } from 'vox-design-system/react';
import { usePortalConfiguration } from '../hooks/usePortalConfiguration';
import type { Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import { ReactionBadge } from './ReactionBadge';
import { RemainingTimeBadge } from './RemainingTimeBadge';

interface OfferBadgesProps {
  offer: Offer;
  reactie?: Reactie;
  slot?: string;
}

/** The reactions to an offer, and the time that is left for one. */
export const OfferBadges = ({ offer, reactie, slot }: OfferBadgesProps) => {
  const { hideReactionData } = usePortalConfiguration();
  // The portal's setting takes away the whole group, so the remaining time goes too, whatever the
  // model says.
  if (hideReactionData) return null;
  const { model } = offer;
  return (
    <VoxBadgeGroup slot={slot}>
      <ReactionBadge
        reactie={reactie}
        aantalReacties={offer.numberOfReactions}
        aantalReactiesTonenVolgensModel={model.aantalReactiesTonen}
        modelCategorieCode={model.modelCategorie?.code}
        reactieUrl={offer.reactieUrl}
        isExternModelType={offer.isExternModelType}
        advertentieSluitenNaEersteReactie={model.advertentieSluitenNaEersteReactie}
      />
      {model.einddatumTonen && <RemainingTimeBadge closingDate={offer.closingDate} />}
    </VoxBadgeGroup>
  );
};
