import { describe, expect, it } from 'vitest';
import { mapPolicyRule } from './policyRules';
import { type ConditionRanges, getRangeTexts } from './ranges';

/**
 * A case names the range it is about; spreading it over this object leaves the other three without
 * bounds, so they add no text.
 */
const none: ConditionRanges = { income: {}, age: {}, householdSize: {}, children: {} };

it.each([
  [{ age: { min: 18, max: 0 } }, ['Age: Minimal 18 year']],
  [{ age: { min: 55, max: 70 } }, ['Age: 55 - 70 year']],
  [{ income: { min: 20000, max: 45000 } }, ['Income: €20000 - €45000']],
  [{ income: { min: 0, max: 30250.5 } }, ['Income: Maximal €30250.5']],
  [{ householdSize: { max: 1 } }, ['Householdsize: Maximal 1 Person']],
  [{ householdSize: { min: 1, max: 2 } }, ['Householdsize: 1 - 2 Persons']],
  [{ children: { min: 0, max: 0 } }, ['ResidentChildrenRestriction: InwonendeKinderenVerboden']],
  [{ children: { min: 2, max: 0 } }, ['ResidentChildrenRestriction: Minimal 2 residentChildren']],
  [{ children: {} }, []],
])('tells whom an advert is for: %j', (ranges, expected) => {
  // A zero bound counts as absent for age, where 18 and 0 give a minimum, but for children 0 and 0
  // is a ban and differs from an empty range.
  expect(getRangeTexts({ ...none, ...ranges }, (key) => key)).toEqual(expected);
});

describe('a policy rule', () => {
  const portal: Record<string, string> = {
    gender_title: 'Alleen voor {{geslacht}}.',
    town_title: 'Voor {{plaats}} en {{ wijk }}',
    town_content: '<b>{{plaats}}</b>',
    mannen: 'mannen',
    vrouwen: 'vrouwen',
    or: 'of',
  };
  const texts = {
    exists: (key: string) => key in portal,
    // With skipInterpolation the raw template comes back, placeholders included. Otherwise names
    // are trimmed before the lookup, so {{ wijk }} reads values.wijk. A value that is not passed
    // would print as "undefined", so the expected "-" has to come from mapPolicyRule.
    t: (key: string, { skipInterpolation, ...values }: Record<string, unknown> = {}) =>
      skipInterpolation
        ? portal[key]
        : portal[key]?.replace(/\{\{(.*?)\}\}/g, (_, name: string) => String(values[name.trim()])),
  } as unknown as Parameters<typeof mapPolicyRule>[1];

  it.each([
    ['gender', { Geslacht: ['Man', 'Vrouw'] }, 'Alleen voor mannen, of vrouwen.', ''],
    ['gender', {}, 'Alleen voor -.', ''],
    ['town', { plaats: ['a', 'b', 'c'] }, 'Voor a, b, of c en -', '<b>a, b, of c</b>'],
  ])('fills the texts of the portal: %s %j', (code, parametersAsText, text, info) => {
    expect(mapPolicyRule({ code, parametersAsText } as never, texts)).toEqual({ text, info });
  });
});
