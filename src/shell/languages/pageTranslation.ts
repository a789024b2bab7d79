import { untilLoaded } from 'vox-design-system';
import { getConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { setGoogleTranslateLanguage } from '@/app/store/sections/language';
import type { AppThunk } from '@/app/store/store';
import { tolerateMovedNodes } from './movedNodes';

export const GOOGLE_TRANSLATE_STORAGE_KEY = 'google-translate';

/** Its parts have no fixed names; one of them can give the page its own texts back. */
type Translator = Record<string, { restore?: () => void } | undefined>;
type TranslatorConstructor = new (options: { pageLanguage: string }, containerId: string) => Translator;

declare global {
  interface Window {
    google?: { translate?: { TranslateElement?: TranslatorConstructor } };
    googleTranslator?: Translator;
  }
}

/** In ms, before and between the looks for the translator. */
const DELAY = 100;
/** How often it is looked for once its script is there. */
const PATIENCE = 100;
/** After how many losses the script is given up: a browser may block it. */
const MAXIMUM_LOSSES = 5;

let script: 'coming' | 'there' | undefined;
let creation: ReturnType<typeof setTimeout> | undefined;
let isRestored = false;

const addScript = () =>
  new Promise((resolve, reject) => {
    for (const old of document.querySelectorAll('script[src*="translate"]')) old.remove();
    const added = document.createElement('script');
    added.src = getConfig().pageTranslationScript;
    added.onload = resolve;
    added.onerror = reject;
    document.head.append(added);
  });

const loadScript = async (containerId: string) => {
  // A translator that has drawn its control elsewhere only starts afresh with a fresh script.
  if (script === 'coming' || (script && !containerId)) return;
  script = 'coming';
  let losses = 0;
  const noteLoss = (error: unknown) => {
    // Without a network it is still to come.
    if (navigator.onLine && ++losses === MAXIMUM_LOSSES) throw error;
  };
  script = await untilLoaded(addScript, noteLoss).then(
    () => 'there',
    () => undefined,
  );
};

const restorePage = () =>
  Object.values(window.googleTranslator ?? {})
    .find((part) => typeof part?.restore === 'function')
    ?.restore?.();

const replaceAddress = (search: string, hash: string) => {
  const { location, replace } = historyRef.current;
  replace({ pathname: location.pathname, search, hash }, location.state);
};

/**
 * The translator reads from the address what it is to do, or else from its cookie. Pages change their address, and
 * both may still tell of an earlier choice.
 */
const instructTranslator = (): AppThunk => (_, getState) => {
  const { language, googleTranslateLanguage: code } = getState().language;
  // biome-ignore lint/suspicious/noDocumentCookie: the translator's own, which it reads at once
  document.cookie = `googtrans=${code ? `/${language}/${code}` : '; max-age=0'}; path=/`;
  const { search, hash } = historyRef.current.location;
  const wanted = code ? `#googtrans(${language}|${code})` : '';
  if (hash !== wanted && (code || hash.startsWith('#googtrans('))) replaceAddress(search, wanted);
};

const scriptsFromTheRight = ['Arab', 'Hebr', 'Nkoo', 'Thaa'];

/** The translator changes the texts, not the side from which the page reads. */
const setDirection = (code: string) => {
  const { script = '' } = new Intl.Locale(code).maximize();
  document.documentElement.dir = scriptsFromTheRight.includes(script) ? 'rtl' : 'ltr';
};

const createTranslator =
  (containerId: string): AppThunk =>
  (dispatch, getState) => {
    const create = (attempts: number) => {
      const TranslateElement = window.google?.translate?.TranslateElement;
      if (TranslateElement) {
        // Two translators at work would each keep texts that the other one needs back.
        restorePage();
        dispatch(instructTranslator());
        const { language: pageLanguage, googleTranslateLanguage: code } = getState().language;
        if (code) setDirection(code);
        window.googleTranslator = new TranslateElement({ pageLanguage }, containerId);
      } else if (attempts > 0) {
        creation = setTimeout(create, DELAY, script === 'coming' ? PATIENCE : attempts - 1);
      }
    };
    clearTimeout(creation);
    creation = setTimeout(create, DELAY, PATIENCE);
  };

export const loadTranslator =
  (containerId: string): AppThunk =>
  (dispatch) => {
    void loadScript(containerId);
    dispatch(createTranslator(containerId));
  };

export const cancelPageTranslation =
  (containerId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A phone that can't store the choice follows it all the same.
    await SecureStorageService.remove(GOOGLE_TRANSLATE_STORAGE_KEY).catch(console.error);
    replaceAddress('', '');
    dispatch(setGoogleTranslateLanguage(undefined));
    dispatch(instructTranslator());
    document.documentElement.removeAttribute('dir');
    dispatch(loadTranslator(containerId));
    restorePage();
  };

/** Uses the control that the translator has drawn, if there is one. */
const chooseInControl = (containerId: string, code: string) => {
  const control = containerId && document.getElementById(containerId)?.querySelector('select');
  if (!control) return;
  control.value = code;
  control.dispatchEvent(new Event('change', { bubbles: true }));
};

export const startPageTranslation =
  (code: string, containerId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { language, googleTranslateLanguage } = getState().language;
    if (!code || code === language || code === googleTranslateLanguage) {
      dispatch(createTranslator(containerId));
      return;
    }
    await SecureStorageService.set(GOOGLE_TRANSLATE_STORAGE_KEY, code).catch(console.error);
    tolerateMovedNodes();
    dispatch(setGoogleTranslateLanguage(code));
    dispatch(instructTranslator());
    dispatch(loadTranslator(containerId));
    restorePage();
    chooseInControl(containerId, code);
  };

/** Translates the pages again into the language that was chosen in an earlier run of the app. */
export const restorePageTranslation =
  (containerId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (isRestored) return;
    isRestored = true;
    const code = await SecureStorageService.tryGet<string>(GOOGLE_TRANSLATE_STORAGE_KEY);
    if (code) await dispatch(startPageTranslation(code, containerId));
  };
