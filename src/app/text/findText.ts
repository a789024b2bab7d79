import type { i18n } from 'i18next';

export type Texts = Pick<i18n, 't' | 'exists'>;

/** The text of the first of the keys that has one. A key can also name a group of texts, which is no text. */
export const findText = (
  { t, exists }: Texts,
  key: string | string[],
  values: Record<string, unknown> = {},
): string | undefined => {
  if (!exists(key, values)) return undefined;
  const found: unknown = t(key, { ...values, returnObjects: true });
  return typeof found === 'string' ? found : undefined;
};
