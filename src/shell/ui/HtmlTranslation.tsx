import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { asMarkup } from '@/app/text/asMarkup';
import { SafeHtml } from './SafeHtml';

interface HtmlTranslationProps {
  /** Of several keys the first that has a text. */
  code: string | string[];
  options?: Record<string, unknown>;
  className?: string;
}

/** A translation that holds markup. */
export const HtmlTranslation = memo(({ code, options = {}, className }: HtmlTranslationProps) => {
  const { t } = useTranslation();
  return <SafeHtml html={t(code, { ...options, ...asMarkup })} className={className} />;
});
