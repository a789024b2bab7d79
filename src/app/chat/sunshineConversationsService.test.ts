/*
 * Takes the chat service through its life in one test against a simulated Android shell: calls
 * before it is set up, the start with an integration, then a token that cannot be used. The order
 * of the steps matters, since the service keeps its state in module variables that are not reset
 * between them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { EnvironmentConfig } from '@/app/config/config';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { CHAT_TOKEN, SunshineConversationsService } from './sunshineConversationsService';

const plugin = {
  initialize: vi.fn(async () => {}),
  show: vi.fn(async () => {}),
  loginUser: vi.fn(async () => {}),
  setLanguage: vi.fn(async () => {}),
  getUnreadCount: vi.fn(async () => ({ unreadCount: 3 })),
};
const customerTheme = { palette: { primary: { main: '#112233', contrastText: '#ffffff' } } };
const encode = (part: object) => btoa(JSON.stringify(part));
const createToken = (payload: object) => `${encode({ alg: 'none' })}.${encode(payload)}.x`;
const initialize = (chat?: EnvironmentConfig['sunshineconversations']) =>
  SunshineConversationsService.initialize({
    customerTheme,
    Config: { sunshineconversations: chat, ios: { UIStatusBarStyle: 'light' } } as EnvironmentConfig,
  });

beforeEach(() => {
  simulateShell({
    platform: 'android',
    plugins: { SunshineConversationsPlugin: plugin, SecureStoragePlugin: simulatedSecureStore().plugin },
  });
});
afterEach(() => simulateShell());

it('leaves the chat alone until it is set up, then logs its user in', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  const token = createToken({ external_id: 'user-5' });

  // Without an integration initialize returns early, so the calls below meet a service that has
  // not started.
  await initialize(undefined);
  await SunshineConversationsService.show();
  await SunshineConversationsService.loginUser(token);
  await SunshineConversationsService.setLanguage('en');
  // Just show warns; loginUser writes to the log and setLanguage keeps its choice silently.
  expect(warn).toHaveBeenCalledOnce();
  expect(await SunshineConversationsService.getUnreadCount()).toBe(0);
  expect(plugin.show).not.toHaveBeenCalled();
  expect(plugin.loginUser).not.toHaveBeenCalled();

  // Stored by hand, because the loginUser call above returned before it stored anything, and
  // before the start, which logs in with the stored token.
  await SecureStorageService.set(CHAT_TOKEN, token);
  await initialize({ integration_id: 'chat-1', region: 'eu' });
  expect(plugin.initialize).toHaveBeenCalledWith({
    INTEGRATION_ID: 'chat-1',
    region: 'eu',
    statusBarStyle: 'light',
    primaryColor: '#112233',
    textColor: '#ffffff',
  });
  // Polled, since initialize does not wait for the language and the login it sets off.
  await expect.poll(() => plugin.setLanguage).toHaveBeenCalledExactlyOnceWith({ language: 'en' });
  await expect.poll(() => plugin.loginUser).toHaveBeenCalledWith({ externalId: 'user-5', jwt: token });
  expect(await SunshineConversationsService.getUnreadCount()).toBe(3);

  const unusable = createToken({ sub: 'user-5' });
  await expect(SunshineConversationsService.loginUser(unusable)).rejects.toThrow(
    `'external_id' not found in payload {"sub":"user-5"}`,
  );
  // A new token is stored before it is decoded, so it has replaced the usable one.
  expect(await SecureStorageService.get(CHAT_TOKEN)).toBe(unusable);
});
