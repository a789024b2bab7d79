/*
 * Loads one project offer in the home seeker's language, and tells from its dates whether
 * registration is open at a given moment.
 */
import { useGetProjectOfferQuery } from '@/housing/client/offerEndpoints';
import { after } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { ProjectOffer } from '@/housing/records/advertentie';

export const useProjectOffer = (projectOfferId: number) => {
  const { language, skip, required } = useZoekendeArguments();
  // An id of 0 or NaN sends no request either.
  const query = useGetProjectOfferQuery(
    { projectOfferId, language },
    { skip: skip || !projectOfferId, ...keepFresh },
  );
  return after(required, query);
};

/**
 * Both bounds are exclusive. Without a start it is closed, without an end it stays open.
 */
export const isRegistrationOpen = (
  { startdatumAanmelden: start, einddatumAanmelden: end }: ProjectOffer,
  now: Date,
) => !!start && start < now && (!end || end > now);
