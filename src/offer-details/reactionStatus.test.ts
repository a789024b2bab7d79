/*
 * Checks getReactionStatus against a table of facts and the status that each row must give. The
 * rows are put together from small fragments by spreading, so a later fragment overrides an
 * earlier one. Together they pin down the order of the checks in that function, above all which
 * fact wins when several hold at once.
 */
import { expect, it } from 'vitest';
import type { Offer } from '@/housing/records/advertentie';
import type { ToevoegenReactieValidatie } from '@/housing/records/reactie';
import { getReactionStatus, ReactionStatus } from './reactionStatus';

const { CAN_REACT, REACTED, CANNOT_REMOVE, CANNOT_REACT, AWAITED, FAILED } = ReactionStatus;
/**
 * The cast hides that the other fields of the verdict are absent; code that starts to read them
 * gets undefined here.
 */
const verdict = (kanReageren: boolean) =>
  ({ mogelijkeReactie: { kanReageren } }) as ToevoegenReactieValidatie;
const offer = { isGepubliceerd: true, rentBuy: 'Huur' } satisfies Partial<Offer>;
const yes = { offer, reactieToevoegenValidatie: verdict(true) };
const no = { offer, reactieToevoegenValidatie: verdict(false) };
/**
 * Says nothing about the verdict itself, so spread after no it stands for an old refusal that is
 * being asked again.
 */
const asked = { reactieToevoegenValidatieIsFetching: true };
/**
 * An empty object will do, as the error is tested for truthiness alone.
 */
const failed = { reactieToevoegenValidatieError: {} };
const over = { reactietermijnIsVerlopen: true };
const withdrawable = { reactie: { kanVerwijderdWorden: true } };
const fixed = { reactie: { kanVerwijderdWorden: false } };
/**
 * Replaces the whole offer, so it has to be spread after yes or no, which bring an offer of their
 * own.
 */
const unpublished = { offer: { ...offer, isGepubliceerd: false } satisfies Partial<Offer> };
const forSale = { offer: { ...offer, rentBuy: 'Koop' } satisfies Partial<Offer> };

it.each([
  ['open', yes, CAN_REACT],
  ['closed, with a reaction that can be withdrawn', { ...yes, ...over, ...withdrawable }, REACTED],
  ['closed, with a reaction that stays', { ...yes, ...over, ...fixed }, CANNOT_REMOVE],
  ['closed', { ...yes, ...over }, CANNOT_REACT],
  ['refused', no, CANNOT_REACT],
  ['refused, but asked again', { ...no, ...asked }, AWAITED],
  ['closed, and asked again', { ...no, ...over, ...asked }, CANNOT_REACT],
  ['refused for a dwelling for sale', { ...no, ...forSale }, undefined],
  ['refused for a dwelling for sale, but asked again', { ...no, ...forSale, ...asked }, undefined],
  ['being withdrawn', { ...no, ...fixed, isRemoving: true }, REACTED],
  ['withdrawn a moment ago', { ...no, isRemoving: true }, AWAITED],
  ['not published, with a reaction', { ...yes, ...unpublished, ...withdrawable }, undefined],
  ['without a verdict', { offer }, AWAITED],
  ['when the verdict fails to load', { offer, ...failed }, FAILED],
  ['when the verdict failed to load, but is asked again', { offer, ...failed, ...asked }, AWAITED],
  [
    'when the verdict fails, with a reaction that can be withdrawn',
    { offer, ...failed, ...withdrawable },
    REACTED,
  ],
  ['without a verdict, with a reaction that can be withdrawn', { offer, ...withdrawable }, REACTED],
  ['without a verdict, with a reaction that stays', { offer, ...fixed }, AWAITED],
  ['open, while reactions load', { ...yes, isLoadingReactie: true }, CAN_REACT],
  ['refused, while reactions load', { ...no, isLoadingReactie: true }, AWAITED],
  ['refused, when reactions fail to load', { ...no, reactieError: {} }, FAILED],
  ['without a verdict, when reactions fail to load', { offer, reactieError: {} }, AWAITED],
])('tells what can be done: %s', (_, facts, status) => {
  // toBe keeps undefined apart from CAN_REACT, which is 0; a check on falsiness would let the two
  // pass for each other.
  expect(getReactionStatus(facts)).toBe(status);
});
