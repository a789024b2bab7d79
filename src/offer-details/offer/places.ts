import type { Offer } from '@/housing/records/advertentie';

type Places = Partial<Pick<Offer, 'city' | 'quarter' | 'neighborhood'>>;

/** "Delft: Binnenstad: Centrum"; a quarter is not named after its city, nor a neighbourhood after its quarter. */
export const getPlaceLine = ({ city, quarter, neighborhood }: Places) =>
  [
    city?.name,
    quarter?.name !== city?.name && quarter?.name,
    neighborhood?.name !== quarter?.name && neighborhood?.name,
  ]
    .filter(Boolean)
    .join(': ');

/** "Delft | Binnenstad | Centrum"; no name comes twice. */
export const getPlaceNames = ({ city, quarter, neighborhood }: Places) =>
  [...new Set([city?.name, quarter?.name, neighborhood?.name].filter(Boolean))].join(' | ');
