/*
 * Answers the portal's JSON endpoints and serves pictures and PDF files, with one HTML page for
 * paths that no other route claims. Content and structure are built once per createPortal call and
 * shared by later requests, while sessions go through the token functions passed in. Hono tries
 * handlers in the order they were added, so the "*" route has to stay last: placed earlier, it
 * would answer for the GET routes after it.
 */
import { Hono } from 'hono';
import { createPage } from '../elsewhere/page';
import { filterAndSortConfiguration, portalConfiguration } from './configuration';
import { createContent } from './content';
import { findNodes } from './knowledgeBase';
import { createPdf } from './pictures/pdf';
import { takePhoto } from './pictures/photo';
import { findPicture } from './pictures/pictures';
import { translations } from './translations';

/** The part of the services' shared world that the portal uses. */
interface World {
  addresses: { portal: string; elsewhere: string };
  tokens: {
    issue(zoekendeId: number, options?: { use?: 'refresh' | 'conversational' }): string;
    /**
     * Callers rely on undefined for a token that does not verify; they test the result and do not
     * catch errors.
     */
    verify(header: string | undefined, use?: 'refresh'): { sub: string } | undefined;
  };
}

/** Sent without a session: logging in again would not help. Every other code asks for a fresh token. */
const NO_SESSION = 1723115368;
/**
 * Sent when an Authorization header is present but does not verify.
 */
const TOKEN_EXPIRED = 1723115367;

const KNOWLEDGE_BASE = '1611744861';

const pictureCache = { 'Cache-Control': 'max-age=86400' };

/** The customer's website: content, settings and pictures of the app, and the pages its links lead to. */
export const createPortal = ({ addresses, tokens }: World) => {
  const { content, structure } = createContent(addresses.portal, addresses.elsewhere);
  const app = new Hono();

  app.get('/portal/core/frontend/getcontent/format/json', (context) => context.json({ content }));
  app.get('/portal/core/frontend/getstructure/format/json', (context) => context.json({ structure }));

  app.get('/portal/core/frontend/getportalconfiguration/format/json', (context) =>
    context.json({ result: portalConfiguration }),
  );
  // Cuts the locale to its first two letters, so "de_DE" asks for "de". The translations route
  // below looks up the full locale instead.
  app.get('/portal/:kind/frontend/getfilterandsortconfiguration/format/json', (context) => {
    const language = context.req.header('X-Portal-Language')?.slice(0, 2) ?? 'nl';
    return context.json(filterAndSortConfiguration(context.req.param('kind'), language));
  });
  app.get('/v1/norvo-sitepackage/settings.json', (context) =>
    context.json({ tx_norvositepackage: { googleTranslate: '1' } }),
  );

  // A missing header means nl_NL, but a locale without translations gives an empty list.
  app.get('/portal/core/frontend/gettranslations/format/json', (context) =>
    context.json({ result: translations[context.req.header('X-Portal-Language') ?? 'nl_NL'] ?? [] }),
  );
  app.get('/portal/rest/frontend/json/core/frontend/getjsontranslations', (context) => {
    const authorization = context.req.header('Authorization');
    if (!tokens.verify(authorization)) {
      return context.json({ errorCode: authorization ? TOKEN_EXPIRED : NO_SESSION }, 400);
    }
    const language = context.req.query('lang') ?? '';
    // The underscore makes the match end at the language part: "en" finds a name such as "en_GB",
    // while "e" finds none. Without a match the answer is in Dutch.
    const locale = Object.keys(translations).find((name) => name.startsWith(`${language}_`)) ?? 'nl_NL';
    return context.json(translations[locale]!);
  });

  app.post('/portal/rest/frontend/json/account/frontend/refreshAccessToken', async (context) => {
    const { refreshToken } = await context.req.json<{ refreshToken?: string }>();
    const claims = tokens.verify(refreshToken, 'refresh');
    if (!refreshToken || !claims) return context.json({ message: 'The refresh token is not valid.' }, 401);
    // The subject holds the id after its first colon, so "zoekende:7" gives 7. The caller gets its
    // refresh token back unchanged, next to two new tokens for this id.
    const id = Number(claims.sub.split(':')[1]);
    return context.json({
      accessToken: tokens.issue(id),
      refreshToken,
      conversationalToken: tokens.issue(id, { use: 'conversational' }),
    });
  });

  // Logs the visitor in and sends them on to the page they asked for.
  app.get('/portal/account/frontend/exchangeotp/format/json', (context) => {
    const target = context.req.query('redirectUri') ?? '/';
    // A relative target such as "/offers" resolves against the portal's address. The canParse
    // check keeps new URL from throwing; an unreadable target leaves an empty protocol, which
    // fails the test below and ends in a 400.
    const { href, protocol } = URL.canParse(target, addresses.portal)
      ? new URL(target, addresses.portal)
      : { href: '', protocol: '' };
    return /^https?:$/.test(protocol)
      ? context.redirect(href)
      : context.json({ message: 'The page to go to is not valid.' }, 400);
  });

  app.get('/', (context) => {
    const { type, action, nodes = '', language = '0' } = context.req.query();
    if (type !== KNOWLEDGE_BASE) return context.html(createPage('Klantportaal', context.req.url));
    if (action !== 'nodes') return context.json({});
    // "12,15" becomes [12, 15]. An absent list is not empty but [0], because splitting an empty
    // text gives one empty part and Number turns that into 0.
    return context.json(findNodes(nodes.split(',').map(Number), Number(language), addresses.elsewhere));
  });

  app.get('*', async (context) => {
    // Captures the last segment and ignores the folders before it: "/portal/uploads/a/b/x.jpg"
    // gives "x.jpg". A path that ends in a slash has no file name and gets the page.
    const file = /^\/+(?:portal\/+uploads|afbeeldingen)\/+(?:.*\/)?([^/]+)$/.exec(context.req.path)?.[1];
    if (!file) return context.html(createPage('Klantportaal', context.req.url));
    if (file.endsWith('.pdf')) {
      return context.body(createPdf(file), 200, { ...pictureCache, 'Content-Type': 'application/pdf' });
    }
    // Matches ".svg" anywhere in the name, so "icon.svg.png" is also answered as SVG. Other names
    // that are not PDFs get a JPEG, whatever their extension.
    const [type, picture] = file.includes('.svg')
      ? ['image/svg+xml', findPicture(file).svg]
      : ['image/jpeg', await takePhoto(file)];
    return context.body(picture, 200, { ...pictureCache, 'Content-Type': type });
  });

  return app;
};
