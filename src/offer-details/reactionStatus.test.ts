import { expect, it } from 'vitest';
import type { Offer } from '@/housing/records/advertentie';
import type { ToevoegenReactieValidatie } from '@/housing/records/reactie';
import { getReactionStatus, ReactionStatus } from './reactionStatus';

const { CAN_REACT, REACTED, CANNOT_REMOVE, CANNOT_REACT } = ReactionStatus;
const verdict = (kanReageren: boolean) =>
  ({ mogelijkeReactie: { kanReageren } }) as ToevoegenReactieValidatie;
const offer = { isGepubliceerd: true, rentBuy: 'Huur' } satisfies Partial<Offer>;
const yes = { offer, reactieToevoegenValidatie: verdict(true) };
const no = { offer, reactieToevoegenValidatie: verdict(false) };
const over = { reactietermijnIsVerlopen: true };
const withdrawable = { reactie: { kanVerwijderdWorden: true } };
const fixed = { reactie: { kanVerwijderdWorden: false } };
const unpublished = { offer: { ...offer, isGepubliceerd: false } satisfies Partial<Offer> };
const forSale = { offer: { ...offer, rentBuy: 'Koop' } satisfies Partial<Offer> };

it.each([
  ['open', yes, CAN_REACT],
  ['closed, with a reaction that can be withdrawn', { ...yes, ...over, ...withdrawable }, REACTED],
  ['closed, with a reaction that stays', { ...yes, ...over, ...fixed }, CANNOT_REMOVE],
  ['closed', { ...yes, ...over }, CANNOT_REACT],
  ['refused', no, CANNOT_REACT],
  ['refused, but asked again', { ...no, reactieToevoegenValidatieIsFetching: true }, undefined],
  ['refused for a dwelling for sale', { ...no, ...forSale }, undefined],
  ['being withdrawn', { ...no, ...fixed, isRemoving: true }, REACTED],
  ['not published, with a reaction', { ...yes, ...unpublished, ...withdrawable }, undefined],
  ['without a verdict', { offer }, undefined],
  ['without a verdict, with a reaction that can be withdrawn', { offer, ...withdrawable }, REACTED],
  ['without a verdict, with a reaction that stays', { offer, ...fixed }, undefined],
  ['open, while reactions load', { ...yes, isLoadingReactie: true }, CAN_REACT],
  ['refused, while reactions load', { ...no, isLoadingReactie: true }, undefined],
  ['refused, when reactions fail to load', { ...no, reactieError: {} }, undefined],
])('tells what can be done: %s', (_, facts, status) => {
  expect(getReactionStatus(facts)).toBe(status);
});
