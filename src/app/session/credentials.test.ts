/*
 * Runs the services for tokens, the access code and biometrics against a simulated phone, whose
 * secure store the tests read, fill and break through `secure`. Before each test a new store is
 * made and then the shell is started, in that order, since the shell is handed the plugin of the
 * store. A test that needs another model or a browser calls `startOn` again and keeps the same
 * store. Failures come from replaced methods of the plugin or from a stubbed `Fingerprint` global.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { Translatable } from '@/app/request/translatable';
import { AuthenticationService } from './authenticationService';
import { BiometricAuthenticationService } from './biometricAuthenticationService';
import { DigitCodeService } from './digitCodeService';

let secure: ReturnType<typeof simulatedSecureStore>;

const startOn = (platform: 'android' | 'web', model = 'Pixel 8') => {
  simulateShell({
    platform,
    plugins: {
      SecureStoragePlugin: secure.plugin,
      Device: { getInfo: async () => ({ model }) },
      FirebaseCrashlytics: { log: async () => {} },
    },
  });
};

beforeEach(() => {
  secure = simulatedSecureStore();
  startOn('android');
  setEnvironmentConfig({ appName: 'Woningaanbod' } as EnvironmentConfig);
});

afterEach(() => {
  simulateShell();
  vi.unstubAllGlobals();
});

describe('tokens', () => {
  it('read as null when missing or unreadable', async () => {
    await expect(AuthenticationService.getAuthToken()).resolves.toBeNull();
    // Values are kept as URL-encoded JSON. This is no JSON, so reading it fails, which has to look
    // the same as a missing token.
    secure.values.REFRESH_TOKEN = 'broken';
    await expect(AuthenticationService.getRefreshToken()).resolves.toBeNull();
  });

  it('are decoded where they can be', async () => {
    await expect(AuthenticationService.decodeAuthToken()).resolves.toBeNull();
    await AuthenticationService.setAuthToken('no token');
    await expect(AuthenticationService.decodeAuthToken()).resolves.toBeNull();
    const claims = { sub: 'zoekende:12' };
    // A JWT is a header, a payload and a signature joined by dots; `e30` is `{}` in base64. The
    // signature is not a real one, so this passes only while decoding does not verify it.
    await AuthenticationService.setAuthToken(`e30.${btoa(JSON.stringify(claims))}.signature`);
    await expect(AuthenticationService.decodeAuthToken()).resolves.toEqual(claims);
  });
});

describe('the exchange of an authorisation code', () => {
  it('needs a decorator, passes the values on and fails with a message for the user', async () => {
    const exchange = () => AuthenticationService.exchangeCode('code', 'verifier', 'address');
    // Has to run before `initialize` below, which supplies the function that the exchange needs.
    await expect(exchange()).rejects.toThrow('Service must be initialized');

    const exchangeCode = vi.fn(async () => ({ authToken: 'a', refreshToken: 'r' }));
    AuthenticationService.initialize({ exchangeCode });
    await expect(exchange()).resolves.toEqual({ authToken: 'a', refreshToken: 'r' });
    expect(exchangeCode).toHaveBeenCalledWith('code', 'verifier', 'address', expect.any(Function));

    exchangeCode.mockRejectedValueOnce(new Error('offline'));
    await expect(exchange()).rejects.toEqual(new Translatable('login.errorMessage'));
    // An ordinary error is replaced by a message for the user, but one that is translatable
    // already has to arrive as the same object, hence `toBe`.
    const own = new Translatable('login.blocked');
    exchangeCode.mockRejectedValueOnce(own);
    await expect(exchange()).rejects.toBe(own);
  });
});

describe('the access code', () => {
  it('is stored, read and removed', async () => {
    await expect(DigitCodeService.getDigitCode()).rejects.toThrow();
    // Clearing where nothing is stored resolves too: `clearDigitCode` logs a failure and does not
    // pass it on.
    await DigitCodeService.clearDigitCode();
    await expect(DigitCodeService.hasDigitCode()).resolves.toBe(false);
    // The leading zero shows that the code stays text; as a number it would come back as 1234.
    await expect(DigitCodeService.setDigitCode('01234')).resolves.toBe(true);
    await expect(DigitCodeService.getDigitCode()).resolves.toBe('01234');
    await expect(DigitCodeService.hasDigitCode()).resolves.toBe(true);
    await DigitCodeService.clearDigitCode();
    await expect(DigitCodeService.hasDigitCode()).resolves.toBe(false);
  });

  it('is still there while the phone cannot read it', async () => {
    await DigitCodeService.setDigitCode('01234');
    // Only reading fails. `hasDigitCode` asks whether the key is held and must not depend on
    // `get`, or the user would be taken for logged out.
    secure.plugin.get = () => Promise.reject(new Error('keystore'));
    await expect(DigitCodeService.hasDigitCode()).resolves.toBe(true);
  });

  it('tells when it could not be stored', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    secure.plugin.set = () => Promise.reject(new Error('keystore'));
    await expect(DigitCodeService.setDigitCode('01234')).resolves.toBe(false);
  });
});

describe('biometrics', () => {
  // Answers at once: with the failure if there is one, otherwise with the kind for `isAvailable`
  // and a success for `show`.
  const stubPrompt = (kind: string, failure?: { code: number; message: string }) =>
    vi.stubGlobal('Fingerprint', {
      isAvailable: (onAnswer: (kind: string) => void, onFailure: (record: unknown) => void) =>
        failure ? onFailure(failure) : onAnswer(kind),
      show: (_options: object, onSuccess: (answer: string) => void, onFailure: (record: unknown) => void) =>
        failure ? onFailure(failure) : onSuccess('success'),
    });

  it.each([
    ['finger', 'finger'],
    ['face', 'face'],
    ['biometric', 'biometric'],
    ['iris', 'none'],
  ])('of the kind %s count as %s', async (kind, type) => {
    // A kind that is not known, such as `iris`, gives the type `none` but still counts as
    // available and can authenticate.
    stubPrompt(kind);
    await expect(BiometricAuthenticationService.getAvailableBiometricType()).resolves.toBe(type);
    await expect(BiometricAuthenticationService.isBiometricAuthenticationAvailable()).resolves.toBe(true);
    await expect(BiometricAuthenticationService.authenticate()).resolves.toBeUndefined();
  });

  it('are never offered on an excluded phone', async () => {
    // This model contains the key `SM-A105` of the blacklist, so `bio` is off although the prompt
    // would answer `finger`.
    startOn('android', 'SM-A105FN');
    stubPrompt('finger');
    await expect(BiometricAuthenticationService.isBiometricAuthenticationAvailable()).resolves.toBe(false);
  });

  it('pass the failure of the phone on', async () => {
    const failure = { code: -106, message: 'Not enrolled' };
    stubPrompt('', failure);
    await expect(BiometricAuthenticationService.isBiometricAuthenticationAvailable()).rejects.toBe(failure);
    await expect(BiometricAuthenticationService.authenticate()).rejects.toBe(failure);
  });

  it('are asked for once by two quick taps, and anew when no answer came', async () => {
    // The clock stands still, so the first two taps fall at the same moment and share one prompt.
    const now = vi.spyOn(performance, 'now').mockReturnValue(5000);
    // Android answers who asked last.
    const show = vi.fn((_options: object, _onSuccess: () => void) => {});
    const giveFinger = () => show.mock.lastCall![1]();
    vi.stubGlobal('Fingerprint', { show });
    const tap = () => BiometricAuthenticationService.authenticate();

    const first = tap();
    tap();
    expect(show).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ title: 'Woningaanbod' }),
      expect.anything(),
      expect.anything(),
    );
    giveFinger();
    await first;

    // The first prompt has been answered, so this tap opens a second one although the clock still
    // says 5000. That one gets no answer, and at 6000 the next tap no longer waits for it but
    // opens the third.
    tap();
    now.mockReturnValue(6000);
    const second = tap();
    expect(show).toHaveBeenCalledTimes(3);
    giveFinger();
    await second;
    now.mockRestore();
  });

  it('cannot be used in a browser', async () => {
    startOn('web');
    // Available does not mean usable here: in a browser the type is `none` and an attempt is
    // rejected without a reason.
    await expect(BiometricAuthenticationService.isBiometricAuthenticationAvailable()).resolves.toBe(true);
    await expect(BiometricAuthenticationService.getAvailableBiometricType()).resolves.toBe('none');
    await expect(BiometricAuthenticationService.authenticate()).rejects.toBeUndefined();
  });

  it('are off until chosen', async () => {
    await expect(BiometricAuthenticationService.getChosenBiometricType()).resolves.toBe('none');
    // This is the JSON text of `face`, quotes included, in URL encoding.
    secure.values.biometricType = '%22face%22';
    await expect(BiometricAuthenticationService.getChosenBiometricType()).resolves.toBe('face');
  });
});
