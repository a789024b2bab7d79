import { OfferCardSkeleton } from '@/offers/list/OfferCardSkeleton';

const three = [0, 1, 2];

/** Take the room of reactions that are still to come. */
export const ReactionCardSkeletons = () => three.map((key) => <OfferCardSkeleton key={key} />);
