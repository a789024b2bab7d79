/*
 * Guards the text tables in two ways. First it compares the shape of each full translation with
 * Dutch, so that no key or placeholder gets lost; then it registers the tables with a customer's
 * overrides and checks the text that comes out of a lookup.
 */
import { describe, expect, it } from 'vitest';
import { kitTexts, registerKitTexts, type TextTree } from '../../core/kitTexts';
import { authResources } from './auth';
import { twoFactorCustomerOverrides } from './customerOverrides';
import { twoFactorResources } from './useTwoFactorTranslation';

/**
 * Joins nested keys with dots: a tree with sms holding name "SMS" gives the pair "sms.name" and
 * "SMS".
 */
const flatten = (texts: TextTree, path = ''): [string, string][] =>
  Object.entries(texts).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value] as [string, string]] : flatten(value, `${path + key}.`),
  );

/** Keys with the values that their texts take. */
const shapeOf = (texts: TextTree) =>
  flatten(texts)
    .map(([key, text]) => `${key} ${(text.match(/{{\w+}}/g) ?? []).join()}`)
    .sort();

// The formal Dutch table is not in the list, as it holds only differences and would fail.
it.each(['en', 'de', 'fr', 'fi', 'pl'])('has every text in %s', (language) => {
  expect(shapeOf(twoFactorResources[language]!)).toEqual(shapeOf(twoFactorResources.nl!));
});

it.each(['en', 'de', 'fr', 'fi', 'pl'])('has every text of the password check in %s', (language) => {
  expect(shapeOf(authResources[language]!)).toEqual(shapeOf(authResources.nl!));
});

describe('what a user reads', () => {
  it.each([
    [undefined, 'nl-formal', 'cancel', 'Annuleren'],
    [undefined, 'nl-formal', 'verify.confirmMessageTitle', 'Bevestig wie u bent.'],
    [
      undefined,
      'nl',
      'errors.TwoFactorIncorrectCode',
      'De beveiligingscode is niet juist. Je hebt nog 2 poging(en).',
    ],
    ['brimsel', 'nl-formal', 'verify.confirmMessageTitle', 'Sms-controle'],
    ['brimsel', 'nl-formal', 'configure.enabled.totp', /^Uw account is nu beveiligd met tweestaps/],
    ['brimsel', 'nl', 'verify.confirmMessageTitle', 'Bevestig wie je bent.'],
    ['lunder', 'nl-formal', 'verify.sms.confirmMessageBody', /<b>&lt;06&gt;<\/b>.*<vox-link/],
    ['lunder', 'nl', 'verify.sms.confirmMessageBody', /^Voor extra veiligheid stuurden we/],
    // One text stands for all methods.
    ['varndel', 'nl', 'configure.enabled.sms', /Mijn Varndel/],
    ['varndel', 'nl', 'configure.enabled.totp', /Mijn Varndel/],
  ])('%s, %s: %s', (customer, lng, key, text) => {
    // The customer decides which overrides apply, so each row registers again.
    registerKitTexts('common-two-factor', twoFactorResources, twoFactorCustomerOverrides, customer);
    const t = kitTexts.getFixedT(lng, 'common-two-factor');
    // A plain string needs only to occur in the result; the anchored patterns also fix its start.
    expect(t(key, { allowedFails: 2, phoneNumber: '<06>' })).toMatch(text);
  });
});
