import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';

/** Whether a failed request was answered. If not, nobody knows whether it arrived, and what it has changed. */
export const isAnswer = (error: unknown) =>
  typeof (error as { status?: unknown } | undefined)?.status === 'number';

/**
 * Whether the answer to a request for new tokens ends the login. A server that fails or is busy, and something in
 * between that answers, say nothing about it.
 */
export const isLoginOver = (error: FetchBaseQueryError) => {
  const status = error.status === 'PARSING_ERROR' ? error.originalStatus : Number(error.status);
  return status >= 400 && status < 500 && status !== 408 && status !== 429;
};

/** Whether the server has said no. One that fails, or one in between that gives up, says nothing about what was stored. */
export const isRefusal = (error: unknown) => isAnswer(error) && (error as { status: number }).status < 500;

/** Whether the server keeps what was asked for from this user: it belongs to somebody else. */
export const isForeign = (error: unknown) => isAnswer(error) && (error as { status: number }).status === 403;

/** Whether the server says that what was asked for is no longer there. */
export const isGone = (error: unknown) =>
  isAnswer(error) && [404, 410].includes((error as { status: number }).status);
