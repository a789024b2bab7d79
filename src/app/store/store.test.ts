/*
 * Tests the sections through a real store, along with the saved state beneath some of them. Local
 * storage, the document and the shell are faked before each test, and a fresh store is configured
 * after that. Most tests dispatch an action and look at the section it should change; those of the
 * saved state plant a text under the key 'state' and read it back.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { fixSavedCompatibility, savedOver, saveState } from '@/app/storage/savedState';
import { clearStore } from './rootReducer';
import { footerMenuOpen } from './sections/footerMenu';
import { changeLanguage } from './sections/language';
import { setPushNotificationMessage, setPushNotificationToken } from './sections/pushNotifications';
import { ratingIncrementActionCount, ratingRestoreState } from './sections/rating';
import { setChecked } from './sections/session';
import { ToastType, toastHideMessage, toastSetMessage } from './sections/toast';
import { type AppStore, configureAppStore } from './store';

let store: AppStore;
/**
 * Raw texts by stored name. No prefix is set here, so the saved state stands under plain 'state'.
 */
let saved: Record<string, string>;

beforeEach(() => {
  saved = {};
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => saved[key] ?? null,
    setItem: (key: string, text: string) => {
      saved[key] = text;
    },
  });
  // `changeLanguage` writes the language to this element.
  vi.stubGlobal('document', { documentElement: { lang: '' } });
  simulateShell({ platform: 'web', plugins: { SecureStoragePlugin: simulatedSecureStore().plugin } });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  store = configureAppStore();
});

afterEach(() => {
  vi.unstubAllGlobals();
  simulateShell();
});

it('keeps what is not of the user when it is cleared', () => {
  // Each section gets a value other than its initial one first, where the test has an action for
  // it; otherwise a reset could go unseen.
  store.dispatch(toastSetMessage({ message: 'Uitgelogd', type: ToastType.SUCCESS }));
  store.dispatch(footerMenuOpen());
  store.dispatch(setChecked(true));
  store.dispatch(setPushNotificationToken('device'));
  const before = store.getState();
  store.dispatch(clearStore());
  const after = store.getState();
  for (const section of ['session', 'content', 'footerMenu', 'language', 'toast'] as const) {
    // `toBe` asks for the same object, so a section rebuilt with equal values would fail.
    expect(after[section]).toBe(before[section]);
  }
  // The counterpart: the push token is not registered to stay, and goes.
  expect(after.pushnotifications.token).toBeUndefined();
});

describe('the saved state', () => {
  it('keeps the fields that are not written', () => {
    saveState({ reactions: { earlierSearches: ['tuin'] } });
    saveState({ offers: { activeSorting: {}, offersView: 'map' } });
    // Replaces `offers` as a whole, since the fields are merged at the top level only. That is why
    // 'map' is gone below, while `reactions` remains.
    saveState({ offers: { activeSorting: { object: { label: 'Huur' } } } });
    expect(fixSavedCompatibility()).toEqual({
      reactions: { earlierSearches: ['tuin'] },
      offers: { activeSorting: { object: { label: 'Huur' } } },
    });
  });

  // Each row gives the raw text and the state expected from it. '{' fails to parse, and '"a"'
  // parses to a text, which is no record. In the older form `activeSorting` has a label of its
  // own; it is moved under `object` and `offersView` stays beside it.
  it.each([
    ['nothing', undefined, undefined],
    ['an unreadable text', '{', undefined],
    ['a text that is no record', '"a"', undefined],
    ['no offers', '{"reactions":{}}', { reactions: {} }],
    [
      'the one sorting of older versions',
      '{"offers":{"activeSorting":{"label":"Huur"},"offersView":"list"}}',
      { offers: { activeSorting: { object: { label: 'Huur' } }, offersView: 'list' } },
    ],
  ])('is read from %s', (_, text, state) => {
    // The first row leaves the storage empty.
    if (text) saved.state = text;
    expect(fixSavedCompatibility()).toEqual(state);
  });

  it('is laid over the initial state of its section, as far as it is sound', () => {
    // The initial values set the kind that is accepted: {} wants a record, [] a list of texts, and
    // null takes anything.
    const offers = { activeSorting: {}, offersView: null };
    const reactions = { earlierSearches: [], actueelSorting: null };
    // A list where a record belongs and a list of objects where texts belong are both dropped.
    // 'map' and the sorting by 'datum' pass, because their initial values are null.
    saved.state = JSON.stringify({
      offers: { activeSorting: ['Huur'], offersView: 'map' },
      reactions: { earlierSearches: [{ a: 1 }], actueelSorting: { property: 'datum' } },
    });
    // The damaged sorting falls back to {} without taking `offersView` along.
    expect(savedOver('offers', offers)()).toEqual({ ...offers, offersView: 'map' });
    expect(savedOver('reactions', reactions)()).toEqual({
      earlierSearches: [],
      actueelSorting: { property: 'datum' },
    });
    // Here the section itself is a text and has no fields to lay over, so the initial state comes
    // out unchanged.
    saved.state = '{"offers":"map"}';
    expect(savedOver('offers', offers)()).toEqual(offers);
  });
});

it('shows a toast for three seconds unless told otherwise', () => {
  store.dispatch(toastSetMessage({ message: 'a', type: ToastType.INFO }));
  expect(store.getState().toast).toMatchObject({ duration: 3000, includeClose: false, alert: true });
  store.dispatch(toastHideMessage());
  // `toEqual` compares the whole state, so the message, type and date of the toast must be gone.
  expect(store.getState().toast).toEqual({ duration: 0, includeClose: false, alert: false });
});

it('leads a push message without a path to the contact page', async () => {
  // The empty `data` has no path, which brings in the default.
  await store.dispatch(setPushNotificationMessage({ title: 'Nieuw', data: {} }));
  expect(store.getState().dialog).toMatchObject({ title: 'Nieuw', path: '/contact' });
});

it('counts actions on after a restart', async () => {
  store.dispatch(ratingIncrementActionCount());
  store.dispatch(ratingIncrementActionCount());
  const restarted = configureAppStore();
  const restore = async () => {
    await restarted.dispatch(ratingRestoreState());
    return restarted.getState().rating;
  };
  await expect.poll(restore).toEqual({ actionCount: 2, lastCheck: 0 });
});

describe('another language', () => {
  it('is known by its bare code, and counts without the chat', async () => {
    // The fake leaves its own language at 'nl', so 'de-formal' counts as a choice.
    const i18nService = { language: 'nl', changeLanguage: vi.fn() };
    // Keeps the expected report out of the test output and counts it.
    const report = vi.spyOn(console, 'error').mockReturnValue();
    vi.spyOn(SunshineConversationsService, 'setLanguage').mockRejectedValue(new Error('No chat'));
    await store.dispatch(changeLanguage({ newLanguage: 'de-formal', i18nService }));
    expect(i18nService.changeLanguage).toHaveBeenCalledWith('de');
    expect(store.getState().language).toMatchObject({ language: 'de', status: 'fulfilled' });
    expect(document.documentElement.lang).toBe('de');
    // The one report is that of the chat; the switch itself is fulfilled.
    expect(report).toHaveBeenCalledOnce();
  });

  it('does not count when its texts do not come', async () => {
    const i18nService = { language: 'nl', changeLanguage: vi.fn().mockRejectedValue(new Error('offline')) };
    // Does not throw: a thunk made by createAsyncThunk resolves with its rejected action, so the
    // failure shows in the status alone.
    await store.dispatch(changeLanguage({ newLanguage: 'de', i18nService }));
    expect(store.getState().language).toMatchObject({ language: 'nl', status: 'rejected' });
  });
});
