/** How the native prompt reports a failure. */
export interface BiometricFailure {
  code: number;
  message: string;
}

/** Android shows them all, an iPhone the description. What is missing comes in English. */
export interface PromptTexts {
  title: string;
  description: string;
  cancelButtonTitle: string;
}

interface FingerprintPlugin {
  isAvailable(
    onAnswer: (kind: string) => void,
    onFailure: (failure: BiometricFailure) => void,
    options: object,
  ): void;
  show(
    options: PromptTexts & { disableBackup: boolean },
    onSuccess: () => void,
    onFailure: (failure: BiometricFailure) => void,
  ): void;
}

/** The shell puts this plugin into the page itself. */
const fingerprint = () => (globalThis as unknown as { Fingerprint: FingerprintPlugin }).Fingerprint;

/** In ms. By then a prompt covers the app: who still gets to ask for one has seen none. */
const TIME_TO_COME_UP = 1000;

let askedAt = Number.NEGATIVE_INFINITY;

/** For the phone only; both fail with a `BiometricFailure`. */
export const biometrics = {
  /** The kind that the phone offers: "finger", "face" or "biometric". */
  getKind: () =>
    new Promise<string>((resolve, reject) => {
      fingerprint().isAvailable(resolve, reject, {});
    }),

  /**
   * Asks the user; the phone's own passcode does not count, the app has an access code of its own. Of two quick taps
   * only the first gets an answer: with two prompts Android would tell the wrong one of a good finger.
   */
  prompt(texts: PromptTexts): Promise<void> {
    const now = performance.now();
    if (now - askedAt < TIME_TO_COME_UP) return new Promise(() => {});
    askedAt = now;
    return new Promise<void>((resolve, reject) => {
      fingerprint().show({ ...texts, disableBackup: true }, () => resolve(), reject);
    }).finally(() => {
      askedAt = Number.NEGATIVE_INFINITY;
    });
  },
};
