import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeHtml } from './SafeHtml';

interface HtmlTranslationProps {
  code: string;
  options?: Record<string, unknown>;
  className?: string;
}

/** Values are no markup: they show as they were typed. */
const interpolation = { escapeValue: true };

/** A translation that holds markup. */
export const HtmlTranslation = memo(({ code, options = {}, className }: HtmlTranslationProps) => {
  const { t } = useTranslation();
  return <SafeHtml html={t(code, { ...options, interpolation })} className={className} />;
});
