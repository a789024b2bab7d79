/*
 * Builds the frame in which the whole app is drawn and starts what the app needs. On mount it sets
 * the language, loads the portal's content and fetches the user's token, each through the store.
 * The store's flags then decide what shows: error dialogs, the backdrop or the screens, which wait
 * until the content is initialized and the session is checked. Beside that, hooks log clicks on
 * links and hand translated texts to the design system.
 */
import '@/shell/routing/pageFramework';
import { IonApp } from '@ionic/react';
import type { i18n } from 'i18next';
import { type ReactNode, Suspense, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxConfig } from 'vox-design-system/react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { initializeContent } from '@/app/content/contentSlice';
import { useIsShowingKeyboard, useScrollToActiveElement } from '@/app/hooks/keyboard';
import { userFetchToken } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { changeLanguage } from '@/app/store/sections/language';
import { useAppTheme } from '@/app/theme/themeContext';
import { Backdrop } from '@/shell/frame/Backdrop';
import { loadElementTexts } from '@/translations/elementTexts';
import type { KeyTable } from '@/translations/staticResources';
import { AnalyticsPreferenceDrawer } from '../consent/AnalyticsPreferenceDrawer';
import { useScrollFromAnywhere } from '../scroll/useScrollFromAnywhere';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorModal } from './ErrorModal';
import { ToastProvider } from './ToastProvider';
import { useColorSchemePreference } from './useColorSchemePreference';
import { useHideSplashScreen } from './useHideSplashScreen';
import './Content.css';

/** Starts everything that the app shows, each time that it has nothing to show yet. */
const useStart = (getI18n: () => i18n | undefined) => {
  const dispatch = useAppDispatch();
  const hasContent = useAppSelector(({ content }) => content.initialized);
  const hasError = useAppSelector(({ error }) => error.hasError);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the app starts
  useEffect(() => {
    const i18nService = getI18n();
    // Passes the language that i18next already has, so that the store takes it over. Without an
    // instance the store's language is left alone.
    if (i18nService) dispatch(changeLanguage({ newLanguage: i18nService.language, i18nService }));
  }, []);

  // After a failure, when the user tries again.
  useEffect(() => {
    // Also loads the content the first time. While an error is set nothing is dispatched; clearing
    // it changes a dependency, which runs this again.
    if (!hasContent && !hasError) dispatch(initializeContent());
  }, [dispatch, hasContent, hasError]);

  useEffect(() => {
    dispatch(userFetchToken());
  }, [dispatch]);
};

/** Which outside links and telephone numbers are used. */
const useLinkAnalytics = () => {
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // Kept in a variable because the ref may already be empty when the cleanup runs, and the
    // listener must leave the same element.
    const element = frame.current;
    const onClick = ({ target }: MouseEvent) => {
      const { href } = target as { href?: unknown };
      // The target can be any element: many have no href, and that of an SVG link is an object.
      if (typeof href !== 'string') return;
      if (href.includes('http')) FirebaseAnalyticsService.logEvent('Externallink', { href });
      if (href.includes('tel:')) {
        // Logs the bare number: "tel:112" becomes "112".
        FirebaseAnalyticsService.logEvent('PhoneNumberClicked', { phoneNumber: href.replace('tel:', '') });
      }
    };
    element?.addEventListener('click', onClick);
    return () => element?.removeEventListener('click', onClick);
  }, []);
  return frame;
};

/** The design system's elements speak the user's language, and say what is wrong with a field in the app's words. */
const useElementTexts = () => {
  const { t, i18n } = useTranslation();
  const { language } = i18n;
  const config = useRef<HTMLVoxConfigElement>(null);
  useEffect(() => {
    // Texts load asynchronously, so those of an earlier language could arrive after the newer
    // ones. The cleanup clears this flag, and the late answer is then dropped.
    let isCurrent = true;
    const validation = { typeMismatch: t('validation.typeMismatch'), valueMissing: t('validation.required') };
    // Until the custom element is defined it has no setTranslationOverrides method, so the texts
    // wait for both.
    Promise.all([loadElementTexts(language), customElements.whenDefined('vox-config')])
      .then(([texts]) => {
        if (!isCurrent) return;
        const rest = texts.validation as KeyTable | undefined;
        // The validation texts are merged separately, because a plain spread would replace the
        // whole group. The app's two messages come last and win; the other loaded ones stay.
        config.current?.setTranslationOverrides({ ...texts, validation: { ...rest, ...validation } });
      })
      .catch((error) => console.error('The elements keep their own texts', error));
    return () => {
      isCurrent = false;
    };
  }, [t, language]);
  return config;
};

interface ContentProps {
  children?: ReactNode;
  /** Shown at once, also while the app starts. */
  outerChildren?: ReactNode;
  getI18n: () => i18n | undefined;
}

/** The frame around every screen. The screens themselves wait for the portal's content and the session. */
export const Content = ({ children, outerChildren, getI18n }: ContentProps) => {
  useHideSplashScreen();
  useScrollToActiveElement();
  useColorSchemePreference();
  useScrollFromAnywhere();
  useStart(getI18n);
  const frame = useLinkAnalytics();
  const config = useElementTexts();
  const isShowingKeyboard = useIsShowingKeyboard();
  const { palette } = useAppTheme();
  const { initialized, isEnvironmentAvailable, isServiceAvailable } = useAppSelector(
    ({ content }) => content,
  );
  // Checked means that the session's state is known, which does not by itself mean that the user
  // is logged in.
  const isChecked = useAppSelector(({ session }) => session.checked);
  const isBusy = useAppSelector(({ backdrop }) => backdrop.open);
  // The first time there is a splash screen.
  const isStartingAgain = !initialized && !(isEnvironmentAvailable && isServiceAvailable);

  // Both error dialogs stand outside the error boundary, so an error thrown by a screen does not
  // take them away. The outer children and the backdrop are inside it but do not wait for content
  // or session.
  return (
    <ToastProvider>
      <VoxConfig ref={config}>
        <IonApp
          className={`vox-body app-frame ${palette.usePageBackground ? 'app-frame--page-background' : ''}`}
          style={{
            background: palette.appBackground,
            '--app-frame-background': palette.appBackground,
            '--app-frame-contrast': palette.appBackgroundContrast,
          }}
        >
          <div
            ref={frame}
            className={`app-frame__window ${isShowingKeyboard ? 'app-frame__window--keyboard' : ''}`}
          >
            {!isEnvironmentAvailable && <ErrorModal errorType="environment" />}
            {!isServiceAvailable && <ErrorModal errorType="service" />}
            <ErrorBoundary>
              {outerChildren}
              <Backdrop showBackdrop={isBusy || isStartingAgain} />
              {initialized && isChecked && <Suspense fallback="loading">{children}</Suspense>}
              <AnalyticsPreferenceDrawer />
            </ErrorBoundary>
          </div>
        </IonApp>
        <div className="app-frame__bottom" />
      </VoxConfig>
    </ToastProvider>
  );
};
