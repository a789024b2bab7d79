import { getConfig } from '@/app/config/config';
import { parseAddress } from './parseAddress';

/** A phone's keyboard begins the scheme with a capital. */
const external = /^[a-z][a-z0-9+.-]*:\/\//i;
/** Addresses that mean the same everywhere: they never belong to the portal. */
const standalone = /^(#|mailto:|tel:|sms:|blob:)/i;
const embeddedImage = /^data:image\//i;
const linkAttribute = /(href|src)=(["'])([\s\S]*?)\2/g;

/** Everything around the public address of the customer's portal. */
export const LinkService = {
  getPublicUrl(): string {
    return getConfig().endpoint ?? '';
  },

  isExternal(link?: string | null): boolean {
    return !!link && external.test(link);
  },

  /** Compares parsed addresses: the portal's address may also stand inside another site's link. */
  isToPublicUrl(link?: string | null): boolean {
    if (!link) return false;
    const publicUrl = LinkService.getPublicUrl();
    if (!publicUrl) return true;
    const target = parseAddress(link);
    const portal = parseAddress(publicUrl);
    if (!target || !portal) return false;
    const folder = portal.pathname.replace(/\/$/, '');
    return (
      target.origin === portal.origin &&
      (target.pathname === folder || target.pathname.startsWith(`${folder}/`))
    );
  },

  forceExternal(link?: string | null): string {
    if (!link) return '';
    if (LinkService.isExternal(link) || standalone.test(link)) return link;
    if (link.startsWith('//')) return `https:${link}`;
    const publicUrl = LinkService.getPublicUrl();
    if (!publicUrl) return link;
    // Without the slash a link such as "@other.site" would change the host.
    return /^[/?]/.test(link) ? publicUrl + link : `${publicUrl}/${link}`;
  },

  forceExternalInHtml(html?: string | null): string {
    if (!html) return '';
    return html.replace(linkAttribute, (attribute, name: string, quote: string, link: string) =>
      name === 'src' && embeddedImage.test(link)
        ? attribute
        : `${name}=${quote}${LinkService.forceExternal(link)}${quote}`,
    );
  },
};
