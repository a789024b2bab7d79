import { sanitizeHtml } from '@/app/markup/sanitizeHtml';

interface Props {
  /** A text of the kits, or of the portal. */
  html: string;
  slot?: string;
}

export const Markup = ({ html, slot }: Props) => (
  // biome-ignore lint/security/noDangerouslySetInnerHtml: cleaned here, with the values already in
  <div slot={slot} dangerouslySetInnerHTML={{ __html: sanitizeHtml(html) }} />
);
