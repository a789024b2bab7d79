import { useGetWoonlastenQuery } from '@/housing/client/woningEndpoints';
import { after } from '@/housing/hooks/after';
import { useValideerReactieToevoegen } from '@/housing/hooks/useReactie';
import { useReactieForOffer } from '@/housing/hooks/useReacties';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { Offer } from '@/housing/records/advertentie';

/** What the back end expects living in the dwelling to cost this home seeker. */
export const useWoonlasten = (woningId: number) => {
  const { skip, required, ...context } = useZoekendeArguments();
  const query = useGetWoonlastenQuery({ woningId, ...context }, { skip: skip || !woningId });
  return after(required, query);
};

/** Whether the dwelling concerns the home seeker; nothing while nobody knows. */
const useHasReactieOrKanReageren = (offer: Offer | undefined) => {
  const reactie = useReactieForOffer(offer?.id);
  const validatie = useValideerReactieToevoegen(offer?.toewijzingID);
  if (!offer || reactie.isLoading || validatie.isLoading) return undefined;
  return !!reactie.data || !!validatie.data?.mogelijkeReactie.kanReageren;
};

/** Which of its costs an offer can be told: all, or the rent allowance alone. */
export const useShowOfferAffordability = (offer: Offer | undefined) => {
  const isConcerned = useHasReactieOrKanReageren(offer);
  const show = !!isConcerned;
  const hasEnergyCosts = !!offer?.showEnergyCosts && offer.energyCosts.length > 0;
  const hasAllowance = !hasEnergyCosts && !!offer?.corporation.huurtoeslagTonen && !!offer.netRent;
  return {
    showWoonlasten: show && hasEnergyCosts,
    showOnlyHuurtoeslag: show && hasAllowance,
    isAwaited: isConcerned === undefined && (hasEnergyCosts || hasAllowance),
  };
};
