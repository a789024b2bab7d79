/*
 * Starts a development page that shows content pages, menus and the footer for one fixed customer.
 * Configuration, translations, custom elements and the store are set up in turn at the top level,
 * before React renders. Content loading and the language change are dispatched without waiting, so
 * the first render may come before their results. Login does nothing here and the tokens are
 * empty.
 */
import { IonApp } from '@ionic/react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { defineCustomElements } from 'vox-design-system/react';
import 'vox-design-system/global.css';
import { getConfig, setEnvironmentConfig } from '@/app/config/config';
import { loadContent } from '@/app/content/contentSlice';
import { SlugRouteProvider } from '@/app/content/slugRoutes';
import { useMenuByIdQY } from '@/app/content/useMenu';
import { AuthenticationProvider } from '@/app/session/authenticationProvider';
import { SessionService } from '@/app/session/sessionService';
import { useAppSelector } from '@/app/store/hooks';
import { changeLanguage } from '@/app/store/sections/language';
import { configureAppStore } from '@/app/store/store';
import { AppThemeProvider } from '@/app/theme/themeContext';
import { useTheme } from '@/app/theme/useTheme';
import { CustomerRootProvider } from '@/kits/core/CustomerRootProvider';
import { loadEnvironment } from '@/root/customerFiles';
import { AnalyticsPreferenceDrawer } from '@/shell/consent/AnalyticsPreferenceDrawer';
import { AppVersionFn } from '@/shell/content/functionalities/AppVersionFn';
import { registerFunctionalities } from '@/shell/content/functionalities/functionalityRegistry';
import { DynamicListMenu } from '@/shell/content/menus/DynamicListMenu';
import { ContentPage } from '@/shell/content/pages/ContentPage';
import { DynamicContentPage } from '@/shell/content/pages/DynamicContentPage';
import { SubpageTabs } from '@/shell/content/pages/SubpageTabs';
import { FooterMenu } from '@/shell/kit/FooterMenu';
import { SelectLanguageAppBarButton } from '@/shell/languages/SelectLanguageAppBarButton';
import { Routing } from '@/shell/routing/Routing';
import { getI18n, setupI18n } from '@/translations/setupI18n';

// The fields after the spread override those of the loaded environment. The customer must be the
// one this build was made for: otherwise useTheme finds no theme and App stays blank.
setEnvironmentConfig({
  ...(await loadEnvironment('halvern', 'development')),
  appType: 'qy-app',
  customer: 'halvern',
  appId: 'x',
  appName: 'Halvern',
  environment: 'development',
  version: '1.0.0',
  googleConfig: {},
});
// Awaited because the language change below takes the i18n instance as present.
await setupI18n();
defineCustomElements();
const store = configureAppStore();
SessionService.init(store);
// Ties functionality names found in content to the components that draw them.
registerFunctionalities({
  menu: ({ content, functionality }) => (
    <DynamicListMenu id={content.id} options={functionality.options} useMenuById={useMenuByIdQY} />
  ),
  'app-version': () => <AppVersionFn version="1.0.0" />,
  'subpage-tabs': ({ content }) => <SubpageTabs id={content.id} />,
});
store.dispatch(loadContent('1.0.0'));
// Reads the language from the address the page was loaded with, which later routing doesn't
// change: "?l=de" leaves "l=de" after the split and gives "de". Without a query or an "l" it is
// "nl".
store.dispatch(
  changeLanguage({
    newLanguage:
      new URLSearchParams(performance.getEntriesByType('navigation')[0]!.name.split('?')[1]).get('l') ?? 'nl',
    i18nService: getI18n()!,
  }),
);
// Makes the store reachable from the browser console or a script that drives the page.
(window as never as { store: unknown }).store = store;
const nav = [
  { title: 'Meer', path: '/more-menu', icon: { type: 'vox', name: 'menu' }, showBadge: false },
  { title: 'Contact', path: '/app/contact', icon: { type: 'vox', name: 'phone' }, showBadge: false },
] as never[];
/**
 * The two fixed paths recur in the navigation items, the slug list and the footer routes, so a
 * changed path has to change in all four places.
 */
const routes = {
  '/more-menu': { render: () => <DynamicContentPage slug="meer" showPaper /> },
  '/app/contact': { render: () => <DynamicContentPage slug="contact" /> },
  '/content/:id': {
    // Needs the route's match for the id, unlike the two pages above with their fixed slugs.
    component: ({ match }: never) => (
      <ContentPage
        match={match}
        navItems={nav}
        appbarProps={{ contentRight: <SelectLanguageAppBarButton /> }}
      />
    ),
  },
} as never;
/**
 * Reads the language from the store, so it has to be rendered inside the Provider. Both hooks run
 * before the early return, which keeps their order the same once the theme arrives.
 */
const App = () => {
  const theme = useTheme();
  const language = useAppSelector((s) => s.language.language);
  if (!theme) return null;
  return (
    <AppThemeProvider value={theme}>
      <CustomerRootProvider
        config={{ contentBaseUrl: getConfig().endpoint }}
        auth={{ tokens: {} } as never}
        language={language}
        customer="halvern"
        viewport="app"
        skipSnackbarProvider
      >
        <AuthenticationProvider
          login={(() => {}) as never}
          requestLoginLink={(() => ({ unwrap: async () => 'https://x' })) as never}
        >
          <SlugRouteProvider list={{ meer: { path: '/more-menu' }, contact: { path: '/app/contact' } }}>
            <IonApp className="vox-body" style={{ background: theme.palette.appBackground }}>
              <Routing routes={routes} footerMenuRoutes={['/more-menu', '/app/contact']} />
              <FooterMenu navItems={nav} />
              <AnalyticsPreferenceDrawer />
            </IonApp>
          </SlugRouteProvider>
        </AuthenticationProvider>
      </CustomerRootProvider>
    </AppThemeProvider>
  );
};
createRoot(document.getElementById('root')!).render(
  <Provider store={store}>
    <App />
  </Provider>,
);
