import DOMPurify, { type Config } from 'dompurify';
import { isScriptAddress } from './scriptAddress';

const config: Config = {
  ADD_TAGS: ['iframe'],
  // Rules for the whole page, and values sent to anywhere.
  FORBID_TAGS: ['style', 'form'],
  ADD_ATTR: ['target', 'allow', 'allowfullscreen', 'frameborder', 'sandbox'],
  // Links may open other apps: "whatsapp://send?phone=…".
  ALLOW_UNKNOWN_PROTOCOLS: true,
  CUSTOM_ELEMENT_HANDLING: { tagNameCheck: /^vox-(?!(form|upload)$)/, attributeNameCheck: /^(?!on)/i },
};

const createPurifier = () => {
  const purifier = DOMPurify();
  purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
    // An element of the design system may take an address under any name.
    if (isScriptAddress(attribute.attrValue)) attribute.keepAttr = false;
  });
  purifier.addHook('afterSanitizeAttributes', (element) => {
    if (element.getAttribute('target') === '_blank') element.setAttribute('rel', 'noopener');
    const { style } = element as HTMLElement;
    if (style?.position === 'fixed') style.removeProperty('position');
    const isFrame = element.nodeName === 'IFRAME';
    if (isFrame && !/^https:\/\//i.test(element.getAttribute('src') ?? '')) element.remove();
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
