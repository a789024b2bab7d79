/*
 * Serves the offers of dwellings made to a home seeker: listing them, opening one, and answering
 * with interest, acceptance, refusal or attendance at a viewing. Each route with an id first goes
 * through ownRecord, so a missing offer ends in 404 and someone else's in 403 before anything
 * changes. The writes then check the offer's own acties list, which decides what is still
 * possible: an answer that is not in it ends in 422. Accepting and refusing also update the
 * reaction to the same allocation, because offer and reaction are separate records in the shared
 * world.
 */
import { Hono } from 'hono';
import { weigerredenen } from '../data/choices';
import { localize } from '../data/language';
import type { Aanbieding, Reactie } from '../data/types';
import type { World } from '../world';
import { type HousingEnv, known, mustBeOwn, ownRecord, refusal } from './context';

const INTEREST = 'interesseTonen';
const ACCEPTANCE = 'accepteren';
const REFUSALS = ['weigeren', 'desinteresseTonen'];

/**
 * Accepted offers stay in this list with empty acties, so a caller that wants offers still open to
 * acceptance has to look at acties as well.
 */
export const openAanbiedingenOf = (world: World, zoekendeId: number) =>
  [...world.records.aanbiedingen.values()].filter(
    (aanbieding) => aanbieding.zoekendeId === zoekendeId && !aanbieding.geweigerd,
  );

/** Ends the candidacy: the dwelling goes to the next on the list. */
const endCandidacy = (reactie: Reactie, weigeringsReden: string) => {
  reactie.type = 'historisch';
  reactie.kanVerwijderdWorden = false;
  Object.assign(reactie.persoonlijkeAanbiedinggegevens, {
    weigeringsReden,
    neemtDeelAanHuidigeGroepsaanbieding: false,
    neemtDeelAanHuidigeInteressepeiling: false,
  });
  const { huidigeAanbieding } = reactie.toewijzing;
  // Covers both a reaction without a current offer and one whose seeker was already taken off it,
  // so the position moves up once at most.
  if (!huidigeAanbieding?.zoekende.zoekendeVanReactie) return;
  huidigeAanbieding.zoekende.zoekendeVanReactie = false;
  huidigeAanbieding.reactie.positie += 1;
};

/**
 * One match is enough: a refusal passes with either 'weigeren' or 'desinteresseTonen' in the list.
 */
const mustAllow = ({ acties }: Aanbieding, ...actions: string[]) => {
  if (!actions.some((action) => acties.includes(action))) throw refusal(422, 'AANBIEDING-ACTIENIETMOGELIJK');
};

export const createAanbiedingRoutes = (world: World) => {
  // Several home seekers can react to one allocation, so both ids must match. Without such a
  // reaction the callers change the offer alone.
  const reactieTo = ({ zoekendeId, toewijzing }: Aanbieding) =>
    [...world.records.reacties.values()].find(
      (reactie) => reactie.zoekendeId === zoekendeId && reactie.toewijzing.id === toewijzing.id,
    );

  const setAttendance = (aanbieding: Aanbieding, action: string, aanwezigheid: '0' | '1') => {
    mustAllow(aanbieding, action);
    if (aanbieding.bezichtiging) aanbieding.bezichtiging.aanwezigheid = aanwezigheid;
  };

  return new Hono<HousingEnv>()
    .get('/aanbiedingen', (c) => {
      const zoekendeId = mustBeOwn(c, c.req.query('zoekendeId'));
      const data = openAanbiedingenOf(world, zoekendeId);
      return c.json({ data: localize(data, c.req.header('accept-language')) });
    })
    .get('/aanbieding/:id', (c) =>
      c.json(localize(ownRecord(c, world.records.aanbiedingen), c.req.header('accept-language'))),
    )
    .get('/weigerreden', (c) => c.json(localize(weigerredenen, c.req.header('accept-language'))))
    .post('/aanbieding/:id/interesse', (c) => {
      const aanbieding = ownRecord(c, world.records.aanbiedingen);
      mustAllow(aanbieding, INTEREST);
      aanbieding.reactie = 1;
      // Only this action goes, so a second show of interest gets 422 while 'desinteresseTonen'
      // stays possible.
      aanbieding.acties = aanbieding.acties.filter((action) => action !== INTEREST);
      return c.body(null, 204);
    })
    .post('/aanbieding/:id/accepteren', (c) => {
      const aanbieding = ownRecord(c, world.records.aanbiedingen);
      mustAllow(aanbieding, ACCEPTANCE);
      aanbieding.toewijzing.status = { code: 'Geaccepteerd' };
      aanbieding.acties = [];
      const reactie = reactieTo(aanbieding);
      if (reactie) reactie.toewijzing.status = 'Geaccepteerd';
      return c.body(null, 204);
    })
    .post('/aanbieding/:id/weigeren', async (c) => {
      const aanbieding = ownRecord(c, world.records.aanbiedingen);
      mustAllow(aanbieding, ...REFUSALS);
      const { weigerredenId } = await c.req.json<{ weigerredenId: number }>();
      // Looked up before the first change, so an unknown reason ends in 404 and leaves the offer
      // as it was.
      const reden = known(weigerredenen.find(({ id }) => id === weigerredenId));
      // It leaves the list but can still be opened: the app returns from its page by itself.
      aanbieding.geweigerd = true;
      aanbieding.acties = [];
      const reactie = reactieTo(aanbieding);
      if (reactie) endCandidacy(reactie, reden.naam);
      return c.body(null, 204);
    })
    .post('/aanbieding/:id/aanwezig-bij-bezichtiging', (c) => {
      setAttendance(ownRecord(c, world.records.aanbiedingen), 'aanwezigheidBijBezichtigingAangeven', '1');
      return c.body(null, 204);
    })
    .post('/aanbieding/:id/afwezig-bij-bezichtiging', (c) => {
      setAttendance(ownRecord(c, world.records.aanbiedingen), 'afwezigheidBijBezichtigingAangeven', '0');
      return c.body(null, 204);
    });
};
