import { sanitizeHtml } from '@/app/markup/sanitizeHtml';

interface KitMarkupProps {
  html: string;
  slot?: string;
  className?: string;
}

/** A text of the kits with markup in it; its values were escaped when they were put in. */
export const KitMarkup = ({ html, ...props }: KitMarkupProps) => (
  // biome-ignore lint/security/noDangerouslySetInnerHtml: cleaned here
  <div {...props} dangerouslySetInnerHTML={{ __html: sanitizeHtml(html) }} />
);
