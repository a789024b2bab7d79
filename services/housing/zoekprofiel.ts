/*
 * Keeps the search profile of a home seeker and offers the choices to fill it with. Saving by POST
 * or PUT ends in the same store step, which renames the written fields, fills the gaps and
 * replaces the whole record. Reading returns the stored profile, or a substitute that is not
 * saved.
 */
import { Hono } from 'hono';
import { zoekprofielOptions } from '../data/choices';
import { localize } from '../data/language';
import { nextId } from '../data/records';
import type { Zoekprofiel } from '../data/types';
import type { World } from '../world';
import { type HousingEnv, mustBeOwn, ownRecord } from './context';

/**
 * Spread shallowly into profiles, so their untouched lists are these very arrays. Replace a list
 * in a profile instead of pushing to it, or the others change too.
 */
const emptyProfile = {
  wilTipberichtOntvangen: false,
  zoektNaarHuren: true,
  zoektNaarKopen: false,
  kaleHuurVan: null,
  kaleHuurTot: null,
  koopprijsVan: null,
  koopprijsTot: null,
  regioIds: [],
  gemeenteIds: [],
  plaatsIds: [],
  wijkIds: [],
  buurtIds: [],
  nieuwbouw: null,
  doelgroepIds: [],
  modelCategorieIds: [],
  slaapkamerIds: [],
  woningsoortIds: [],
  woningTypeIds: [],
};

/** Some members are written under other names than they are read. */
const readingNames: Record<string, string> = {
  zoektNaarKoop: 'zoektNaarKopen',
  toewijzingModelCategorieIds: 'modelCategorieIds',
  minimaleHuurprijs: 'kaleHuurVan',
  maximaleHuurprijs: 'kaleHuurTot',
};

/**
 * Turns { minimaleHuurprijs: 500 } into { kaleHuurVan: 500 }; names without an entry pass
 * unchanged, and additionalCategories is dropped.
 */
const asRead = ({ additionalCategories: _, ...written }: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(written).map(([name, value]) => [readingNames[name] ?? name, value]));

export const createZoekprofielRoutes = (world: World) => {
  const profileOf = (zoekendeId: number) =>
    [...world.records.zoekprofielen.values()].find((profile) => profile.zoekendeId === zoekendeId);

  const store = (id: number, zoekendeId: number, written: Record<string, unknown>) => {
    // The order matters: written fields win over the empty ones, and id and zoekendeId come last
    // so that a body cannot change whose profile this is. A field left out returns to its empty
    // value instead of keeping the old one.
    const profile: Zoekprofiel = { ...emptyProfile, ...asRead(written), id, zoekendeId };
    world.records.zoekprofielen.set(id, profile);
  };

  return new Hono<HousingEnv>()
    .get('/options', (c) =>
      c.json(localize({ ...zoekprofielOptions, locaties: world.locaties }, c.req.header('accept-language'))),
    )
    .get('/', (c) => {
      const zoekendeId = mustBeOwn(c, c.req.query('zoekendeId'));
      // A profile that was never saved may lack its fields, as the newcomer's does.
      return c.json(
        profileOf(zoekendeId) ?? (zoekendeId === 8 ? { zoekendeId } : { zoekendeId, ...emptyProfile }),
      );
    })
    .post('/', async (c) => {
      const body = await c.req.json<{ zoekendeId: number; zoekprofiel: Record<string, unknown> }>();
      const zoekendeId = mustBeOwn(c, body.zoekendeId);
      // A seeker who already has a profile keeps its id, so posting twice overwrites it instead of
      // adding a second.
      store(profileOf(zoekendeId)?.id ?? nextId(world.records.zoekprofielen), zoekendeId, body.zoekprofiel);
      return c.body(null, 204);
    })
    .put('/:id', async (c) => {
      const { id, zoekendeId } = ownRecord(c, world.records.zoekprofielen);
      store(id, zoekendeId, await c.req.json());
      return c.body(null, 204);
    })
    .delete('/:id', (c) => {
      world.records.zoekprofielen.delete(ownRecord(c, world.records.zoekprofielen).id);
      return c.body(null, 204);
    });
};
