import { answerWithin } from '@/app/platform/answerWithin';

/** In ms. */
const PATIENCE = 3000;

/** Runs a step that must not keep the next ones from running, neither by a failure nor by never ending. */
export const attempt = async (name: string, run: () => unknown) => {
  try {
    await answerWithin(PATIENCE, run);
  } catch (error) {
    console.error(`Failed to ${name}`, error);
  }
};
