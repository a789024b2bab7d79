/** Fails when no answer comes within so many ms: a call to the phone may get lost. */
export const answerWithin = async <Answer>(patience: number, ask: () => Answer | Promise<Answer>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer')), patience);
  });
  try {
    return await Promise.race([ask(), end]);
  } finally {
    clearTimeout(timer);
  }
};
