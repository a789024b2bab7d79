/*
 * Checks what the analytics service hands to the phone's plugin and what it keeps in storage. Each
 * test starts a simulated shell with the same mocked plugin and a secure store made for it;
 * clearing the mocks and resetting the shell keeps the tests apart.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { FirebaseAnalyticsService } from './firebaseAnalyticsService';

const plugin = {
  logEvent: vi.fn(async () => {}),
  setUserProperty: vi.fn(async () => {}),
  setEnabled: vi.fn(async () => {}),
  resetAnalyticsData: vi.fn(async () => {}),
};

const start = (platform: 'android' | 'web') =>
  simulateShell({
    platform,
    plugins: { FirebaseAnalytics: plugin, SecureStoragePlugin: simulatedSecureStore().plugin },
  });

beforeEach(() => vi.clearAllMocks());
afterEach(() => simulateShell());

it('sends events and properties in the form that the phone takes', async () => {
  start('android');
  FirebaseAnalyticsService.logEvent('Externallink', { url: '/x', from: undefined });
  // 50 characters go in and 36 arrive, because the service cuts the value.
  FirebaseAnalyticsService.setUserProperty('city', 'x'.repeat(50));
  // The service sends without giving back a promise, so the test has to poll for the call.
  await expect.poll(() => plugin.setUserProperty).toHaveBeenCalled();
  expect(plugin.logEvent).toHaveBeenCalledWith({ name: 'Externallink', params: { url: '/x', from: null } });
  expect(plugin.setUserProperty).toHaveBeenCalledWith({ key: 'city', value: 'x'.repeat(36) });
});

it('keeps the consent, and deletes what was collected when it is withdrawn', async () => {
  start('android');
  expect(await FirebaseAnalyticsService.isAnalyticsPreferenceChosen()).toBe(false);
  await FirebaseAnalyticsService.initialize();
  // With no stored choice, initialize must leave the plugin alone and not decide for the user.
  expect(plugin.setEnabled).not.toHaveBeenCalled();

  await FirebaseAnalyticsService.setEnabled(true);
  expect(plugin.resetAnalyticsData).not.toHaveBeenCalled();
  await FirebaseAnalyticsService.setEnabled(false);
  expect(plugin.resetAnalyticsData).toHaveBeenCalledOnce();
  await FirebaseAnalyticsService.initialize();
  expect(plugin.setEnabled).toHaveBeenLastCalledWith({ enabled: false });
});

it('sends nothing from a browser, but keeps the consent', async () => {
  start('web');
  FirebaseAnalyticsService.logEvent('Externallink');
  await FirebaseAnalyticsService.setEnabled(false);
  expect(await FirebaseAnalyticsService.getEnabled()).toBe(false);
  expect(plugin.logEvent).not.toHaveBeenCalled();
  // The plugin is registered here as well, so its silence comes from the platform and not from a
  // missing mock.
  expect(plugin.setEnabled).not.toHaveBeenCalled();
});
