import type { Advertentie } from '../records/advertentie';

/** An advert of one dwelling can share its number with a collective one. */
const keyOf = ({ objectType, id }: Advertentie) => `${objectType}-${id}`;

/** The list with a further page. An advert that moved between the pages stays in its place, with its new data. */
export const appendPage = (list: Advertentie[], page: Advertentie[]) => {
  const rest = new Map(page.map((item) => [keyOf(item), item]));
  const updated = list.map((item) => {
    const newer = rest.get(keyOf(item));
    rest.delete(keyOf(item));
    return newer ?? item;
  });
  return [...updated, ...rest.values()];
};
