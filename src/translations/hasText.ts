import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { findText, type Texts } from '@/app/text/findText';

type Values = Record<string, unknown>;

export const useTexts = (): Texts => {
  const { i18n, t } = useTranslation();
  return useMemo(() => ({ t, exists: i18n.exists }), [i18n, t]);
};

/** Keys built from the back end's codes often have no text, or an empty one: what they label stays away then. */
export const hasText = (texts: Texts, key: string, values: Values = {}) =>
  Boolean(findText(texts, key, values));

export const useHasTranslation = () => {
  const texts = useTexts();
  return useCallback((key: string, values?: Values) => hasText(texts, key, values), [texts]);
};

/** Translates keys that may have no text; these give an empty one. */
export const useOptionalText = () => {
  const texts = useTexts();
  return useCallback(
    (key: string | string[], values?: Values) => findText(texts, key, values) ?? '',
    [texts],
  );
};

/** The text of an error's key; of one that nobody wrote a text for, the general one. */
export const errorText = (texts: Texts, key: string, values: Values = {}): string =>
  findText(texts, key, values) || texts.t('error_sender', values);
