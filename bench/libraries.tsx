import '@ionic/react/css/core.css';
import { IonApp, IonRouterOutlet, setupIonicReact } from '@ionic/react';
import { configureStore } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import i18next from 'i18next';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';

/** The lower bound for the start: what the app stands on, with nothing of its own. */
setupIonicReact({ mode: 'ios' });
const api = createApi({ baseQuery: fetchBaseQuery(), endpoints: () => ({}) });
const store = configureStore({
  reducer: { [api.reducerPath]: api.reducer },
  middleware: (standard) => standard().concat(api.middleware),
});
await i18next.init({ lng: 'nl', resources: { nl: { translation: { ready: 'Klaar' } } } });

createRoot(document.getElementById('root')!).render(
  <Provider store={store}>
    <IonApp>
      <IonRouterOutlet />
      <p id="ready">{i18next.t('ready')}</p>
    </IonApp>
  </Provider>,
);
