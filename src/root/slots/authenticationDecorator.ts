/*
 * Answers each code exchange with a rejected promise rather than tokens.
 */
import type { AuthenticationDecorator } from '@/app/session/authenticationService';

export const authenticationDecorator: AuthenticationDecorator = {
  exchangeCode: () => Promise.reject(new Error('Not yet implemented for qy-app')),
};
