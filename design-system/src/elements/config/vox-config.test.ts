/*
 * Checks how vox-config changes the language and texts of the one localeService behind it, and
 * when it announces that. The service outlives the elements that a test mounts, so what one test
 * sets would reach the next without the reset after each.
 */
import { afterEach, expect, test } from 'vitest';
import { listen, mount, settled } from '../../../test/mount';

const createConfig = () => mount<HTMLVoxConfigElement>('<vox-config></vox-config>');
const text = async (config: HTMLVoxConfigElement, key: string, parameters?: Record<string, unknown>) =>
  (await config.getInstance()).t(key, parameters);

afterEach(async () => {
  const config = await createConfig();
  await config.resetTranslationOverrides();
  // Assigned after loading, so the watcher passes it on if a test left another language behind.
  config.locale = 'en';
  await settled();
});

test('texts of the page win over both tables until they are reset', async () => {
  const config = await createConfig();
  const changes = listen<string>('voxLocaleChange');
  await config.setTranslationOverrides({ validation: { valueMissing: 'Vul dit in' } });
  // Ends on 'en', which the English texts expected below depend on.
  for (const locale of ['nl', 'en']) {
    config.locale = locale;
    expect(await text(config, 'validation.valueMissing')).toBe('Vul dit in');
  }
  expect(await text(config, 'validation.tooShort')).toBe('This text is too short');
  await config.resetTranslationOverrides();
  expect(await text(config, 'validation.valueMissing')).toBe('This field cannot be empty');
  // Setting the overrides announces the current 'en', the loop adds 'nl' and 'en', and the reset
  // announces 'en' once more although the language stayed the same.
  expect(changes).toEqual(['en', 'nl', 'en', 'en']);
});

test('overrides set before the element has loaded are not lost', async () => {
  const config = document.body.appendChild(document.createElement('vox-config'));
  // Called right after the element is appended; Stencil holds the call back until the component
  // instance exists.
  await config.setTranslationOverrides({ common: { apply: 'Doen' } });
  expect(await text(config, 'common.apply')).toBe('Doen');
});

test('a locale equal to the current one is no change', async () => {
  const changes = listen('voxLocaleChange');
  await mount('<vox-config locale="en"></vox-config>');
  expect(changes).toEqual([]);
  await mount('<vox-config locale="nl-NL"></vox-config>');
  // The locale is announced as it was given, with its region.
  expect(changes).toEqual(['nl-NL']);
});

test('fills in what is given and leaves other placeholders for later', async () => {
  const config = await createConfig();
  expect(await text(config, 'voxPagination.ariaPagePrefix', { pageIndex: 3 })).toBe('Page 3');
  expect(await text(config, 'voxUpload.validation.fileSizeExceeded')).toContain('{{filesize}} MB');
});
