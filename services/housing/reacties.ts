/*
 * Lets a home seeker list, check, place, read and withdraw reactions to adverts, working directly
 * on the records of the world passed in. The check beforehand and the placing itself share the
 * same objections and the same position, so they agree as long as nothing changes in between.
 * Placing and withdrawing mirror each other: each changes the stored reactions and then or before
 * that moves the counters by one. The routes take the seeker's id from mustBeOwn, or the reaction
 * from ownRecord, before they touch a record.
 */
import { Hono } from 'hono';
import { localize } from '../data/language';
import { createReactie } from '../data/reactions';
import { nextId } from '../data/records';
import type { Offer, Reactie } from '../data/types';
import { portalConfiguration } from '../portal/configuration';
import { paginate, sortBy } from '../query';
import { factsOf, isOnline, unsuitableReasons } from '../suitability';
import type { World } from '../world';
import { type HousingEnv, known, mustBeOwn, ownRecord, refusal } from './context';
import { timelineOf } from './timeline';

/** The registration time, in days, at which a candidate usually heads the list. */
const LONGEST_REGISTRATION = 4400;

/** Whether the address holds every word of the text, as in "lindelaan 12-a, lindeveld". */
const matchesAddress = ({ toewijzing }: Reactie, text: string) => {
  // The text is cut at spaces, commas and hyphens, so "12-a" becomes "12" and "a", both found in
  // "lindelaan 12a lindeveld". Words match anywhere in the address: "2" finds number 12 as well.
  // An empty text yields one empty word, which is part of any address.
  const { straatnaam, huisnummer, huisnummertoevoeging, plaatsnaam } = toewijzing.woning;
  const address = `${straatnaam} ${huisnummer}${huisnummertoevoeging ?? ''} ${plaatsnaam}`.toLowerCase();
  return text
    .toLowerCase()
    .split(/[\s,-]+/)
    .every((word) => address.includes(word));
};

export const createReactieRoutes = (world: World) => {
  const reactiesOf = (zoekendeId: number) =>
    [...world.records.reacties.values()].filter((reactie) => reactie.zoekendeId === zoekendeId);

  // Searches by toewijzingID, not by the key of the record. Number lets an id arrive as text; text
  // that is no number becomes NaN, which equals nothing, so known receives undefined.
  const offerOf = (toewijzingId: unknown) =>
    known([...world.records.woningen.values()].find((offer) => offer.toewijzingID === Number(toewijzingId)));

  // Expects the count without the new reaction. With 8 reactions and 1100 days, 1100 / 4400 =
  // 0.25, so 8 * 0.75 = 6 candidates stay ahead and the position is 7. From 4400 days on, Math.min
  // caps the share at 1 and the position is 1; with 0 days it is 9.
  const positionOf = (offer: Offer, zoekendeId: number) => {
    const reactions = offer.numberOfReactions ?? 0;
    if (offer.model.categorie.code === 'random') return 0;
    if (offer.model.categorie.code === 'reactiedatum') return reactions + 1;
    const { inschrijfduurInDagen } = world.records.zoekenden.get(zoekendeId)!.profiel;
    return 1 + Math.round(reactions * (1 - Math.min(1, inschrijfduurInDagen / LONGEST_REGISTRATION)));
  };

  /** Why a home seeker may not react, the reason that matters most first. */
  const objections = (offer: Offer, zoekendeId: number) => {
    const { records } = world;
    // Reactions of another type neither block a second one to the same advert nor use up the
    // maximum. With a maximum of 5, five active ones stop the sixth.
    const active = reactiesOf(zoekendeId).filter(({ type }) => type === 'actief');
    const reasons = {
      'WINKEL-REACTIE-OPENSTAANDEBETALING': records.betalingen.get(zoekendeId)?.heeftUitstaandeBetaling,
      'WINKEL-REACTIE-NIETMEERGEPUBLICEERD': !isOnline(offer, Date.now()),
      'WINKEL-REACTIE-DUBBEL': active.some(({ toewijzing }) => toewijzing.id === offer.toewijzingID),
      'WINKEL-REACTIE-TEVEEL': active.length >= Number(portalConfiguration.maxAantalReacties),
    };
    // The order in which the keys of reasons are written is the order of the result, and placing
    // reports just the first code, so moving a key changes what the seeker is told. A seeker
    // without a payment record gives undefined, which drops out like false.
    return [
      ...Object.entries(reasons).flatMap(([code, holds]) => (holds ? [code] : [])),
      ...unsuitableReasons(offer, factsOf(records.zoekenden.get(zoekendeId)!)),
    ];
  };

  /** Keeps the advert's count and the fast track in step with a reaction that comes or goes. */
  const count = (offer: Offer, zoekendeId: number, change: 1 | -1) => {
    // A count of null stays null, and positionOf goes on reading it as 0.
    if (offer.numberOfReactions !== null) offer.numberOfReactions += change;
    const haastrij = world.records.haastrij.get(zoekendeId);
    if (haastrij) haastrij.aantalReactiesLaatsteReactiePeriode += change;
  };

  return new Hono<HousingEnv>()
    .get('/', (c) => {
      const zoekendeId = mustBeOwn(c, c.req.query('zoekendeId'));
      const { limit = '10', page = '0', sort = 'datum', direction = 'desc', adres = '' } = c.req.query();
      const types = c.req.queries('types[]') ?? [];
      const found = reactiesOf(zoekendeId).filter(
        (reactie) => (!types.length || types.includes(reactie.type)) && matchesAddress(reactie, adres),
      );
      // Any direction other than "desc" sorts ascending; leaving it out sorts descending.
      const sorted = sortBy(found, sort, direction === 'desc' ? 'desc' : 'asc');
      // The total sent along is taken from found, so it covers the whole filtered list and not
      // just this page.
      const { data, pageCount } = paginate(sorted, Number(page), Number(limit));
      return c.json({
        data: localize(data, c.req.header('accept-language')),
        _metadata: { page: { page: Number(page), pageCount, totalCount: found.length } },
      });
    })
    .post('/validate', async (c) => {
      const body = await c.req.json<{ zoekendeId: number; toewijzingId: number }>();
      const zoekendeId = mustBeOwn(c, body.zoekendeId);
      const offer = offerOf(body.toewijzingId);
      const redenen = objections(offer, zoekendeId);
      return c.json({
        mogelijkeReactie: {
          kanReageren: redenen.length === 0,
          positie: redenen.length === 0 ? positionOf(offer, zoekendeId) : 0,
          kanNietReagerenRedenen: redenen,
          waarschuwingen: world.records.dossiers.get(offer.id)?.waarschuwingen ?? [],
        },
      });
    })
    .post('/', async (c) => {
      const body = await c.req.json<{ zoekendeId: number; toewijzingId: number; motivatie: string | null }>();
      const zoekendeId = mustBeOwn(c, body.zoekendeId);
      const offer = offerOf(body.toewijzingId);
      // Checked again here, because a client can post without validating first. Nothing is awaited
      // between this check and storing the reaction, so two simultaneous requests cannot both pass
      // the duplicate check.
      const [objection] = objections(offer, zoekendeId);
      if (objection) throw refusal(422, objection);

      const { reacties } = world.records;
      // Must come before count: with 8 reactions on an advert ordered by reaction date this gives
      // 9, afterwards it would give 10.
      const positie = positionOf(offer, zoekendeId);
      count(offer, zoekendeId, 1);
      const reactie = createReactie(offer, world.addresses.portal, {
        id: nextId(reacties),
        zoekendeId,
        datum: new Date().toISOString(),
        positie,
        motivatie: body.motivatie,
      });
      reacties.set(reactie.id, reactie);
      return c.json({ id: reactie.id });
    })
    .get('/:id', (c) =>
      c.json(localize(ownRecord(c, world.records.reacties), c.req.header('accept-language'))),
    )
    .get('/:id/timeline', (c) => c.json(timelineOf(ownRecord(c, world.records.reacties))))
    .delete('/:id', (c) => {
      const reactie = ownRecord(c, world.records.reacties);
      if (!reactie.kanVerwijderdWorden) throw refusal(422, 'WINKEL-REACTIE-KANNIETVERWIJDERDWORDEN');
      world.records.reacties.delete(reactie.id);
      // Takes back the 1 that placing added. The advert is found through the toewijzing of the
      // reaction, whose id matches the toewijzingID of the offer.
      count(offerOf(reactie.toewijzing.id), reactie.zoekendeId, -1);
      return c.body(null, 204);
    });
};
