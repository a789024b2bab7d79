import { isInvalidMfaError } from '../matching/loginGrant';

export type MfaMethod = 'totp' | 'sms' | 'email';
export type MfaStep = 'configure' | 'associate' | 'confirmAccess' | 'challenge' | 'confirmEnroll' | 'delete';

/** One way to prove a login; the back end lists all that the account may use. */
export interface Authenticator {
  /** Whether it is the one in use. */
  active: boolean;
  /** "oob": a code that is sent; "otp": a code from an app. */
  authenticatorType: 'oob' | 'otp';
  authenticatorId: MfaMethod;
  /** Where a code is sent to. */
  name?: string;
  oobChannel?: string;
}

export type ChallengeResult =
  { challengeType: 'oob'; oobCode: string } | { challengeType: 'otp'; reference: string };

export type AssociateResult =
  | { authenticatorType: 'oob'; oobCode: string; oobChannel: string }
  | { authenticatorType: 'otp'; barcodeUri: string; secret?: string; reference?: string };

/** Tries left after a refused code: none when the back end does not say. Nothing while no code was refused. */
export const getRemainingTries = (error: unknown): number | undefined => {
  const data = (error as { data?: unknown } | undefined)?.data;
  if (!isInvalidMfaError(data)) return undefined;
  return Number.parseInt(data.rateLimitRemaining ?? '', 10) || 0;
};
