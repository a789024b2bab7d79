import { getQyConfig } from '@/app/config/config';
import { Translatable } from '@/app/request/translatable';
import type { AuthenticationDecorator, TokenPair } from '@/app/session/authenticationService';

interface PasswordlessAnswer {
  token: string;
  message?: string;
  code?: string | number;
}

interface TokenAnswer {
  token: string;
  refresh_token: string;
  message?: string;
}

/** What the home seekers' app does its own way when it logs somebody in. */
export const authenticationServiceDecoratorQY = {
  async exchangeCode(): Promise<TokenPair> {
    throw new Error('Not yet implemented for qy-app');
  },

  /** Logs in with a one-time password that the back end gave out for this purpose. */
  async passwordlessLogin(productCode: string, username: string, otp: string): Promise<{ token: string }> {
    const response = await fetch(
      `${getQyConfig().qabEndpoint}/v1/${productCode}/account/token/passwordless`,
      { method: 'POST', body: JSON.stringify({ username, otp }) },
    );
    const answer = (await response.json()) as PasswordlessAnswer;
    if (!response.ok) throw new Error(`${answer.message} (${answer.code})`);
    return { token: answer.token };
  },

  async handleResponse(response: Response): Promise<TokenPair> {
    const answer = (await response.json()) as TokenAnswer;
    if (response.ok) return { authToken: answer.token, refreshToken: answer.refresh_token };
    throw answer.message ? new Translatable(answer.message, answer.message) : new Error('Login failed');
  },
} satisfies AuthenticationDecorator & Record<string, unknown>;
