/*
 * Runs the login hook against a fake token request whose outcome each test picks, so no server
 * takes part. `logInWith` renders the hook, logs in and checks on the way what was requested. The
 * tests then compare the answer, or the failure that the hook made of the refusal.
 */
import { describe, expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { Translatable } from '@/app/request/translatable';
import { type RequestGrant, useLogin } from './useLogin';

describe('a login', () => {
  const logInWith = async (outcome: Promise<{ accessToken: string; refreshToken?: string }>) => {
    const requestGrant = vi.fn<RequestGrant>(() => ({ unwrap: () => outcome }));
    const { result } = await renderHook(() => useLogin(requestGrant));
    // Runs after success and after failure alike, so the refusals check the request too; a failed
    // expectation here rejects the returned promise.
    const answer = result.current('zoeker', 'secret').finally(() => {
      expect(requestGrant).toHaveBeenCalledExactlyOnceWith({
        grantType: 'password',
        clientId: 'tqe',
        username: 'zoeker',
        password: 'secret',
      });
    });
    return answer;
  };

  it('gives tokens', async () => {
    expect(await logInWith(Promise.resolve({ accessToken: 'a', refreshToken: 'b' }))).toEqual({
      authToken: 'a',
      refreshToken: 'b',
    });
  });

  it('gives what the second factor needs', async () => {
    const refusal = { status: 403, data: { error: 'mfa_required', mfa_token: 'm' } };
    expect(await logInWith(Promise.reject(refusal))).toEqual({ mfaToken: 'm' });
  });

  it.each([
    ['wrong credentials', { status: 400, data: { error: 'invalid_grant' } }, 'Invalid credentials.'],
    [
      'an ended registration',
      { status: 422, data: { errors: [{ code: 'INS-INLOG-UITG' }] } },
      'error_ins-inlog-uitg',
    ],
    ['a failing server', { status: 502, data: '<html>' }, 'login.errorMessage'],
    ['no connection', { status: 'FETCH_ERROR', error: 'TypeError' }, 'login.errorMessage'],
    [
      'a second factor without its token',
      { status: 403, data: { error: 'mfa_required' } },
      'login.errorMessage',
    ],
  ])('has a text for the user when it fails: %s', async (_, refusal, code) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    // Turns the rejection into a value, so that its class and its code can both be checked. A
    // login that wrongly succeeded would yield tokens, which the class check refuses.
    const failure = await logInWith(Promise.reject(refusal)).catch((error) => error);
    expect(failure).toBeInstanceOf(Translatable);
    expect(failure.code).toBe(code);
  });

  it('fails without a refresh token', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    await expect(logInWith(Promise.resolve({ accessToken: 'a' }))).rejects.toMatchObject({
      code: 'login.errorMessage',
    });
  });
});
