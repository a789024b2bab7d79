import DOMPurify, { type Config } from 'dompurify';
import { parseAddress } from '@/app/browser/parseAddress';
import { toNameInText } from './nameInText';
import { isScriptAddress } from './scriptAddress';

/** Elements of the design system that show something in their place, and nowhere else. */
const inPlace =
  /^vox-(accordion|accordion-group|alert|badge|badge-group|button|button-group|card|content-reveal|divider|icon|item|link|link-cta|table)$/;

const config: Config = {
  USE_PROFILES: { html: true },
  ADD_TAGS: ['iframe'],
  // Rules for the whole page, and values sent to anywhere.
  FORBID_TAGS: ['style', 'form'],
  ADD_ATTR: ['target', 'allowfullscreen', 'frameborder'],
  // They show something above the whole page.
  FORBID_ATTR: ['popover', 'popovertarget', 'command', 'commandfor'],
  // Links may open other apps: "whatsapp://send?phone=…".
  ALLOW_UNKNOWN_PROTOCOLS: true,
  CUSTOM_ELEMENT_HANDLING: {
    tagNameCheck: inPlace,
    attributeNameCheck: /^(?!on|(autofocus|auto-?submit)$)/i,
  },
};

/**
 * Attributes that name an element, or others by their names. Scripts find elements by these, also as properties of the
 * window: those of a text are kept apart. The `name` of a design system's element is its own.
 */
const naming =
  /^(id|name|for|headers|list|usemap|aria-(controls|describedby|details|flowto|labelledby|owns))$/;

/** Any other page in a frame could take the focus, and with it what the user types elsewhere in the app. */
const player = /^https?:\/\/((www\.)?youtube(-nocookie)?\.com\/embed|player\.vimeo\.com\/video)[/?]/;

const toLink = (frame: Element, { href, host }: URL) => {
  const link = frame.ownerDocument.createElement('a');
  link.href = href;
  link.textContent = frame.getAttribute('title')?.trim() || host;
  return link;
};

const createPurifier = () => {
  const purifier = DOMPurify();
  purifier.addHook('uponSanitizeAttribute', ({ localName }, attribute) => {
    const { attrName, attrValue } = attribute;
    // An element of the design system may take an address under any name.
    if (isScriptAddress(attrValue)) attribute.keepAttr = false;
    // The app doesn't know the address that the text leaves room for.
    if (attrName === 'href' && attrValue.includes('{{')) attribute.keepAttr = false;
    const isOwnName = attrName === 'name' && inPlace.test(localName);
    if (naming.test(attrName) && !isOwnName) attribute.attrValue = toNameInText(attrValue);
  });
  purifier.addHook('afterSanitizeAttributes', (element) => {
    if (element.getAttribute('target') === '_blank') element.setAttribute('rel', 'noopener');
    const { style } = element as HTMLElement;
    if (style?.position === 'fixed') style.removeProperty('position');
    if (element.nodeName !== 'IFRAME') return;
    const address = parseAddress((element.getAttribute('src') ?? '').replace(/^\/\//, 'https://'));
    if (!address || !/^https?:$/.test(address.protocol)) return element.remove();
    if (!player.test(address.href)) return element.replaceWith(toLink(element, address));
    // Older texts name no scheme, or one that browsers refuse in a frame.
    address.protocol = 'https:';
    element.setAttribute('src', address.href);
    // A video plays, also on the full screen; it never takes the app's place, nor asks for the camera in its name.
    element.setAttribute('sandbox', 'allow-forms allow-scripts allow-same-origin');
    element.setAttribute('allow', 'autoplay; encrypted-media; fullscreen; picture-in-picture');
  });
  return purifier;
};

let purifier: ReturnType<typeof createPurifier> | undefined;

/**
 * Markup from the portal, a back end or a push message, safe to put into the page, and without effect on what stands
 * around it. Clean the finished text: a value inserted afterwards would slip through.
 */
export const sanitizeHtml = (markup: string): string => {
  purifier ??= createPurifier();
  return purifier.sanitize(markup, config);
};
