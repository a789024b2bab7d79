import { getConfig } from '@/app/config/config';

const getPublicUrl = () => getConfig().endpoint ?? '';

const isExternal = (link?: string) => /^[a-z][a-z\d+.-]*:\/\//.test(link ?? '');

/** Origins are compared, so that an address that merely mentions the portal doesn't pass for it. */
const isToPublicUrl = (link?: string) => {
  if (!link) return false;
  const publicUrl = getPublicUrl();
  if (!publicUrl) return true;
  if (!URL.canParse(link) || !URL.canParse(publicUrl)) return false;
  const target = new URL(link);
  const portal = new URL(publicUrl);
  const folder = portal.pathname.replace(/\/$/, '');
  return target.origin === portal.origin && `${target.pathname}/`.startsWith(`${folder}/`);
};

const forceExternal = (link?: string) => {
  if (!link) return '';
  const publicUrl = getPublicUrl();
  if (!publicUrl || isExternal(link)) return link;
  // Without the slash a link such as "@elsewhere.nl" would change the host.
  return /^[/?#]/.test(link) ? publicUrl + link : `${publicUrl}/${link}`;
};

/** Addresses such as "mailto:" and "data:" are complete as they are. */
const forceExternalInHtml = (markup?: string) =>
  (markup ?? '').replace(
    /(href|src)=("|')(.*?)\2/g,
    (attribute, name: string, quote: string, link: string) =>
      /^[a-z][a-z\d+.-]*:/i.test(link) ? attribute : `${name}=${quote}${forceExternal(link)}${quote}`,
  );

export const LinkService = { getPublicUrl, isExternal, isToPublicUrl, forceExternal, forceExternalInHtml };
