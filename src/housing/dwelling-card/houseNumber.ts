import type { Offer } from '../records/advertentie';
import type { Adres } from '../records/reactie';

type Place = Pick<Offer, 'street' | 'houseNumber' | 'houseNumberAddition'>;
type Huisnummer = Pick<Adres, 'huisnummer' | 'huisnummertoevoeging'>;

const join = (parts: (number | string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** "12-A"; nothing for what has no number, such as a garage. */
export const getOfferHouseNumber = ({ houseNumber, houseNumberAddition }: Omit<Place, 'street'>) =>
  join([houseNumber, houseNumberAddition], '-');

/** "Lindelaan 12-A" */
export const getOfferAddress = (offer: Place) => join([offer.street, getOfferHouseNumber(offer)], ' ');

/** "Lindelaan 12-A, Delft" */
export const getOfferTitle = (offer: Place & Pick<Offer, 'city'>) =>
  join([getOfferAddress(offer), offer.city?.name], ', ');

/** Of the dwelling of a reaction's allocation. */
export const getReactieHuisnummer = ({ huisnummer, huisnummertoevoeging }: Huisnummer) =>
  join([huisnummer, huisnummertoevoeging], '-');

/** Of the address of an offer made. */
export const getHouseNumber = getReactieHuisnummer;

/** "Lindelaan 12-A, Delft" */
export const getAdresTitle = (adres: Adres) =>
  join([join([adres.straatnaam, getHouseNumber(adres)], ' '), adres.plaatsnaam], ', ');
