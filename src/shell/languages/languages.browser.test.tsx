/*
 * Renders the language components in a browser and follows a choice through the store, the
 * storage, the address, the cookie and the page's direction. Each test serves the portal and
 * configures the languages before it renders, as the components read both from then on. Effects of
 * a translation are polled for, because storage, script and timers all take time. The order of the
 * tests matters: pageTranslation keeps its state at module level and restores a stored choice only
 * once.
 */
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { type EnvironmentConfig, getConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { createPortalStore, PortalTestApp, servePortal } from '@/shell/testing/PortalTestApp';
import translator from '../../../services/assets/pageTranslation.js?url';
import { LanguageSwitchFn } from './LanguageSwitchFn';
import { GOOGLE_TRANSLATE_STORAGE_KEY } from './pageTranslation';
import { SelectLanguageAppBarButton } from './SelectLanguageAppBarButton';

/**
 * Keeps the rest of the current config; the cast allows language entries with nothing but a key.
 */
const configure = (...languages: string[]) =>
  setEnvironmentConfig({
    ...getConfig(),
    activeLanguages: languages.map((key) => ({ key })),
    pageTranslationScript: translator,
  } as EnvironmentConfig);

const getStored = () => SecureStorageService.tryGet(GOOGLE_TRANSLATE_STORAGE_KEY);

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('one language leaves nothing to choose', async () => {
  servePortal();
  configure('nl');
  const { container } = await render(
    <PortalTestApp store={createPortalStore()}>
      <div data-testid="here">
        <SelectLanguageAppBarButton />
        <LanguageSwitchFn />
      </div>
    </PortalTestApp>,
  );
  // The comma splits the selector: a vox-button inside the test element, or an input anywhere in
  // the container.
  expect(container.querySelector('[data-testid] vox-button, input')).toBeNull();
});

test('ten taps on the language in use are rewarded, and one more ends it', async () => {
  servePortal();
  configure('nl', 'en');
  const { getByRole, container } = await render(
    <PortalTestApp store={createPortalStore()}>
      <LanguageSwitchFn />
    </PortalTestApp>,
  );
  // A click on a radio button that is already checked fires no change event, so choose doesn't set
  // the count back to 0.
  const dutch = getByRole('radio', { name: 'Nederlands' }).element() as HTMLElement;
  // The counter is set through an updater function, so ten clicks in a row count fully even before
  // a new render.
  for (let tap = 0; tap < 10; tap++) dutch.click();
  await expect.poll(() => container.textContent).toContain('🥞');
  dutch.click();
  await expect.poll(() => container.textContent).toContain('🇳🇱');
});

test('a page reads from its own side while the translator stays away', async () => {
  servePortal({ googleTranslate: '1' });
  configure('nl', 'en');
  // Has to follow configure, which sets the working script.
  setEnvironmentConfig({ ...getConfig(), pageTranslationScript: '/translate/none.js' });
  // Stored before the render, since the choice is read back only once, when the hook first finds
  // translation enabled.
  await SecureStorageService.set(GOOGLE_TRANSLATE_STORAGE_KEY, 'ar');
  const store = createPortalStore();
  await render(
    <PortalTestApp store={store}>
      <LanguageSwitchFn />
    </PortalTestApp>,
  );
  await expect.poll(() => store.getState().language.googleTranslateLanguage).toBe('ar');
  // Arabic is read from the right, but setDirection runs only when TranslateElement exists, so dir
  // stays empty.
  expect(document.documentElement.dir).toBe('');
});

/**
 * Makes React remove one text and insert another before the i element: 'Even' at 0 becomes
 * 'Oneven' at 1. Such steps need the patched removeChild and insertBefore once the translator has
 * moved the texts.
 */
const Counter = () => {
  const [count, setCount] = useState(0);
  return (
    <button type="button" onClick={() => setCount(count + 1)}>
      {count % 2 === 0 && 'Even'}
      {count % 2 === 1 && 'Oneven'}
      <i>getal {count}</i>
    </button>
  );
};

test('pages are translated, stay usable, and come back when the user chooses a language of the app', async () => {
  servePortal({ googleTranslate: '1' });
  configure('nl', 'en', 'de');
  // The query gives the test something that the translator's hash must leave in place.
  historyRef.current.push('/content/73?tab=2');
  const store = createPortalStore();
  const { container, getByRole } = await render(
    <PortalTestApp store={store}>
      <SelectLanguageAppBarButton />
      <LanguageSwitchFn />
      <Counter />
    </PortalTestApp>,
  );
  // Looks afresh at each call, as the select is rendered only after the site settings have enabled
  // translation.
  const select = () => container.querySelector('vox-select') as (HTMLElement & { value: string }) | null;
  await expect.poll(select).not.toBeNull();
  expect(select()?.querySelectorAll('option[value]:not([value=""])')).toHaveLength(246);
  await expect.element(getByRole('combobox', { name: 'Selecteer taal' })).toBeVisible();

  // The value is set before the event, because the handler reads it from the event's target.
  const choose = (code: string) => {
    select()!.value = code;
    select()!.dispatchEvent(new CustomEvent('voxChange'));
  };
  // Intl.Locale expands fa-AF to the script Arab, hence rtl; tr expands to Latn, hence ltr.
  choose('fa-AF');
  await expect.poll(() => document.documentElement.dir).toBe('rtl');
  choose('tr');
  await expect.poll(() => document.documentElement.dir).toBe('ltr');
  const text = () => container.querySelector('button:has(i)')?.textContent;
  await expect.poll(text).toContain('[tr] Even');
  await expect.poll(getStored).toBe('tr');
  expect(historyRef.current.location).toMatchObject({ search: '?tab=2', hash: '#googtrans(nl|tr)' });
  expect(container.querySelector('input:checked')).toBeNull();
  expect(container.querySelector('vox-button')?.textContent).toContain('Türkçe');

  container.querySelector<HTMLElement>('button:has(i)')!.click();
  // Three text nodes carry a mark each: 'Oneven', 'getal ' and the number. React writes the new
  // number into its old node, which then returns to the page and is translated again.
  await expect.poll(text).toBe('[tr] Oneven[tr] getal [tr] 1');

  container.querySelector<HTMLElement>('input[value=en]')!.click();
  await expect.poll(() => store.getState().language.language).toBe('en');
  await expect.poll(() => container.textContent).not.toContain('[tr]');
  await expect.poll(getStored).toBeNull();
  expect(historyRef.current.location.hash).toBe('');
  // Without a code, instructTranslator writes the cookie with max-age=0, which deletes it.
  expect(document.cookie).not.toContain('googtrans');
});
