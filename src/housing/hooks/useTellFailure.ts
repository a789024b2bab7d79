import type { Outcome } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { endSentence } from '@/app/text/endSentence';
import { useOutcomeMessage } from './useErrorText';

/** Tells in a short message that a change was refused, and why; or that nobody knows whether it arrived. */
export const useTellFailure = () => {
  const dispatch = useAppDispatch();
  const outcomeMessage = useOutcomeMessage();
  return (outcome: Outcome<unknown>, title: string, values?: Record<string, unknown>) => {
    const text = outcomeMessage(outcome, values);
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
