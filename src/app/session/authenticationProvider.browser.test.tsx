/*
 * Runs a whole logout, twice, through the real provider and store, with a screen that holds all a
 * logout must clear: a cached query, typed text and registered callbacks. Each run of the query
 * gives the next number, so the visit shown tells whether the screen was made anew with an empty
 * cache. The second logout shows that the first left the provider ready for another.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { browserRef } from '@/app/browser/inAppBrowserService';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch } from '@/app/store/hooks';
import { addAppMiddleware } from '@/app/store/listeners';
import { rootReducer } from '@/app/store/rootReducer';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { AuthenticationProvider, useAuthentication } from './authenticationProvider';
import { userLogout } from './userSlice';

/**
 * Counts across the whole module and is not reset between tests, while the test expects exact
 * numbers.
 */
let visits = 0;
const visitsApi = createApi({
  reducerPath: 'visits',
  baseQuery: async () => {
    visits += 1;
    return { data: visits };
  },
  endpoints: (build) => ({ getVisit: build.query<number, void>({ query: () => '' }) }),
});
// Done before beforeEach makes a store, so that each store knows the visits slice. The cast is
// needed because the root reducer's type does not include it.
rootReducer.inject({ reducerPath: 'visits', reducer: visitsApi.reducer } as never);
// With its state reset, the query has to run again when the screen returns. A cached answer would
// show Visit 1 once more.
addAppMiddleware(visitsApi.middleware, (dispatch) => dispatch(visitsApi.util.resetApiState()));

let store: AppStore;
const onBefore = vi.fn();
const onAfter = vi.fn();
const onNothing = vi.fn();

const Screen = () => {
  const dispatch = useAppDispatch();
  const { registerBeforeLogoutCallback, registerAfterLogoutCallback } = useAuthentication();
  const { data } = visitsApi.useGetVisitQuery();
  const register = () => {
    registerBeforeLogoutCallback(onBefore);
    registerAfterLogoutCallback(onAfter);
    // Removed as soon as it is registered, so it must stay silent through both logouts.
    registerAfterLogoutCallback(onNothing).remove();
  };
  return (
    <>
      <p>Visit {data}</p>
      <input aria-label="Note" />
      <button type="button" onClick={register}>
        Register
      </button>
      <button type="button" onClick={() => dispatch(userLogout())}>
        Log out
      </button>
    </>
  );
};

beforeEach(() => {
  setEnvironmentConfig({ endpoint: 'https://portal.example.org', version: '1' } as EnvironmentConfig);
  // Answers each request with an empty JSON object, so the logout needs no server.
  vi.stubGlobal('fetch', async () => new Response('{}'));
  store = configureAppStore();
});

afterEach(() => vi.unstubAllGlobals());

it('logs out each time the store asks for it, the pages of the portal too, and begins anew at the login', async () => {
  const screen = await render(
    <Provider store={store}>
      <AuthenticationProvider login={vi.fn()} requestLoginLink={vi.fn()}>
        <Screen />
      </AuthenticationProvider>
    </Provider>,
  );
  await expect.element(screen.getByText('Visit 1')).toBeVisible();

  await screen.getByText('Register').click();
  // React does not control this input, so its text lives in the DOM element. An empty field later
  // on proves that the element itself was replaced.
  await screen.getByLabelText('Note').fill('private');
  const closePortal = vi.fn();
  browserRef.current = { close: closePortal, show: () => {}, hide: () => {}, addEventListener: () => {} };
  await screen.getByText('Log out').click();
  await expect.element(screen.getByText('Visit 2')).toBeVisible();
  // Checked without polling: the portal must be closed by the time the new screen shows its data.
  expect(closePortal).toHaveBeenCalledOnce();
  await expect.element(screen.getByLabelText('Note')).toHaveValue('');
  await expect.poll(() => historyRef.current.location.pathname).toBe('/login');
  await expect.poll(() => onAfter).toHaveBeenCalledTimes(1);

  // Register is not clicked again. The second calls of onBefore and onAfter therefore show that
  // registrations outlive the screen that made them.
  await screen.getByText('Log out').click();
  await expect.element(screen.getByText('Visit 3')).toBeVisible();
  await expect.poll(() => onAfter).toHaveBeenCalledTimes(2);
  expect(onBefore).toHaveBeenCalledTimes(2);
  expect(onNothing).not.toHaveBeenCalled();
  await expect.poll(() => store.getState().user.isLoggingOut).toBe(false);
});
