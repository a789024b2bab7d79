/*
 * Sets up Ionic, a store, translations, browser history and a theme, and renders one line of text
 * with them. The steps run from top to bottom as the module loads, with the render last. The bench
 * takes the moment `#ready` becomes visible as the end of this start.
 */
import '@ionic/react/css/core.css';
import { IonApp, IonRouterOutlet, setupIonicReact } from '@ionic/react';
import { createTheme } from '@mui/material/styles';
import { configureStore } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { createBrowserHistory } from 'history';
import i18next from 'i18next';
import { createRoot } from 'react-dom/client';
import { initReactI18next, useTranslation } from 'react-i18next';
import { Provider } from 'react-redux';

/** The lower bound for the start: what the app stands on, with nothing of its own. */
setupIonicReact({ mode: 'ios' });
const api = createApi({ baseQuery: fetchBaseQuery(), endpoints: () => ({}) });
const store = configureStore({
  reducer: { [api.reducerPath]: api.reducer },
  // RTK Query keeps its cache through this middleware, so it goes with the reducer above; `concat`
  // leaves the toolkit's standard ones in place.
  middleware: (standard) => standard().concat(api.middleware),
});
// Awaited before the render, so that `t('ready')` finds its Dutch text at once: at the root path
// the page reads "Klaar /".
await i18next
  .use(initReactI18next)
  .init({ lng: 'nl', resources: { nl: { translation: { ready: 'Klaar' } } } });

const history = createBrowserHistory();
const theme = createTheme();

const Page = () => (
  <p id="ready" style={{ fontFamily: theme.typography.fontFamily }}>
    {useTranslation().t('ready')} {history.location.pathname}
  </p>
);

createRoot(document.getElementById('root')!).render(
  <Provider store={store}>
    <IonApp>
      <IonRouterOutlet />
      <Page />
    </IonApp>
  </Provider>,
);
