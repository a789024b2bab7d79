import { TZDate } from '@date-fns/tz';
import { useClock } from '@/app/hooks/useClock';
import { asMarkup } from '@/app/text/asMarkup';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie, ToevoegenReactieValidatie } from '@/housing/records/reactie';
import { errorText, useTexts } from '@/translations/hasText';

/** What the home seeker can do about an offer. */
export enum ReactionStatus {
  CAN_REACT = 0,
  REACTED = 1,
  CANNOT_REMOVE = 2,
  CANNOT_REACT = 3,
}

interface Facts {
  offer?: Pick<Offer, 'isGepubliceerd' | 'rentBuy'>;
  reactieToevoegenValidatie?: ToevoegenReactieValidatie | null;
  reactieToevoegenValidatieIsFetching?: boolean;
  reactie?: Pick<Reactie, 'kanVerwijderdWorden'>;
  reactieError?: unknown;
  isLoadingReactie?: boolean;
  reactietermijnIsVerlopen?: boolean;
  isRemoving?: boolean;
}

/** Nothing while it is not known, or when there is nothing to do. */
export const getReactionStatus = ({
  offer,
  reactieToevoegenValidatie,
  reactieToevoegenValidatieIsFetching = false,
  reactie,
  reactieError,
  isLoadingReactie = false,
  reactietermijnIsVerlopen = false,
  isRemoving = false,
}: Facts): ReactionStatus | undefined => {
  if (!offer) return undefined;
  const isPublished = offer.isGepubliceerd;
  const kanReageren = !!reactieToevoegenValidatie?.mogelijkeReactie.kanReageren;
  if (isPublished && kanReageren && !reactietermijnIsVerlopen) return ReactionStatus.CAN_REACT;
  if (isLoadingReactie || reactieError) return undefined;
  if (isPublished && (reactie?.kanVerwijderdWorden || isRemoving)) return ReactionStatus.REACTED;
  if (!reactieToevoegenValidatie) return undefined;
  if (reactie && !reactie.kanVerwijderdWorden) return ReactionStatus.CANNOT_REMOVE;
  const isRefused = offer.rentBuy === 'Huur' && !kanReageren && !reactieToevoegenValidatieIsFetching;
  return isRefused || reactietermijnIsVerlopen ? ReactionStatus.CANNOT_REACT : undefined;
};

/** Whether the time to react is over. */
export const useReactieTermijnIsVerlopen = (closingDate: Date | null | undefined) =>
  useClock((now) => !!closingDate && closingDate.getTime() <= now);

/** Why no reaction is possible, as markup. */
export const useKanNietReagerenMessage = ({
  reactietermijnIsVerlopen,
  reactieToevoegenValidatie,
  offer,
}: Pick<Facts, 'reactietermijnIsVerlopen' | 'reactieToevoegenValidatie'> & { offer?: Offer }) => {
  const texts = useTexts();
  const { maxAantalReacties } = usePortalConfiguration();
  if (reactietermijnIsVerlopen) return texts.t('error_winkel-reactie-nietmeergepubliceerd');
  const reasons = reactieToevoegenValidatie?.mogelijkeReactie.kanNietReagerenRedenen ?? [];
  if (reasons.length === 0) return texts.t('error_sender');
  const values = {
    tweejaargeleden: TZDate.tz('Europe/Amsterdam').getFullYear() - 2,
    corporatienaam: offer?.corporation.name,
    max: maxAantalReacties,
    ...asMarkup,
  };
  return reasons.map((reason) => errorText(texts, `error_${reason.toLowerCase()}`, values)).join('\n');
};
