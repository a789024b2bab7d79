/*
 * Prepares the app's environment once per module load and offers a store and a wrapper with the
 * providers that screens expect. Configuration, theme and translations are set up at the top level
 * with `await`, so a module that imports this one runs only after they are ready. The theme is
 * shared by all renders, while each call for a store makes a new one.
 */
import { IonApp } from '@ionic/react';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { defineCustomElements } from 'vox-design-system/react';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { AuthenticationProvider } from '@/app/session/authenticationProvider';
import { SessionService } from '@/app/session/sessionService';
import { configureAppStore } from '@/app/store/store';
import { createAppTheme } from '@/app/theme/createAppTheme';
import { AppThemeProvider } from '@/app/theme/themeContext';
import buildTheme from '@/themes/halvern/customerTheme';
import { setupI18n } from '@/translations/setupI18n';
import 'vox-design-system/global.css';
import './testApp.css';

export const portal = 'https://portal.example.org';

setEnvironmentConfig({
  endpoint: portal,
  customer: 'halvern',
  activeLanguages: [{ key: 'nl' }],
} as EnvironmentConfig);
const theme = createAppTheme(await buildTheme());
await setupI18n();
defineCustomElements();

export const createTestStore = () => {
  const store = configureAppStore();
  SessionService.init(store);
  return store;
};

interface TestAppProps {
  store?: ReturnType<typeof createTestStore>;
  children: ReactNode;
}

/** What surrounds every screen of the app, for tests in a browser. */
export const TestApp = ({ store, children }: TestAppProps) => {
  // The initializer runs on the first render only: rerenders keep the same store and its state,
  // and another `store` passed later has no effect.
  const [ownStore] = useState(() => store ?? createTestStore());
  return (
    <Provider store={ownStore}>
      <AppThemeProvider value={theme}>
        <AuthenticationProvider
          login={() => Promise.reject(new Error('Nobody logs in here'))}
          requestLoginLink={() => ({ unwrap: () => Promise.resolve(undefined) })}
        >
          <IonApp className="vox-body" style={{ background: theme.palette.appBackground }}>
            {children}
          </IonApp>
        </AuthenticationProvider>
      </AppThemeProvider>
    </Provider>
  );
};
