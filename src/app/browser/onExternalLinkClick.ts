import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { LoggingService } from '@/app/logging/loggingService';
import { isScriptAddress } from '@/app/markup/scriptAddress';
import { BackButtonPriority, takeBackButton } from '@/app/navigation/hardwareBackButton';
import { historyRef } from '@/app/navigation/historyRef';
import { getPlatform, isNative } from '@/app/platform/shell';
import { SessionService } from '@/app/session/sessionService';
import { closeBackdrop, showBackdrop } from '@/app/store/sections/backdrop';
import type { AppDispatch } from '@/app/store/store';
import { InAppBrowserService } from './inAppBrowserService';
import { LinkService } from './linkService';
import type { InAppBrowserMessageHandler } from './messageHandlers';
import { scrollToPart } from './scrollToPart';
import { tellLinkFailure } from './tellLinkFailure';

export interface ExternalLink {
  url: string;
  /** Whether the user should arrive logged in. */
  login?: boolean;
  /** Where the click came from, for analytics. */
  from?: string;
  showInAppBrowser?: boolean;
  /** Whether the in-app browser arrives logged in. */
  useMagicLink?: boolean;
  skipBeforeLoadCallback?: boolean;
  event?: { preventDefault(): void; target?: unknown };
  inAppBrowserOnExit?: () => void;
}

interface ExternalLinkContext {
  /** Gives a link that opens the address with the user logged in. */
  requestLoginLink: (url: string) => { unwrap(): Promise<string | undefined> };
  theme: { palette: { primary: { main: string; contrastText: string } } };
  dispatch: AppDispatch;
  language: string;
  googleTranslateLanguage?: string | null;
  inAppBrowserMessageEventListeners?: readonly InAppBrowserMessageHandler[];
}

/** Links that start a call, a message or a mail: they have no page to show. */
const isContactLink = (url: string) => /^(mailto|tel|sms):/i.test(url);

/** Leaves the app for the link; in a browser the app stays open beside it. */
export const redirect = (link: string) => {
  const address = LinkService.forceExternal(link);
  // The portal's editors write the addresses: a script must not run with the app's rights.
  if (!address || isScriptAddress(address)) return;
  if (isNative() || isContactLink(address)) window.location.href = address;
  else window.open(address, '_blank', 'noopener');
};

/** A window for a link that is still to come. Browsers block those that open later than the click. */
const openWaitingWindow = () => {
  const opened = window.open('', '_blank');
  if (opened) opened.opener = null;
  return {
    show(link: string) {
      if (opened) opened.location.href = LinkService.forceExternal(link);
      else redirect(link);
    },
    close: () => opened?.close(),
  };
};

/** iPhones before iOS 17 open no address with a bare "|". `URL.canParse` came to them with iOS 17. */
const bar = () => (getPlatform() === 'ios' && !('canParse' in URL) ? '%7C' : '|');

const addPageTranslation = (url: string, language: string, translateTo?: string | null) =>
  translateTo && LinkService.isToPublicUrl(LinkService.forceExternal(url))
    ? `${url}#googtrans(${language}${bar()}${translateTo})`
    : url;

/** For each link that is still to come, what ends the wait for it. */
const waits = new Set<() => void>();

/** A locked app opens nothing: what was on its way is forgotten. */
export const giveUpLinks = () => {
  for (const giveUp of waits) giveUp();
};

export const onExternalLinkClick = async ({
  url,
  login = false,
  from,
  showInAppBrowser = false,
  useMagicLink = true,
  skipBeforeLoadCallback = false,
  event,
  inAppBrowserOnExit,
  requestLoginLink,
  theme,
  dispatch,
  language,
  googleTranslateLanguage,
  inAppBrowserMessageEventListeners = [],
}: ExternalLink & ExternalLinkContext) => {
  event?.preventDefault();
  FirebaseAnalyticsService.logEvent('Externallink', { url, from, magicLink: login });
  if (url.startsWith('#')) return scrollToPart(url, event?.target);
  if (isContactLink(url)) return redirect(url);

  const target = addPageTranslation(url, language, googleTranslateLanguage);
  const needsLogin = showInAppBrowser ? useMagicLink : login;
  const native = isNative();
  if (!needsLogin && !(native && showInAppBrowser)) return redirect(target);
  // The request would be repeated for seconds, behind a spinner or an empty window.
  if (needsLogin && !navigator.onLine) return tellLinkFailure(dispatch);

  const waiting = native ? undefined : openWaitingWindow();
  if (native) dispatch(showBackdrop());
  let isGivenUp = false;
  const giveUp = () => {
    isGivenUp = true;
    releaseBackButton();
    waiting?.close();
    dispatch(closeBackdrop());
  };
  const releaseBackButton = takeBackButton(BackButtonPriority.BUSY, giveUp);
  waits.add(giveUp);
  /** Nobody arrives logged in from a locked app. Public pages don't lead to the access code by themselves. */
  const isStopped = async () => {
    if (needsLogin && !isGivenUp && (await SessionService.isLocked())) {
      giveUp();
      const { location, replace } = historyRef.current;
      if (location.pathname !== '/activate') replace('/activate');
    }
    return isGivenUp;
  };
  try {
    if (await isStopped()) return;
    const link = needsLogin ? await requestLoginLink(target).unwrap() : target;
    if (await isStopped()) return;
    if (!link) throw new Error('There is no login link without a login');
    if (waiting) {
      waiting.show(link);
    } else if (showInAppBrowser) {
      const { main, contrastText } = theme.palette.primary;
      InAppBrowserService.openInAppBrowser({
        dispatch,
        url: LinkService.forceExternal(link),
        toolbarColor: main,
        closeButtonColor: contrastText,
        showImmediately: !needsLogin,
        skipBeforeLoadCallback,
        messageEventListener: inAppBrowserMessageEventListeners,
        onExit: inAppBrowserOnExit,
      });
    } else {
      redirect(link);
      dispatch(closeBackdrop());
    }
  } catch (error) {
    LoggingService.error('The link could not be opened', LoggingService.formatError(error));
    if (isGivenUp) return;
    giveUp();
    tellLinkFailure(dispatch);
  } finally {
    waits.delete(giveUp);
    releaseBackButton();
  }
};
