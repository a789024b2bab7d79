/*
 * Starts the app's services when the theme is there, and shows nothing until the first start has
 * settled, whether it worked or failed. The start also tells whether a newer version exists; that
 * answer goes down to the wrapper, which picks between the error page, the new version page and
 * the content. The wrapper has to stand inside the store's provider, since it reads the fetch
 * error from the store.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { defineCustomElements } from 'vox-design-system/react';
import { authenticationServiceDecoratorQY } from '@/access/meekijken/authenticationServiceDecoratorQY';
import { getQyConfig } from '@/app/config/config';
import { SlugRouteProvider } from '@/app/content/slugRoutes';
import { LoggingService, LogLevel } from '@/app/logging/loggingService';
import { useAppSelector } from '@/app/store/hooks';
import type { AppStore } from '@/app/store/store';
import { AppThemeProvider } from '@/app/theme/themeContext';
import { useTheme } from '@/app/theme/useTheme';
import { FetchErrorPage } from '@/shell/frame/FetchErrorPage';
import { NewVersionPage } from '@/shell/frame/NewVersionPage';
import { StatusBar } from '@/shell/frame/StatusBar';
import { AppService } from './appService';
import { ContentWithProviders } from './ContentWithProviders';
import { SLUG_ROUTES } from './slugRoutes';

const reloadPage = () => window.location.reload();

export const AppWrapper = ({ newVersionAvailable = false }: { newVersionAvailable?: boolean }) => {
  const hasFatalError = useAppSelector((state) => state.fetchInterceptorError.error);
  // Checked first, so a fatal error also hides the notice of a new version.
  if (hasFatalError) return <FetchErrorPage retryFunction={reloadPage} />;
  if (newVersionAvailable) return <NewVersionPage />;
  return (
    <SlugRouteProvider list={SLUG_ROUTES}>
      <ContentWithProviders />
    </SlugRouteProvider>
  );
};

export const App = ({ store }: { store: AppStore }) => {
  const theme = useTheme();
  const [isInitialized, setInitialized] = useState(false);
  const [newVersionAvailable, setNewVersionAvailable] = useState(false);

  // Without a theme the effect does nothing and runs again when one comes. A later change of theme
  // or store starts the services anew, but isInitialized stays true, so the app remains on screen.
  useEffect(() => {
    if (!theme) return;
    AppService.initialize(getQyConfig(), theme, authenticationServiceDecoratorQY, store)
      .then(({ hasNewVersion }) => hasNewVersion && setNewVersionAvailable(true))
      .catch((error) =>
        LoggingService.log(LogLevel.WARNING, 'Failed to initialize app', {
          error: LoggingService.formatError(error),
        }),
      )
      .finally(() => setInitialized(true));
  }, [theme, store]);

  if (!theme || !isInitialized) return null;
  defineCustomElements();
  return (
    <AppThemeProvider value={theme}>
      <Provider store={store}>
        <StatusBar />
        <AppWrapper newVersionAvailable={newVersionAvailable} />
      </Provider>
    </AppThemeProvider>
  );
};
