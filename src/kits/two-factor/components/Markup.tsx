import { sanitizeHtml } from '@/app/markup/sanitizeHtml';
import '@/app/markup/outsideText.css';

interface Props {
  /** A text of the kits, or of the portal. */
  html: string;
  slot?: string;
}

export const Markup = ({ html, slot }: Props) => (
  // biome-ignore lint/security/noDangerouslySetInnerHtml: cleaned here, with the values already in
  <div slot={slot} className="outside-text" dangerouslySetInnerHTML={{ __html: sanitizeHtml(html) }} />
);
