import { memo } from 'react';
import { asMarkup } from '@/app/text/asMarkup';
import { useOptionalText } from '@/translations/hasText';
import { SafeHtml } from './SafeHtml';

interface HtmlTranslationProps {
  /** Of several keys the first that has a text. */
  code: string | string[];
  options?: Record<string, unknown>;
  className?: string;
}

/** A translation that holds markup; a key without one shows nothing. */
export const HtmlTranslation = memo(({ code, options = {}, className }: HtmlTranslationProps) => {
  const text = useOptionalText()(code, { ...options, ...asMarkup });
  return text ? <SafeHtml html={text} className={className} /> : null;
});
