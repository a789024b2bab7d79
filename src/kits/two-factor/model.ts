export type MfaStep = 'configure' | 'associate' | 'confirmAccess' | 'challenge' | 'confirmEnroll' | 'delete';

/** An authenticator app, or a code sent to the user. */
export type MfaMethod = 'totp' | 'sms' | 'email';

interface AppAuthenticator {
  active: boolean;
  authenticatorType: 'otp';
  authenticatorId: MfaMethod;
}

interface SentCodeAuthenticator {
  active: boolean;
  authenticatorType: 'oob';
  authenticatorId: MfaMethod;
  /** The phone number or e-mail address that codes go to. */
  name: string;
  oobChannel: string;
}

/** A method that the account may use. */
export type Authenticator = AppAuthenticator | SentCodeAuthenticator;
export type AuthenticatorType = Authenticator['authenticatorType'];

export type ChallengeResult =
  { challengeType: 'oob'; oobCode: string } | { challengeType: 'otp'; reference: string };

export type AssociateResult =
  | { authenticatorType: 'oob'; oobCode: string; oobChannel: string }
  | {
      authenticatorType: 'otp';
      /** The picture to scan, as the source of an image. */
      barcodeUri: string;
      /** To be typed into the app instead. */
      secret?: string;
      reference?: string;
    };

export const findActive = (authenticators: Authenticator[] | undefined) =>
  authenticators?.find(({ active }) => active);
