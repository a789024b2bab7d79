/*
 * Checks the cost calculation with one basic offer that the cases vary: rounding and adding up,
 * lowered rents, and rents or totals that are missing.
 */
import { expect, it } from 'vitest';
import { getLoweredRent, getMonthlyCosts } from './costs';

/**
 * The adjusted rents equal the normal ones, so nothing is lowered unless a case overrides them.
 */
const offer = {
  calculationRent: 650.4,
  netRent: 600,
  totalRent: 700,
  serviceCosts: 100,
  reactionData: {
    isPassend: true,
    nietPassendheidsRedenen: [],
    aangepasteNettoHuurprijs: 600,
    aangepasteTotaleHuurprijs: 700,
  },
};

it('adds up what living somewhere costs, in whole euros', () => {
  // Own service costs are 100 - (650 - 600) = 50, and the total is 600 + 100 + 120 - 151 = 669.
  expect(getMonthlyCosts(offer, { energielast: 120.49, huurtoeslag: 150.5 })).toEqual({
    calculationRent: 650,
    loweredCalculationRent: 650,
    ownServiceCosts: 50,
    energy: 120,
    additionalCosts: 0,
    epv: 0,
    allowance: -151,
    total: 669,
  });
});

it('lowers the rents for those who have a right to it', () => {
  const reactionData = {
    ...offer.reactionData,
    aangepasteNettoHuurprijs: 550,
    aangepasteTotaleHuurprijs: 650,
  };
  // Without a second argument, energy and allowance count as 0. The rent becomes 650 - 700 + 650 =
  // 600, the total 550 + 100.
  expect(getMonthlyCosts({ ...offer, reactionData })).toMatchObject({
    loweredCalculationRent: 600,
    ownServiceCosts: 50,
    allowance: 0,
    total: 650,
  });
});

it('says nothing without the rents', () => {
  expect(getMonthlyCosts({ ...offer, calculationRent: null })).toBeUndefined();
});

it.each([
  [700, 650, 600],
  [null, 650, 650],
  [700, null, 650],
])('lowers a rent of 650 only where both totals are known: %s to %s', (total, lowered, expected) => {
  expect(getLoweredRent(650, total, lowered)).toBe(expected);
});
