import { useGetProjectOfferQuery } from '@/housing/client/offerEndpoints';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { ProjectOffer } from '@/housing/records/advertentie';

export const useProjectOffer = (projectOfferId: number) => {
  const { language, skip } = useZoekendeArguments();
  return useGetProjectOfferQuery(
    { projectOfferId, language },
    { skip: skip || !projectOfferId, refetchOnFocus: true, refetchOnReconnect: true },
  );
};

export const isRegistrationOpen = (
  { startdatumAanmelden: start, einddatumAanmelden: end }: ProjectOffer,
  now: Date,
) => !!start && start < now && (!end || end > now);
