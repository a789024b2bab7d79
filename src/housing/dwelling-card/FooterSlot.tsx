import { memo } from 'react';
import { VoxBadgeGroup } from 'vox-design-system/react';
import { usePortalConfiguration } from '../hooks/usePortalConfiguration';
import type { Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import { ReactionBadge } from './ReactionBadge';
import { RemainingTimeBadge } from './RemainingTimeBadge';

interface FooterSlotProps {
  offer: Offer;
  reactie?: Reactie;
  hideStatus?: boolean;
}

export const FooterSlot = memo(({ offer, reactie, hideStatus }: FooterSlotProps) => {
  const { hideReactionData } = usePortalConfiguration();
  if (hideReactionData || hideStatus) return null;
  const { model } = offer;
  return (
    <VoxBadgeGroup slot="footer">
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
});
