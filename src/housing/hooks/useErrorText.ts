import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import type { Translatable } from '@/app/request/translatable';
import type { Outcome } from '@/app/request/useChange';
import { useTexts } from '@/translations/hasText';

/** What the back end says of a failed request, or the general text. */
export const useErrorText = () => {
  const texts = useTexts();
  return useCallback(
    (error: unknown, values: Record<string, unknown> = {}) => {
      const { data } = (error ?? {}) as { data?: { translatable?: Translatable } };
      return data?.translatable?.translate(texts, values) || texts.t('error_sender', values);
    },
    [texts],
  );
};

/** Why a change was refused, or that nobody knows whether it arrived; markup. */
export const useOutcomeText = () => {
  const { t } = useTranslation();
  const errorText = useErrorText();
  return (outcome: Outcome<unknown>, values?: Record<string, unknown>) =>
    outcome.state === 'refused' ? errorText(outcome.error, values) : t('changeOutcomeUnknown');
};

/** The same for a short message, which can't show markup. */
export const useOutcomeMessage = () => {
  const outcomeText = useOutcomeText();
  return (outcome: Outcome<unknown>, values?: Record<string, unknown>) =>
    new DOMParser().parseFromString(outcomeText(outcome, values), 'text/html').body.textContent.trim();
};
