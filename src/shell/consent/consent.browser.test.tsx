/*
 * Mounts the consent drawer and the consent switch in a browser and checks what they store, report
 * and open. The two drawer tests start from show(), which opens the footer menu in a new store,
 * while the switch test mounts its component directly. Stored preferences outlive a render, so
 * storage is emptied before each test, and the first test relies on that to ask a second time
 * within one storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { historyRef } from '@/app/navigation/historyRef';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { footerMenuOpen } from '@/app/store/sections/footerMenu';
import { createPortalStore, PortalTestApp } from '@/shell/testing/PortalTestApp';
import { AnalyticsConsentMessageFn } from './AnalyticsConsentMessageFn';
import { AnalyticsPreferenceDrawer } from './AnalyticsPreferenceDrawer';

const drawer = () => document.querySelector('[role=dialog]');

beforeEach(() => SecureStorageService.clear());

/**
 * The drawer has to be absent until the footer menu opens, so its absence is checked before the
 * dispatch.
 */
const show = async () => {
  const store = createPortalStore();
  const screen = await render(
    <PortalTestApp store={store}>
      <AnalyticsPreferenceDrawer />
    </PortalTestApp>,
  );
  expect(drawer()).toBeNull();
  store.dispatch(footerMenuOpen());
  return screen;
};

test('asks once, on a page with a footer menu; "not now" counts as consent', async () => {
  const { getByText, unmount } = await show();
  await getByText('Niet nu').click();
  await expect.poll(drawer).toBeNull();
  await expect.poll(FirebaseAnalyticsService.getEnabled).toBe(true);
  // The first tree must be gone before show() runs again, as that expects no dialog. The stored
  // choice stays, because storage is emptied between tests and not between renders.
  await unmount();

  const isChosen = vi.spyOn(FirebaseAnalyticsService, 'isAnalyticsPreferenceChosen');
  await show();
  // Waits until the stored choice has been read. Without this the next line would pass too early,
  // while the drawer could still appear.
  await expect.poll(() => isChosen.mock.settledResults[0]?.value).toBe(true);
  expect(drawer()).toBeNull();
});

test('leads to the page with the switch', async () => {
  const { getByText } = await show();
  await getByText('Voorkeur instellen').click();
  await expect.poll(() => historyRef.current.location.pathname).toBe('/content/72');
});

test('the switch reports the end of analytics while that still runs, and its start once it does', async () => {
  const calls: unknown[] = [];
  vi.spyOn(FirebaseAnalyticsService, 'logEvent').mockImplementation((name, values) => {
    calls.push([name, values]);
  });
  const { container } = await render(
    <PortalTestApp store={createPortalStore()}>
      <AnalyticsConsentMessageFn />
    </PortalTestApp>,
  );
  const element = container.querySelector('vox-switch') as HTMLElement & {
    checked: boolean;
    disabled: boolean;
  };
  // Until the preference is known the switch is off and can't be used; with empty storage it then
  // turns on.
  expect(element).toMatchObject({ checked: false, disabled: true });
  await expect.poll(() => element.checked).toBe(true);
  expect(element.disabled).toBe(false);
  expect(container.querySelector('vox-link')).toBeNull();

  const setEnabled = vi
    .spyOn(FirebaseAnalyticsService, 'setEnabled')
    .mockImplementation(async (isEnabled) => {
      calls.push(isEnabled);
    });
  const toggle = async (checked: boolean) => {
    // The event carries no detail, so the new state must be on the element before it is sent.
    element.checked = checked;
    element.dispatchEvent(new CustomEvent('voxChange'));
    await expect.poll(() => setEnabled).toHaveBeenLastCalledWith(checked);
  };
  await toggle(false);
  await toggle(true);
  const event = (enabled: boolean) => ['analytics_enabled', { enabled }];
  // Switching off logs first and disables after; switching on enables first and logs after. Both
  // events thus fall in a time when analytics runs.
  await expect.poll(() => calls).toEqual([event(false), false, true, event(true)]);

  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  setEnabled.mockRejectedValue(new Error('full'));
  await toggle(false);
  // When storing fails, the switch returns from false to true, the state that still holds.
  await expect.poll(() => element.checked).toBe(true);
  expect(error).toHaveBeenCalledWith('Error toggling analytics:', expect.any(Error));
});
