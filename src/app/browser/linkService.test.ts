/*
 * Pins down how links are classified, completed and matched against the portal's address, mostly
 * with tables of a link and its expected result. LinkService reads that address from the
 * configuration at each call, so a test can replace it and see the effect at once. The hook before
 * each test puts the usual one back, which keeps the tests independent of their order.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { LinkService } from './linkService';

const portal = 'https://portal.example.org';
const setPortal = (endpoint: string) => setEnvironmentConfig({ endpoint } as EnvironmentConfig);

beforeEach(() => setPortal(portal));

describe('LinkService', () => {
  // What counts is a scheme followed by "://", in either case: "mailto:x" lacks the slashes and
  // "//place/x" the scheme.
  it.each([
    ['web://place/x', true],
    ['mailto:x', false],
    ['//place/x', false],
    ['Https://www.place.nl', true],
    ['/content/5', false],
    [undefined, false],
  ])('isExternal(%s) is %s', (link, expected) => expect(LinkService.isExternal(link)).toBe(expected));

  // A script address has no "://" and is no standalone kind, so it ends up as a harmless-looking
  // path under the portal.
  it.each([
    ['/pagina', `${portal}/pagina`],
    ['?id=5', `${portal}?id=5`],
    ['pagina', `${portal}/pagina`],
    ['@evil.example/x', `${portal}/@evil.example/x`],
    ['.evil.example/x', `${portal}/.evil.example/x`],
    ['javascript:alert(1)', `${portal}/javascript:alert(1)`],
    ['web://other/x', 'web://other/x'],
    ['Https://www.place.nl', 'Https://www.place.nl'],
    ['//other.example/x', 'https://other.example/x'],
    ['mailto:a@b.nl', 'mailto:a@b.nl'],
    ['tel:0201234567', 'tel:0201234567'],
    ['#kosten', '#kosten'],
    ['', ''],
    [undefined, ''],
  ])('forceExternal(%s) is %s', (link, expected) => expect(LinkService.forceExternal(link)).toBe(expected));

  // In the last "evil" row the portal's name is mere user info before the "@", so the origins
  // differ.
  it.each([
    [`${portal}/x`, true],
    [portal, true],
    [`${portal}?a=b`, true],
    [`https://evil.example/?u=${portal}`, false],
    [`${portal}.evil.example/x`, false],
    [`${portal}@evil.example/x`, false],
    ['/x', false],
    ['', false],
  ])('isToPublicUrl(%s) is %s', (link, expected) => expect(LinkService.isToPublicUrl(link)).toBe(expected));

  it('keeps to the folder of a portal that has one', () => {
    setPortal(`${portal}/wonen`);
    expect(LinkService.isToPublicUrl(`${portal}/wonen/x`)).toBe(true);
    // The folder is "/wonen": a path must equal it or go on with "/", which "/wonend" does not.
    expect(LinkService.isToPublicUrl(`${portal}/wonend`)).toBe(false);
  });

  it('takes every link as its own without a portal', () => {
    setPortal('');
    expect(LinkService.isToPublicUrl('https://other.example')).toBe(true);
    expect(LinkService.forceExternal('pagina')).toBe('pagina');
  });

  it('makes the links and sources in markup absolute', () => {
    // Attribute names match in lower case only, so HREF keeps its relative link; the embedded
    // image stays as it is.
    const html = `<a href="/a">a</a><img src='b.png'><a href="web://x/y">c</a><a HREF="/d">d</a><img src="data:image/png;base64,AA">`;
    expect(LinkService.forceExternalInHtml(html)).toBe(
      `<a href="${portal}/a">a</a><img src='${portal}/b.png'><a href="web://x/y">c</a><a HREF="/d">d</a><img src="data:image/png;base64,AA">`,
    );
    expect(LinkService.forceExternalInHtml(undefined)).toBe('');
  });
});
