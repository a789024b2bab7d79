/** What is asked of the token endpoint: a login, its second step, or the right to change that step. */
export interface LoginGrantRequest {
  grantType: 'password' | 'mfa_oob' | 'mfa_otp' | 'refresh_token';
  clientId?: string;
  username?: string;
  password?: string;
  /** Separated by blanks. */
  scope?: string;
  audience?: string;
  refreshToken?: string;
  /** Stands for a login or a change that waits for its code. */
  mfaToken?: string;
  /** The sent code's challenge, and the code itself. */
  oobCode?: string;
  bindingCode?: string;
  /** The authenticator app's challenge, and its code. */
  reference?: string;
  otp?: string;
}

export interface LoginResult {
  accessToken: string;
  refreshToken?: string;
}

export interface LoginAnswer {
  access_token: string;
  refresh_token?: string;
}

export type MfaErrorBody =
  | { error: 'mfa_required'; mfa_token: string }
  | { error: 'invalid_grant' }
  | { error: 'invalid_mfa'; rateLimitRemaining?: string };

const isErrorBody =
  <Code extends MfaErrorBody['error']>(code: Code) =>
  (value: unknown): value is Extract<MfaErrorBody, { error: Code }> =>
    typeof value === 'object' && value !== null && 'error' in value && value.error === code;

export const isMfaRequiredError = isErrorBody('mfa_required');
export const isInvalidGrantError = isErrorBody('invalid_grant');
export const isInvalidMfaError = isErrorBody('invalid_mfa');

const memberNames: Record<keyof LoginGrantRequest, string> = {
  grantType: 'grant_type',
  clientId: 'client_id',
  username: 'username',
  password: 'password',
  scope: 'scope',
  audience: 'audience',
  refreshToken: 'refresh_token',
  mfaToken: 'mfa_token',
  oobCode: 'oob_code',
  bindingCode: 'binding_code',
  reference: 'reference',
  otp: 'otp',
};

export const toGrantBody = (request: LoginGrantRequest): Record<string, string> =>
  Object.fromEntries(
    Object.entries(request).flatMap(([member, value]) =>
      value ? [[memberNames[member as keyof LoginGrantRequest], value]] : [],
    ),
  );
