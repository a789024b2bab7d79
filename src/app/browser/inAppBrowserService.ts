import { setupListeners } from '@reduxjs/toolkit/query';
import i18next from 'i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { BackButtonPriority, takeBackButton } from '@/app/navigation/hardwareBackButton';
import { type InAppBrowserWindow, inAppBrowser } from '@/app/platform/inAppBrowser';
import { getPlatform } from '@/app/platform/shell';
import { SessionService } from '@/app/session/sessionService';
import { storedText } from '@/app/storage/storedText';
import { closeBackdrop } from '@/app/store/sections/backdrop';
import type { AppDispatch } from '@/app/store/store';
import { InAppBrowserOptions } from './inAppBrowserOptions';
import { LinkService } from './linkService';
import type { InAppBrowserMessageHandler } from './messageHandlers';
import { tellLinkFailure } from './tellLinkFailure';

export interface InAppBrowserRequest {
  dispatch: AppDispatch;
  url: string;
  closeButtonColor: string;
  toolbarColor: string;
  /** Called after the window was closed. */
  onExit?: () => void;
  /** Shows the first page that has loaded, also when it is the one that was asked for. */
  showImmediately?: boolean;
  clearCache?: boolean;
  /** Lets the window load pages outside the portal too. */
  skipBeforeLoadCallback?: boolean;
  messageEventListener?: readonly InAppBrowserMessageHandler[];
}

/** iOS reports a page that another one replaced while it was loading. */
const REPLACED_WHILE_LOADING = -999;

/** In ms, for a login link to forward. The portal may answer it itself, with an error for instance. */
const FORWARDING_TIME = 4000;

/** In ms, for a first page that neither comes nor fails. */
const PATIENCE = 30_000;

/**
 * Says that the cookies which all windows share are of the present user. A logout takes it away with the rest, but
 * can't reach the cookies: the next window does.
 */
const OwnCookies = storedText('ownCookies');

/** The one in-app browser window that is open. */
export const browserRef: { current?: InAppBrowserWindow } = {};

/** Whether it lies over the app: not before its first page, nor while a document is read. */
let isVisible = false;

/** The app is covered until the window shows its first page. */
let stopWaiting = () => {};

const describeWindow = (request: InAppBrowserRequest) => {
  const options = new InAppBrowserOptions()
    .useHidden()
    .hideNavigationButtons()
    .setCloseButtonColor(request.closeButtonColor)
    .setToolbarColor(request.toolbarColor);
  if (!request.skipBeforeLoadCallback) {
    // biome-ignore lint/correctness/useHookAtTopLevel: an option, not a hook
    options.useBeforeLoadGetOnly();
  }
  if (getPlatform() === 'ios') {
    options
      .ignoreLocation()
      .setCloseButtonCaption(i18next.t('general.done'))
      .setToolBarPositionToTop()
      .useLeftToRight();
  } else {
    // biome-ignore lint/correctness/useHookAtTopLevel: an option, not a hook
    options.useLocation().hideZoomControls().useHardwareback().hideUrlBar().showStatusbar();
  }
  if (request.clearCache || !OwnCookies.load()) options.clearCache();
  return options.toString();
};

/** Queries that refresh when the user comes back to the app do so after the in-app browser too. */
const reportFocus = (dispatch: AppDispatch) =>
  setupListeners(dispatch, (_, { onFocus }) => {
    dispatch(onFocus());
    return () => {};
  });

const isCloseMessage = (data: unknown) =>
  typeof data === 'object' && data !== null && 'message' in data && data.message === 'closeInAppBrowser';

const closeInAppBrowser = (dispatch: AppDispatch, source: string) => {
  const window = browserRef.current;
  if (!window) return;
  browserRef.current = undefined;
  stopWaiting();
  // An iPhone can't close a hidden window: it would close the next one, as soon as that is hidden.
  if (isVisible || getPlatform() !== 'ios') window.close();
  isVisible = false;
  reportFocus(dispatch);
  dispatch(closeBackdrop());
  FirebaseAnalyticsService.logEvent('closeInAppBrowser', { source });
};

/** Opens hidden: a login link forwards to the page that the user asked for, and only that one is shown. */
const openInAppBrowser = (request: InAppBrowserRequest): InAppBrowserWindow => {
  const { dispatch, url, onExit, showImmediately = false, messageEventListener = [] } = request;
  stopWaiting();
  // The phone has one frame for all windows: closing an earlier one would take this one away.
  const window = inAppBrowser.open(url, describeWindow(request));
  OwnCookies.save('yes');
  browserRef.current = window;

  let isShown = false;
  let loadedUrl: string | undefined;
  const close = (source: string) => {
    if (browserRef.current === window) closeInAppBrowser(dispatch, source);
  };

  const fail = () => {
    close('loadError');
    tellLinkFailure(dispatch);
  };
  /** The app may have locked while the page was on its way, or hidden. What is shown immediately needs no login. */
  const reveal = async () => {
    if (!showImmediately && (await SessionService.isLocked())) close('IdleSession');
    else if (browserRef.current === window) {
      isVisible = true;
      window.show();
    }
  };
  const hide = () => {
    isVisible = false;
    window.hide();
  };
  const show = () => {
    isShown = true;
    stopWaiting();
    dispatch(closeBackdrop());
    FirebaseAnalyticsService.logEvent('showInAppBrowser');
    reveal();
  };

  const timers = [setTimeout(fail, PATIENCE)];
  const releaseBackButton = takeBackButton(BackButtonPriority.BUSY, () => close('backButton'));
  stopWaiting = () => {
    for (const timer of timers) clearTimeout(timer);
    releaseBackButton();
  };

  // Who is busy in the window touches nothing of the app itself: it would lock over a half-filled form.
  for (const event of ['beforeload', 'loadstop', 'message'] as const) {
    window.addEventListener(event, () => {
      SessionService.extendSession().catch(console.error);
    });
  }

  window.addEventListener('exit', () => {
    close('exitEvent');
    onExit?.();
  });

  window.addEventListener('beforeload', (event, load) => {
    if (LinkService.isToPublicUrl(event.url)) {
      load(event.url);
      return;
    }
    inAppBrowser.openInSystemBrowser(event.url);
    if (!isShown) close('systemBrowser');
  });

  window.addEventListener('loaderror', ({ code }) => {
    if (!isShown && code !== REPLACED_WHILE_LOADING && browserRef.current === window) fail();
  });

  window.addEventListener('message', ({ data }) => {
    if (isCloseMessage(data)) close('postMessage');
  });

  console.log(`Registering ${messageEventListener.length} listeners`);
  for (const handle of messageEventListener) {
    window.addEventListener('message', ({ data }) => {
      // Other sites may post whatever they like; only the portal is listened to.
      if (!LinkService.isToPublicUrl(loadedUrl)) return;
      handle(data, hide, reveal);
    });
  }

  window.addEventListener('loadstop', (event) => {
    loadedUrl = event.url;
    if (isShown || browserRef.current !== window) return;
    if (event.url !== url || showImmediately) show();
    else timers.push(setTimeout(show, FORWARDING_TIME));
  });

  return window;
};

export const InAppBrowserService = { openInAppBrowser, closeInAppBrowser };
