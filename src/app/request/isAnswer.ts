/** Whether a failed request was answered. If not, nobody knows whether it arrived, and what it has changed. */
export const isAnswer = (error: unknown) =>
  typeof (error as { status?: unknown } | undefined)?.status === 'number';

/** Whether the server has said no. One that fails, or one in between that gives up, says nothing about what was stored. */
export const isRefusal = (error: unknown) => isAnswer(error) && (error as { status: number }).status < 500;

/** Whether the server keeps what was asked for from this user: it belongs to somebody else. */
export const isForeign = (error: unknown) => isAnswer(error) && (error as { status: number }).status === 403;

/** Whether the server says that what was asked for is no longer there. */
export const isGone = (error: unknown) =>
  isAnswer(error) && [404, 410].includes((error as { status: number }).status);
