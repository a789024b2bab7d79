/** How the native prompt reports a failure. */
export interface BiometricFailure {
  code: number;
  message: string;
}

interface FingerprintPlugin {
  isAvailable(
    onAnswer: (kind: string) => void,
    onFailure: (failure: BiometricFailure) => void,
    options: object,
  ): void;
  show(
    options: { disableBackup: boolean },
    onSuccess: () => void,
    onFailure: (failure: BiometricFailure) => void,
  ): void;
}

/** The shell puts this plugin into the page itself. */
const fingerprint = () => (globalThis as unknown as { Fingerprint: FingerprintPlugin }).Fingerprint;

/** For the phone only; both fail with a `BiometricFailure`. */
export const biometrics = {
  /** The kind that the phone offers: "finger", "face" or "biometric". */
  getKind: () =>
    new Promise<string>((resolve, reject) => {
      fingerprint().isAvailable(resolve, reject, {});
    }),

  /** Asks the user; the phone's own passcode does not count, the app has an access code of its own. */
  prompt: () =>
    new Promise<void>((resolve, reject) => {
      fingerprint().show({ disableBackup: true }, () => resolve(), reject);
    }),
};
