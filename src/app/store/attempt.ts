/** In ms. */
const PATIENCE = 3000;

/** Runs a step that must not keep the next ones from running, neither by a failure nor by never ending. */
export const attempt = async (name: string, run: () => unknown) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer')), PATIENCE);
  });
  try {
    await Promise.race([run(), end]);
  } catch (error) {
    console.error(`Failed to ${name}`, error);
  } finally {
    clearTimeout(timer);
  }
};
