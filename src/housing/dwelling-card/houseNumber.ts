import type { Offer } from '../records/advertentie';

const withAddition = (number: number | string, addition?: string | null) =>
  addition ? `${number}-${addition}` : String(number);

export const getOfferHouseNumber = (offer: { houseNumber: number; houseNumberAddition?: string | null }) =>
  withAddition(offer.houseNumber, offer.houseNumberAddition);

/** "Lindelaan 12-A, Delft" */
export const getOfferTitle = (
  offer: Pick<Offer, 'street' | 'houseNumber' | 'houseNumberAddition' | 'city'>,
) => [`${offer.street} ${getOfferHouseNumber(offer)}`, offer.city?.name].filter(Boolean).join(', ');

interface Huisnummer {
  huisnummer: number;
  huisnummertoevoeging?: string | null;
}

/** Of the dwelling of a reaction's allocation. */
export const getReactieHuisnummer = ({ huisnummer, huisnummertoevoeging }: Huisnummer) =>
  withAddition(huisnummer, huisnummertoevoeging);

/** Of the address of an offer made. */
export const getHouseNumber = getReactieHuisnummer;
