/*
 * Boils the facts about an offer, the verdict on reacting and the home seeker's own reaction down
 * to one status, and words a refusal. getReactionStatus is a pure function that works by order:
 * first what is certain whatever else is loading, then missing or failed data, then the refusals.
 * useKanNietReagerenMessage reads the same verdict and deadline.
 */
import { TZDate } from '@date-fns/tz';
import { useClock } from '@/app/hooks/useClock';
import { asMarkup } from '@/app/text/asMarkup';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie, ToevoegenReactieValidatie } from '@/housing/records/reactie';
import { errorText, useTexts } from '@/translations/hasText';

/** What the home seeker can do about an offer. */
export enum ReactionStatus {
  /**
   * Being 0, this is falsy: compare with undefined to find out whether there is a status at all.
   */
  CAN_REACT = 0,
  REACTED = 1,
  CANNOT_REMOVE = 2,
  CANNOT_REACT = 3,
  /** What decides about it is on its way. */
  AWAITED = 4,
  FAILED = 5,
}

interface Facts {
  offer: Pick<Offer, 'isGepubliceerd' | 'rentBuy'>;
  reactieToevoegenValidatie?: ToevoegenReactieValidatie | null;
  reactieToevoegenValidatieIsFetching?: boolean;
  reactieToevoegenValidatieError?: unknown;
  reactie?: Pick<Reactie, 'kanVerwijderdWorden'>;
  reactieError?: unknown;
  isLoadingReactie?: boolean;
  reactietermijnIsVerlopen?: boolean;
  isRemoving?: boolean;
}

/** Nothing when there is nothing to do. */
export const getReactionStatus = ({
  offer: { isGepubliceerd: isPublished, rentBuy },
  reactieToevoegenValidatie,
  reactieToevoegenValidatieIsFetching = false,
  reactieToevoegenValidatieError,
  reactie,
  reactieError,
  isLoadingReactie = false,
  reactietermijnIsVerlopen = false,
  isRemoving = false,
}: Facts): ReactionStatus | undefined => {
  // Where the verdict allows a reaction, and where one can be withdrawn, nobody needs to know more.
  const kanReageren = !!reactieToevoegenValidatie?.mogelijkeReactie.kanReageren;
  // A passed deadline outweighs a verdict that still allows a reaction.
  if (isPublished && kanReageren && !reactietermijnIsVerlopen) return ReactionStatus.CAN_REACT;
  // During removal the status stays REACTED for as long as the reaction is there, even if it no
  // longer counts as removable.
  if (isPublished && reactie && (reactie.kanVerwijderdWorden || isRemoving)) return ReactionStatus.REACTED;

  if (!reactieToevoegenValidatie) {
    // An old error does not count while a new request runs.
    const hasFailed = reactieToevoegenValidatieError && !reactieToevoegenValidatieIsFetching;
    return hasFailed ? ReactionStatus.FAILED : ReactionStatus.AWAITED;
  }
  // Without the reactions, a plain refusal cannot be told from a reaction that has to stay.
  if (reactieError) return ReactionStatus.FAILED;
  if (isLoadingReactie || isRemoving) return ReactionStatus.AWAITED;

  if (reactie && !reactie.kanVerwijderdWorden) return ReactionStatus.CANNOT_REMOVE;
  // Stands before the check on renting, so a passed deadline also counts for a dwelling for sale.
  // After this line kanReageren can be true for an unpublished offer alone.
  if (reactietermijnIsVerlopen) return ReactionStatus.CANNOT_REACT;
  // A refusal counts for a dwelling to rent alone.
  if (kanReageren || rentBuy !== 'Huur') return undefined;
  return reactieToevoegenValidatieIsFetching ? ReactionStatus.AWAITED : ReactionStatus.CANNOT_REACT;
};

/** Why no reaction is possible, as markup. */
export const useKanNietReagerenMessage = ({
  reactietermijnIsVerlopen,
  reactieToevoegenValidatie,
  offer,
}: Pick<Facts, 'reactietermijnIsVerlopen' | 'reactieToevoegenValidatie'> & { offer?: Offer }) => {
  const texts = useTexts();
  const { maxAantalReacties } = usePortalConfiguration();
  // The year in Amsterdam, whatever the device's time zone: at 23:30 UTC on 31 December it is
  // already the next year there.
  const year = useClock((now) => new TZDate(now, 'Europe/Amsterdam').getFullYear());
  if (reactietermijnIsVerlopen) return texts.t('error_winkel-reactie-nietmeergepubliceerd');
  const reasons = reactieToevoegenValidatie?.mogelijkeReactie.kanNietReagerenRedenen ?? [];
  // A refusal without reasons still gets a general text, not an empty one.
  if (reasons.length === 0) return texts.t('error_sender');
  const values = {
    tweejaargeleden: year - 2,
    corporatienaam: offer?.corporation.name,
    max: maxAantalReacties,
    ...asMarkup,
  };
  return reasons.map((reason) => errorText(texts, `error_${reason.toLowerCase()}`, values)).join('\n');
};
