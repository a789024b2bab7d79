/*
 * Puts together the housing back end as one Hono app on top of the shared world. The order of
 * registration matters: the configuration and the login routes come before the session check and
 * so work without a token, while what is registered after it needs one. The session check turns
 * the token into the id of a home seeker, and handlers compare the id in a request with it through
 * mustBeOwn before they touch that home seeker's records. Reactions, search profiles and offers
 * have their own route sets, mounted last.
 */
import { type Context, Hono } from 'hono';
import { localize } from '../data/language';
import { EMPLOYEE } from '../data/people';
import { nextId } from '../data/records';
import type { Offer } from '../data/types';
import { portalConfiguration } from '../portal/configuration';
import { subjectOf } from '../tokens';
import { atEitherAddress, type World } from '../world';
import { createAanbiedingRoutes, openAanbiedingenOf } from './aanbiedingen';
import { type HousingEnv, known, mustBeOwn, unauthorized } from './context';
import { createDocument, disposition } from './documents';
import { createLogin } from './login';
import { createReactieRoutes } from './reacties';
import { createZoekprofielRoutes } from './zoekprofiel';

/** The app knows this text: it means that the registration has ended, not that a token has. */
const REGISTRATION_ENDED = 'An authentication exception occurred.';

/**
 * With 80 m², a total and calculation rent of 700 and an income of 30000, the energy costs are 70
 * + 72 = 142 and the allowance is 150.5. The yearly share is 691.5 * 12 / 30000, about 0.277,
 * which passes only the first limit and gives a score of 2.
 */
const woonlastenOf = (offer: Offer, income: number) => {
  const energielast = 70 + Number(offer.areaDwelling) * 0.9;
  const huurtoeslag = income < 35000 && offer.calculationRent < 900 ? 150.5 : 0;
  const share = ((offer.totalRent + energielast - huurtoeslag) * 12) / income;
  // Runs from 1 to 5, where a higher score means a larger part of the income. A share exactly on a
  // limit does not pass it.
  const betaalbaarheidscore = 1 + [0.24, 0.3, 0.36, 0.42].filter((limit) => share > limit).length;
  return { energielast, huurtoeslag, betaalbaarheidscore };
};

/** The housing back end: the home seeker with reactions, offers made and search profile. */
export const createHousing = (world: World) => {
  const { tokens } = world;

  const app = new Hono<HousingEnv>();

  app.get('/configuration', (c) =>
    c.json({
      isAanvrager2Enabled: true,
      isMeeverhuizersEnabled: true,
      isNorvoConversationalEnabled: true,
      isValidatieMijnOverheidBsnEnabled: false,
    }),
  );

  app.route('/', createLogin(world));

  app.use(async (c, next) => {
    const claims = tokens.verify(c.req.header('authorization'));
    if (!claims) throw unauthorized();
    const { realm, id } = subjectOf(claims);
    // Only employees may switch to a home seeker; anyone else keeps to their own records.
    const switchedTo = c.req.header('x-switch-user')?.split(':')[1];
    // A header of 'zoekende:8' gives 8. An employee without the header gets NaN, which mustBeOwn
    // never finds equal to anything.
    const zoekendeId = realm === 'qab' ? Number(switchedTo) : id;
    // Checked after the switch, so an ended registration stays closed to an employee looking along
    // too.
    if (world.records.accounts.get(zoekendeId)?.isEnded) throw unauthorized(REGISTRATION_ENDED);
    c.set('zoekendeId', zoekendeId);
    await next();
  });

  app.get('/qab/account/:id', (c) => c.json({ username: EMPLOYEE.username }));

  app.get('/zoekende/account/:id', (c) => {
    const { username } = known(world.records.accounts.get(mustBeOwn(c, c.req.param('id'))));
    return c.json({ username });
  });

  app.post('/:realm{zoekende|qab}/account/token/passwordless/start', (c) => {
    // The session check has already verified this same header, which is why claims are taken to be
    // there. The realm comes from the token, not from the path.
    const { realm, id } = subjectOf(tokens.verify(c.req.header('authorization'))!);
    return c.json({ otp: tokens.issue(id, { use: 'otp', realm, lifetime: 60 }) });
  });

  app.get('/zoekende/:id', (c) => {
    const zoekende = known(world.records.zoekenden.get(mustBeOwn(c, c.req.param('id'))));
    // With parts=profiel the answer is the id and the profile; without parts it is the whole
    // record. The id is there in both cases.
    const parts = c.req.query('parts')?.split(',') ?? Object.keys(zoekende);
    const answer = { id: zoekende.id, ...Object.fromEntries(parts.map((part) => [part, zoekende[part]])) };
    return c.json(localize(answer, c.req.header('accept-language')));
  });

  app.get('/zoekende/:id/configuration', (c) => {
    mustBeOwn(c, c.req.param('id'));
    return c.json({ magInkomenOpgeven: true });
  });

  app.get('/zoekende/:id/kan-reageren-restricties', (c) => {
    const id = mustBeOwn(c, c.req.param('id'));
    // Only active reactions count towards the maximum, and reaching it exactly is already enough.
    const active = [...world.records.reacties.values()].filter(
      ({ zoekendeId, type }) => zoekendeId === id && type === 'actief',
    );
    return c.json({
      heeftUitstaandeBetaling: world.records.betalingen.get(id)?.heeftUitstaandeBetaling ?? false,
      voorWoning: {
        heeftAndereAanbieding: openAanbiedingenOf(world, id).some(({ acties }) =>
          acties.includes('accepteren'),
        ),
        heeftMaximaalAantalReacties: active.length >= Number(portalConfiguration.maxAantalReacties),
      },
    });
  });

  // A home seeker without incomes gets an empty list, unlike the fast track below, where missing
  // data is a 404.
  app.get('/zoekende/:id/inkomen', (c) =>
    c.json(world.records.inkomens.get(mustBeOwn(c, c.req.param('id'))) ?? []),
  );

  app.get('/zoekende/:id/haastrij-gegevens', (c) =>
    c.json(known(world.records.haastrij.get(mustBeOwn(c, c.req.param('id'))))),
  );

  app.get('/zoekenden/:id/norvo-conversational-token', (c) => {
    const id = mustBeOwn(c, c.req.param('id'));
    return c.json({ token: tokens.issue(id, { use: 'conversational' }) });
  });

  // Does no check of its own: both routes that use it call mustBeOwn first, and a new caller has
  // to do the same.
  const sendDocument = (c: Context, documentId: string) =>
    c.body(createDocument(documentId), 200, {
      'Content-Type': 'application/pdf',
      'Content-Disposition': disposition(documentId),
    });

  app.get('/zoekenden/:id/documenten/:document', (c) => {
    mustBeOwn(c, c.req.param('id'));
    return sendDocument(c, c.req.param('document'));
  });

  app.get('/persoon/:persoon/document/:document', (c) => {
    // The path names a person, not a home seeker, so the owner is the key of the entry whose
    // incomes include that person. If nobody matches, the owner is undefined and mustBeOwn answers
    // 403, the same as for someone else's person.
    const owner = [...world.records.inkomens].find(([, inkomens]) =>
      inkomens.some(({ persoonId }) => persoonId === Number(c.req.param('persoon'))),
    );
    mustBeOwn(c, owner?.[0]);
    return sendDocument(c, c.req.param('document'));
  });

  app.get('/voorrang', (c) => {
    const voorrangen = world.records.voorrangen.get(mustBeOwn(c, c.req.query('zoekendeId'))) ?? [];
    const types = c.req.queries('types[]');
    const asked = voorrangen.filter(({ type }) => !types || types.includes(type));
    return c.json(localize(asked, c.req.header('accept-language')));
  });

  app.get('/toewijzing/:id/overeenkomende-wachttijd', (c) => {
    mustBeOwn(c, c.req.query('zoekendeId'));
    const offer = [...world.records.woningen.values()].find(
      ({ toewijzingID }) => toewijzingID === Number(c.req.param('id')),
    );
    // An allocation without a dwelling and a dwelling without a dossier both end up as undefined
    // here, and so as a 404.
    const { wachttijdenInMaanden } = known(offer && world.records.dossiers.get(offer.id));
    return c.json({ wachttijdenInMaanden, aantalMaandenTerugkijken: 24 });
  });

  app.get('/woning/:id/woonlasten', (c) => {
    const id = mustBeOwn(c, c.req.query('zoekendeId'));
    const offer = known(world.records.woningen.get(Number(c.req.param('id'))));
    // A dossier can mark the costs as unknown; the request then fails with 500 and no figures are
    // calculated.
    if (world.records.dossiers.get(offer.id)?.woonlastenOnbekend) {
      return c.json({ message: 'Housing costs are not available.' }, 500);
    }
    return c.json(woonlastenOf(offer, world.records.zoekenden.get(id)!.profiel.verzamelinkomen));
  });

  app.get('/aanbod/woningruil-wederzijds-passend', (c) => {
    const { profiel } = known(world.records.zoekenden.get(mustBeOwn(c, c.req.query('zoekendeId'))));
    return c.json({ woningIds: profiel.heeftActiefWoningruilprofiel ? ['901', '902'] : [] });
  });

  app.get('/project/aanmeldingen', (c) => {
    const id = mustBeOwn(c, c.req.query('zoekendeId'));
    const own = [...world.records.aanmeldingen.values()].filter(({ zoekendeId }) => zoekendeId === id);
    return c.json({ data: own.map(({ id, projectId }) => ({ id, projectId })) });
  });

  app.post('/project/:id/aanmelding', async (c) => {
    const zoekendeId = mustBeOwn(c, (await c.req.json<{ zoekendeId: unknown }>()).zoekendeId);
    const project = known(world.records.projecten.get(Number(c.req.param('id'))));
    const { aanmeldingen } = world.records;
    const isKnown = [...aanmeldingen.values()].some(
      (aanmelding) => aanmelding.zoekendeId === zoekendeId && aanmelding.projectId === project.id,
    );
    // The new id is used only for a first registration. A repeated one changes nothing and gets
    // the same 204.
    const id = nextId(aanmeldingen);
    if (!isKnown) aanmeldingen.set(id, { id, projectId: project.id, zoekendeId });
    return c.body(null, 204);
  });

  app.delete('/project/aanmelding/:id', (c) => {
    const aanmelding = world.records.aanmeldingen.get(Number(c.req.param('id')));
    // A registration that is already gone counts as removed; ownership can only be checked while
    // the record exists.
    if (aanmelding) {
      mustBeOwn(c, aanmelding.zoekendeId);
      world.records.aanmeldingen.delete(aanmelding.id);
    }
    return c.body(null, 204);
  });

  app.route('/reactie', createReactieRoutes(world));
  app.route('/zoekprofiel', createZoekprofielRoutes(world));
  app.route('/', createAanbiedingRoutes(world));

  return atEitherAddress(app);
};
