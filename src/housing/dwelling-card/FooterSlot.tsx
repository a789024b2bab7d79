/*
 * Puts the badges of an offer in the footer of its card, or nothing at all when `hideStatus` is
 * set.
 */
import { memo } from 'react';
import type { Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import { OfferBadges } from './OfferBadges';

interface FooterSlotProps {
  offer: Offer;
  reactie?: Reactie;
  hideStatus?: boolean;
}

export const FooterSlot = memo(
  ({ offer, reactie, hideStatus }: FooterSlotProps) =>
    !hideStatus && <OfferBadges offer={offer} reactie={reactie} slot="footer" />,
);
