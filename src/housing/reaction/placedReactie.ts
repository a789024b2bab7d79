/*
 * Builds the record of a reaction straight from the advert, the id that the service gave and the
 * motivation, in the shape in which reactions are read elsewhere. useAddReaction writes the result
 * to the store. Nothing is fetched here: what the advert cannot tell is filled with null or a
 * plain default.
 */
import { toPortalAddress } from '../advert/portalAddress';
import type { Offer } from '../records/advertentie';
import { type Reactie, ReactionType } from '../records/reactie';
import { ToewijzingStatusCode } from '../records/toewijzingStatus';

/** What is known of a reaction at the moment that it was placed: all but its position. */
export const placedReactie = (id: number, offer: Offer, motivatie: string | null): Reactie => {
  const { model, quarter } = offer;
  // Undefined for an advert without pictures, which leaves hoofdAfbeelding undefined as well.
  const [picture] = offer.pictures;
  // A model may carry its category in either of two places. With neither, code is undefined, and
  // so is categorie below.
  const code = model.categorie?.code ?? model.modelCategorie?.code;
  // Goes into woning twice, spread out and as its adres, so both ways of reading the address give
  // the same values.
  const adres = {
    straatnaam: offer.street,
    huisnummer: offer.houseNumber,
    huisnummertoevoeging: offer.houseNumberAddition,
    plaatsnaam: offer.city?.name ?? '',
  };
  return {
    id,
    type: ReactionType.ACTIVE,
    datum: new Date(),
    kanVerwijderdWorden: true,
    motivatie,
    toewijzing: {
      id: offer.toewijzingID,
      nummer: '',
      status: ToewijzingStatusCode.GEPUBLICEERD,
      model: { id: model.id ?? 0, code: model.code, categorie: code && { code } },
      sluitingsdatum: offer.closingDate,
      volgordeBepaaldOp: null,
      annuleerDatum: null,
      woning: {
        ...adres,
        adres,
        id: offer.id,
        type: offer.dwellingType,
        wijk: quarter?.name,
        verhuurder: offer.corporation.name,
        hoofdAfbeelding: picture && { locatie: toPortalAddress(picture.uri), label: picture.label },
        beschikbaarPerDatum: offer.availableFromDate ?? null,
      },
    },
    persoonlijkeAanbiedinggegevens: {
      peilingUitersteReactieDatum: null,
      peilingBezichtigingsdatum: null,
      aantalVoorgaandeKandidaten: null,
    },
  };
};
