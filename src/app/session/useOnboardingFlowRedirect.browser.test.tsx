/*
 * Runs the hook on a real store and a simulated phone, and watches where it sends the user. Each
 * test starts with tokens and an active session but no access code, and adds to `secure` what its
 * user has stored. The hook decides after several asynchronous reads, so the outcomes are polled
 * for.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { historyRef } from '@/app/navigation/historyRef';
import { type PageLocation, PageLocationContext } from '@/app/navigation/pageLocation';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { SessionService } from './sessionService';
import { useOnboardingFlowRedirect } from './useOnboardingFlowRedirect';
import { userSetTokens } from './userSlice';

let store: AppStore;
let secure: Record<string, string>;
const onReset = vi.fn();

const Surroundings = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const start = (redirectPath = '/offers') =>
  renderHook(() => useOnboardingFlowRedirect({ redirectPath, onReset }), { wrapper: Surroundings });

beforeEach(async () => {
  const { plugin, values } = simulatedSecureStore();
  // The storage behind the plugin itself: tests prepare it and read back what the hook has
  // written.
  secure = values;
  simulateShell({ platform: 'android', plugins: { SecureStoragePlugin: plugin } });
  store = configureAppStore();
  SessionService.init(store);
  store.dispatch(userSetTokens('access', 'refresh'));
  await SessionService.activateSession();
  // The mock outlives each test, so earlier calls would count in the next one.
  onReset.mockClear();
  // Without a real move the location stays as it is, and the hook goes on seeing the user as
  // elsewhere.
  vi.spyOn(historyRef.current, 'replace').mockImplementation(() => {});
});

afterEach(() => simulateShell());

it('lets a user with an access code into the app at the end of the wizard', async () => {
  secure.digitCode = '%2212345%22';
  const { result, act } = await start();
  // The wizard isn't marked as finished, so the check on rendering only notes that it has been
  // done. The returned function sets off another one that no longer needs the mark.
  expect(historyRef.current.replace).not.toHaveBeenCalled();
  await act(async () => result.current());
  await expect
    .poll(() => historyRef.current.replace)
    .toHaveBeenCalledWith('/offers', { direction: 'forward' });
  expect(secure.ONBOARDING_SHOWN).toBe('true');
  expect(onReset).not.toHaveBeenCalled();
});

it('asks who was away during the last steps for the code that they have just chosen', async () => {
  secure.digitCode = '%2212345%22';
  const { result, act } = await start();
  // An expiry in the past makes the session invalid while tokens and code remain, which is the
  // locked case and not a failed login.
  await SessionService.setCurrentSessionExpireTime(-1);
  await act(async () => result.current());
  await expect
    .poll(() => historyRef.current.replace)
    .toHaveBeenCalledWith('/activate', { direction: 'forward' });
  expect(secure.ONBOARDING_SHOWN).toBe('true');
  expect(onReset).not.toHaveBeenCalled();
});

// The returned function isn't called: the stored mark takes its place.
it('lets a returning user in at once', async () => {
  Object.assign(secure, { digitCode: '%2212345%22', ONBOARDING_SHOWN: 'true' });
  await start();
  await expect.poll(() => historyRef.current.replace).toHaveBeenCalledTimes(1);
});

it('lets in who comes back to the page after the wizard', async () => {
  const readShown = vi.spyOn(SecureStorageService, 'tryGet');
  const location = historyRef.current.location as PageLocation;
  const { act } = await renderHook(() => useOnboardingFlowRedirect({ redirectPath: '/offers', onReset }), {
    wrapper: ({ children }) => (
      <Surroundings>
        <PageLocationContext value={location}>{children}</PageLocationContext>
      </Surroundings>
    ),
  });
  // Waits until the first check has read the mark as missing. Were it stored sooner, that check
  // could let the user in before the page is ever left.
  await act(() => readShown.mock.results.at(-1)?.value);
  Object.assign(secure, { digitCode: '%2212345%22', ONBOARDING_SHOWN: 'true' });
  // Leaving the page makes the hook forget that it has checked; otherwise it would skip the check
  // on return.
  await act(async () => historyRef.current.push('/elsewhere'));
  expect(historyRef.current.replace).not.toHaveBeenCalled();
  await act(async () => historyRef.current.push(location));
  await expect.poll(() => historyRef.current.replace).toHaveBeenCalledTimes(1);
});

// The trigger is taken back before the rejection, so the effect that runs next stops early and
// doesn't reject again.
it('sends a user without an access code back, once', async () => {
  const { result, act } = await start();
  await act(async () => result.current());
  await expect.poll(() => onReset).toHaveBeenCalledTimes(1);
  expect(store.getState().toast).toMatchObject({ type: 'error', duration: 4000, includeClose: true });
  expect(historyRef.current.replace).not.toHaveBeenCalled();
});

// There is no access code here either, so the trigger would lead to a rejection if the hook didn't
// compare the paths first.
it('does nothing where the user is already', async () => {
  const { result, act } = await start(historyRef.current.location.pathname);
  await act(async () => result.current());
  expect(onReset).not.toHaveBeenCalled();
  expect(historyRef.current.replace).not.toHaveBeenCalled();
});
