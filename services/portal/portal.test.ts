/*
 * Tests the portal from outside by sending requests to one portal object in memory, and checks its
 * content and translations directly. Stand-alone addresses and simple readable tokens are passed
 * in, so the tests need no server or signing. Pages are compared with the menu structure, texts
 * with the English ones, and pictures and leaflets are opened with libraries that read such files.
 */
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import sharp from 'sharp';
import { describe, expect, it } from 'vitest';
import builtInTexts from '../../src/translations/resources/nl/portalLocal.json' with { type: 'json' };
import { createContent } from './content';
import { createPortal } from './portal';
import { translations } from './translations';

const addresses = { portal: 'http://portal-test.localhost', elsewhere: 'http://elsewhere.localhost' };
/**
 * A token is its use and an id, such as "access:7". Checking one strips "Bearer ", compares the
 * use and yields the subject "zoekende:7"; a text such as "expired" has no such prefix and yields
 * undefined.
 */
const tokens = {
  issue: (id: number, { use = 'access' }: { use?: string } = {}) => `${use}:${id}`,
  verify: (header = '', use = 'access') =>
    header.replace('Bearer ', '').startsWith(`${use}:`)
      ? { sub: `zoekende:${header.split(':')[1]}` }
      : undefined,
};
const portal = createPortal({ addresses, tokens });

interface Node {
  id: number;
  subs?: Node[] | Record<string, Node>;
}

describe('content', () => {
  const { content, structure } = createContent(addresses.portal, addresses.elsewhere);
  // Collects the id of a node and those of all its descendants. Object.values copes with both
  // forms of subs, the list and the record, and a node without subs ends the recursion.
  const idsBelow = (node: Node): number[] => [node.id, ...Object.values(node.subs ?? {}).flatMap(idsBelow)];
  const reachable = new Set(Object.values(structure as Record<string, Node>).flatMap(idsBelow));

  it.each([
    'onboarding',
    'footer-menu',
    'forgot-username-link',
    'forgot-password-link',
    'register-link',
    'contact',
    'profiel',
    'meer',
    'inschrijving-verlopen',
    'chat',
    'change-login-method',
    'deactivate-session',
    'logout',
    'language-switch',
    'notification-settings',
  ])('has a page for "%s"', (slug) => {
    // The slug is given in an array so that it is taken as one key and not as a path.
    expect(structure).toHaveProperty([slug]);
  });

  it.each(['nl', 'en', 'de', 'fr', 'fi'])(
    'has every page in the language %s, and no link to a missing one',
    (language) => {
      const pages = content[language]!;
      // Comparing sets works both ways: a page missing from a language fails, and so does a page
      // that the structure does not lead to.
      expect(new Set(Object.keys(pages).map(Number))).toEqual(reachable);
      const text = JSON.stringify(pages);
      // Links appear in three forms, and each has its own group in the pattern, so one group per
      // match is filled; that is why the loop looks for the first one with a value.
      const links = [
        ...text.matchAll(/"(?:uid|shortcut)":(\d+)|\/content\/(\d+)|"type":"internal","link":"(\d+)"/g),
      ];
      // If the pattern stopped matching, the loop below would pass without checking anything; this
      // line prevents that.
      expect(links.length).toBeGreaterThan(5);
      for (const [, ...found] of links) expect(pages).toHaveProperty([found.find(Boolean)!]);
    },
  );
});

describe('texts', () => {
  // Takes the placeholders and tags out of a text, sorted because word order differs between
  // languages: "{{ name }} <b>x</b>" gives "</b", "<b" and "{{ name". A text without them gives an
  // empty list.
  const valuesOf = (text: string) => (text.match(/{{\s*[\w.]+|%\w+%|<\/?\w+/g) ?? []).sort();

  it.each(['de_DE', 'fr_FR', 'fi_FI'])('%s says all that the English ones say', (locale) => {
    const texts = translations[locale]!;
    for (const [key, english] of Object.entries(translations.en_GB!)) {
      // The key is passed along as a message, so that a failure tells which text is wrong.
      expect(valuesOf(texts[key]!), key).toEqual(valuesOf(english));
      // Longer texts are never the same in two languages.
      if (english.split(' ').length > 3) expect(texts[key]).not.toBe(english);
    }
  });

  it('has a Dutch text for each English one, as that would show otherwise', () => {
    // Keys are compared in lower case on both sides, and Dutch may have more texts than English,
    // but not fewer.
    const dutch = Object.keys({ ...builtInTexts, ...translations.nl_NL }).map((key) => key.toLowerCase());
    expect(dutch).toEqual(
      expect.arrayContaining(Object.keys(translations.en_GB!).map((key) => key.toLowerCase())),
    );
  });
});

describe('session', () => {
  const texts = (headers: Record<string, string>) =>
    portal.request('/portal/rest/frontend/json/core/frontend/getjsontranslations?lang=nl', { headers });

  it('asks for a fresh token, except of a visitor who has none', async () => {
    const expired = await texts({ Authorization: 'Bearer expired' });
    expect(expired.status).toBe(400);
    // The code that a visitor without a token gets must not appear for an expired one, as the two
    // cases have to be told apart.
    expect(await expired.json()).not.toEqual({ errorCode: 1723115368 });
    expect(await (await texts({})).json()).toEqual({ errorCode: 1723115368 });
    expect((await texts({ Authorization: 'Bearer access:7' })).status).toBe(200);
  });

  it.each([
    ['refresh:7', 200],
    ['access:7', 401],
    [undefined, 401],
  ])('answers the refresh token %s with %d', async (refreshToken, status) => {
    // JSON leaves out a key whose value is undefined, so the third case sends an empty object. The
    // second sends a token that is valid for another use, which must be refused as well.
    const response = await portal.request('/portal/rest/frontend/json/account/frontend/refreshAccessToken', {
      method: 'POST',
      body: JSON.stringify({ refreshToken }),
    });
    expect(response.status).toBe(status);
    if (status === 200) {
      expect(await response.json()).toEqual({
        accessToken: 'access:7',
        refreshToken: 'refresh:7',
        conversationalToken: 'conversational:7',
      });
    }
  });

  it.each([
    ['/mijn-omgeving/', 'http://portal-test.localhost/mijn-omgeving/'],
    ['http://elsewhere.localhost/x?y=1', 'http://elsewhere.localhost/x?y=1'],
    ['javascript:alert(1)', null],
  ])('sends a visitor with a login link on to %s', async (redirectUri, location) => {
    // A path is completed with the portal's own address and a full address elsewhere is kept as it
    // is. For the last case no Location header is expected, which reads as null.
    const query = new URLSearchParams({ otp: '1', redirectUri });
    const response = await portal.request(`/portal/account/frontend/exchangeotp/format/json?${query}`);
    expect(response.headers.get('Location')).toBe(location);
  });
});

it.each([
  ['0', 'Inschrijven'],
  ['1', 'Registering'],
  ['7', 'Inschrijven'],
])('answers a question in language %s', async (language, title) => {
  // Node 999 is asked for along with node 2 but must be left out of the answer, hence a single
  // title. Language 7 is expected to give the same Dutch title as 0.
  const query = `type=1611744861&action=nodes&nodes=2,999&customer=Website&token=&language=${language}`;
  const nodes = (await (await portal.request(`/?${query}`)).json()) as { title: string }[];
  expect(nodes.map((node) => node.title)).toEqual([title]);
});

describe('pictures', () => {
  it.each([
    ['/portal/uploads/w101-1.jpg.582f388', 582, 388],
    ['//portal/uploads//w101-1.jpg.150f150', 150, 150],
    ['/portal/uploads/w101-1.jpg.2000m2000', 2000, 1333],
    ['/afbeeldingen/w101-1.jpg', 900, 600],
  ])('%s is %d by %d', async (path, width, height) => {
    // A drawing is 900 by 600: an "f" size is taken exactly, even when it is square, while an "m"
    // size keeps the proportions and so becomes 1333 high. The second path also shows that doubled
    // slashes are accepted.
    const response = await portal.request(path);
    expect(response.headers.get('Content-Type')).toBe('image/jpeg');
    expect(await sharp(await response.arrayBuffer()).metadata()).toMatchObject({ width, height });
  });

  it('makes a readable leaflet of three pages', async () => {
    const data = new Uint8Array(await (await portal.request('/portal/uploads/w101-plan.pdf')).arrayBuffer());
    const document = await getDocument({ data, verbosity: 0 }).promise;
    expect(document.numPages).toBe(3);
    const { items } = await (await document.getPage(1)).getTextContent();
    // The "²" lies outside ASCII, so finding it shows that the bytes written agree with the
    // encoding named in the fonts.
    expect(items).toContainEqual(expect.objectContaining({ str: 'Woonkamer 28 m²' }));
  });
});
