/*
 * Tests `SessionServiceClass` on a simulated phone or browser, with a store that holds just the
 * session section. `startOn` makes a new service, store and secure store together, so nothing the
 * service remembers carries over from one test to the next. The date is fixed at `now`, which
 * makes expiry times exact. The tests look at `secure.values` and `section`, and imitate a failing
 * keystore by replacing methods of the plugin.
 */
import { configureStore } from '@reduxjs/toolkit';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { sessionSlice } from '@/app/store/sections/session';
import { SessionServiceClass } from './sessionService';

const now = new Date('2026-03-01T12:00:00Z').getTime();

let secure: ReturnType<typeof simulatedSecureStore>;
let service: SessionServiceClass;
let section: () => unknown;

const startOn = (platform: 'android' | 'web') => {
  secure = simulatedSecureStore();
  simulateShell({ platform, plugins: { SecureStoragePlugin: secure.plugin } });
  const store = configureStore({ reducer: { session: sessionSlice.reducer } });
  section = () => store.getState().session;
  service = new SessionServiceClass();
  service.init(store);
};

beforeEach(() => {
  // Timers keep running, which `expect.poll` needs; only the date stands still until a test moves
  // it.
  vi.useFakeTimers({ toFake: ['Date'], now });
  startOn('android');
});

afterEach(() => {
  vi.useRealTimers();
  simulateShell();
});

describe('whether the session is valid', () => {
  // In the last case 12 hours are left, or 43,200 seconds. A phone accepts at most 600 + 60 = 660,
  // so such an expiry counts as invalid although it lies ahead.
  it.each([
    ['no expiry', undefined, false],
    ['an expiry one second ahead', now + 1000, true],
    ['an expiry one millisecond ago', now - 1, false],
    ['an expiry that was ten minutes ahead before the clock was set back', now + 12 * 3_600_000, false],
  ])('follows from %s once the user is logged in', async (_case, expiry, isValid) => {
    if (expiry) secure.values.sessionExpireTime = String(expiry);
    await expect(service.isValid()).resolves.toBe(false);
    // Until `setAuthenticated` is called the service answers false without reading the expiry, and
    // `checked` stays false.
    expect(section()).toEqual({ authenticated: false, validSession: false, checked: false });

    // Also starts a check that nobody awaits. With an expired session that one may clear it first;
    // the awaited check then sees the change, asks again and gives false as well.
    service.setAuthenticated(true);
    await expect(service.isValid()).resolves.toBe(isValid);
    expect(section()).toEqual({ authenticated: true, validSession: isValid, checked: true });
  });

  it('stays ended when the clock is set back after it', async () => {
    service.setAuthenticated(true);
    await service.activateSession();
    // The session of 600 seconds is long over. Finding that out ends it for good, since at `now`
    // the old expiry would again have 600 seconds left.
    vi.setSystemTime(now + 3 * 3_600_000);
    await expect(service.isValid()).resolves.toBe(false);
    vi.setSystemTime(now);
    await expect(service.isValid()).resolves.toBe(false);
    // `isValid` does not wait for the removal that it starts, so the expiry may disappear a moment
    // later.
    await expect.poll(() => secure.values).toEqual({});
  });

  it('ends with the logout', async () => {
    service.setAuthenticated(true);
    await service.activateSession();
    service.setAuthenticated(false);
    // The stored expiry still lies ahead; it is the missing login that makes this false.
    await expect(service.isValid()).resolves.toBe(false);
    expect(section()).toEqual({ authenticated: false, validSession: false, checked: true });
  });

  it('is not undone by a question that was asked before the activation', async () => {
    service.setAuthenticated(true);
    // Asked while nothing is stored. The activation raises `changes` before the answer is used, so
    // the service drops that answer and asks again.
    const early = service.isValid();
    await service.activateSession();
    await expect(early).resolves.toBe(true);
    expect(section()).toMatchObject({ validSession: true });
  });
});

describe('an activation', () => {
  // Without a lifetime 600 seconds apply. A phone takes the 60 as given, while a browser gets
  // 86,400 even when 600 is asked for.
  it.each([
    ['android', undefined, 600],
    ['android', 60, 60],
    ['web', 600, 86_400],
  ] as const)('on %s with lifetime %s lasts %i seconds', async (platform, lifetime, seconds) => {
    startOn(platform);
    const listener = vi.fn();
    service.addListener('SESSION_ACTIVATED', listener);
    service.addListener('SESSION_ACTIVATED', listener);
    // The third registration is taken back at once, so two calls remain. Each is wrapped in a
    // function of its own; the bare listener would be in the set just once.
    service.addListener('SESSION_ACTIVATED', listener)();
    await service.activateSession(lifetime);
    const expireTime = new Date(now + seconds * 1000);
    expect(secure.values.sessionExpireTime).toBe(String(expireTime.getTime()));
    expect(listener.mock.calls).toEqual([[{ expireTime }], [{ expireTime }]]);
  });

  it('holds also when the phone cannot store it', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    secure.plugin.set = () => Promise.reject(new Error('keystore'));
    service.setAuthenticated(true);
    await service.activateSession();
    // The expiry is held in memory as long as it is not stored.
    await expect(service.isValid()).resolves.toBe(true);
    await service.clearSession();
    // That expiry is still in memory and lies ahead, but `ended` outweighs it.
    await expect(service.isValid()).resolves.toBe(false);
  });

  it('needs an access code and a login', async () => {
    // Without a store the service falls back on the initial state and does not fail.
    await expect(new SessionServiceClass().canActivate()).resolves.toBe(false);
    secure.values.digitCode = '%2212345%22';
    await expect(service.canActivate()).resolves.toBe(false);
    service.setAuthenticated(true);
    await expect(service.canActivate()).resolves.toBe(true);
  });
});

describe('locking', () => {
  beforeEach(async () => {
    service.setAuthenticated(true);
    await service.activateSession();
  });

  it('removes the expiry', async () => {
    await service.clearSession();
    expect(secure.values).toEqual({});
    await expect(service.isValid()).resolves.toBe(false);
  });

  it('holds when the expiry cannot be removed, also after a restart', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    secure.plugin.remove = () => Promise.reject(new Error('keystore'));
    await service.clearSession();
    // When removing fails, 0 is written over the expiry. That is the epoch, long past, so a
    // service that starts anew and knows nothing of `ended` stays locked too.
    expect(secure.values.sessionExpireTime).toBe('0');
    await expect(service.isValid()).resolves.toBe(false);
  });

  it('holds when nothing can be written either, until the next activation', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const { set } = secure.plugin;
    secure.plugin.remove = () => Promise.reject(new Error('keystore'));
    secure.plugin.set = () => Promise.reject(new Error('keystore'));
    await service.clearSession();
    // The old expiry is still stored with 600 seconds left, so only `ended` keeps the app locked,
    // until an activation resets it.
    await expect(service.isValid()).resolves.toBe(false);

    secure.plugin.set = set;
    await service.activateSession();
    await expect(service.isValid()).resolves.toBe(true);
  });
});

it('refuses events it does not know', () => {
  // Objects inherit `toString`, so a plain lookup would find something; only a check for own keys
  // refuses it. The cast gets the name past the types.
  const unknown = 'toString' as 'SESSION_ACTIVATED';
  const message = 'Unknown event `toString` in SessionService';
  expect(() => service.addListener(unknown, () => {})).toThrow(message);
  expect(() => service.publish(unknown, { expireTime: new Date() })).toThrow(message);
});
