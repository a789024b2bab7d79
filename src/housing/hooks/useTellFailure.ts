import type { Outcome } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { endSentence } from '@/app/text/endSentence';
import { useOutcomeText } from './useErrorText';

/** Texts of the back end's reasons can be markup; a short message can't. */
const toPlainText = (html: string) =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent.trim();

/** Tells in a short message that a change was refused, and why; or that nobody knows whether it arrived. */
export const useTellFailure = () => {
  const dispatch = useAppDispatch();
  const outcomeText = useOutcomeText();
  return (outcome: Outcome<unknown>, title: string, values?: Record<string, unknown>) => {
    const text = toPlainText(outcomeText(outcome, values));
    dispatch(
      toastSetMessage({
        message: outcome.state === 'refused' ? `${endSentence(title)} ${text}` : text,
        type: outcome.state === 'refused' ? ToastType.ERROR : ToastType.WARNING,
        duration: 5000,
        includeClose: true,
      }),
    );
  };
};
