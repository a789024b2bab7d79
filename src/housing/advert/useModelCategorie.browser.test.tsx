/*
 * Checks that a category gets a title only if it is to be shown and has a text.
 */
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { expect, it } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import type { Offer } from '../records/advertentie';
import { useModelCategorie } from './useModelCategorie';

// Must be done before a hook renders. "random" finds its text under ModelCategorieTitleRandom;
// "eigen" has none.
await i18next.use(initReactI18next).init({
  lng: 'nl',
  resources: { nl: { translation: { ModelCategorieTitleRandom: 'Loting' } } },
});

it.each([
  ['random', true, 'Loting'],
  ['random', false, undefined],
  // A customer's own category, for which the portal has no text.
  ['eigen', true, undefined],
])('names the category %s, shown: %s', async (code, toonOpWebsite, title) => {
  const offer = { model: { modelCategorie: { code, toonOpWebsite } } } as unknown as Offer;
  // For a category that stays away the hook gives undefined, hence the optional chaining below.
  const { result } = await renderHook(() => useModelCategorie(offer));
  expect(result.current?.title).toBe(title);
});
