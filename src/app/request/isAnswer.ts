/** Whether a failed request was answered. If not, nobody knows whether it arrived, and what it has changed. */
export const isAnswer = (error: unknown) =>
  typeof (error as { status?: unknown } | undefined)?.status === 'number';
