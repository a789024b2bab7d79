import type { Locatie } from './places';
import type { Offer, VerzamelAdvertentie } from './types';

/** Keeps the ids of the copies apart; those of the known places and dwellings are lower. */
const APART = 10_000;

/** The numbers of the copies that make a region so many times as large. */
const copies = (size: number) => Array.from({ length: size - 1 }, (_, index) => index + 1);

const copyLocatie = (locatie: Locatie, copy: number): Locatie => ({
  ...locatie,
  id: locatie.id + copy * APART,
  naam: `${locatie.naam} ${copy + 1}`,
  children: locatie.children.map((child) => copyLocatie(child, copy)),
});

/** Each municipality again, with a number behind its names. */
export const enlargeLocaties = (regions: Locatie[], size: number): Locatie[] =>
  regions.map((region) => ({
    ...region,
    children: [
      ...region.children,
      ...copies(size).flatMap((copy) => region.children.map((child) => copyLocatie(child, copy))),
    ],
  }));

const copyOffer = (offer: Offer, copy: number): Offer => {
  const copyPlace = <T extends Offer['city'] | null>(place: T): T =>
    place && { ...place, id: place.id + copy * APART, name: `${place.name} ${copy + 1}` };
  return {
    ...offer,
    id: offer.id + copy * APART,
    toewijzingID: offer.toewijzingID + copy * APART,
    municipality: copyPlace(offer.municipality),
    city: copyPlace(offer.city),
    quarter: copyPlace(offer.quarter),
    neighborhood: copyPlace(offer.neighborhood),
    latitude: offer.latitude && offer.latitude + (copy % 10) * 0.07,
    longitude: offer.longitude && offer.longitude + Math.floor(copy / 10) * 0.1,
  };
};

/** The dwellings again in each copy of their places. */
export const enlargeOffers = (offers: Offer[], size: number): Offer[] => [
  ...offers,
  ...copies(size).flatMap((copy) => offers.map((offer) => copyOffer(offer, copy))),
];

/** A collective advert gains the copies of its dwellings. */
export const enlargeVerzamelAdvertentie = (
  advert: VerzamelAdvertentie,
  size: number,
): VerzamelAdvertentie => ({
  ...advert,
  woningen: [
    ...advert.woningen,
    ...copies(size).flatMap((copy) => advert.woningen.map(({ id }) => ({ id: id + copy * APART }))),
  ],
});
