/*
 * Makes up the dwellings on offer and derives from each one the allocation that reactions carry.
 * Constant records for landlords, models and dwelling types are shared by reference. For each id
 * createDwellings draws a plausible dwelling from the random source and lays the particulars of
 * that id over it, so special cases sit at fixed ids while the rest varies. Dates come from the
 * calendar and thus move along with the present. ToewijzingOf takes a finished offer and copies
 * from it, so that an allocation agrees with its dwelling in price, address and closing date.
 */
import type { Calendar } from './calendar';
import { districtNamed, districts } from './places';
import type { Random } from './random';
import type { Model, Offer, Toewijzing } from './types';

/**
 * The flag is the text '1' and not a boolean; "as const" keeps that literal type, where a plain
 * string would widen.
 */
const corporation = (id: number, name: string, logo: string) => ({
  id,
  name,
  logo: `/portal/uploads/${logo}`,
  huurtoeslagTonen: '1' as const,
});

/**
 * The blocked person with id 10 in people.ts repeats ids 3 and 5 with these names, so a change
 * here has to be made there too.
 */
export const corporations = {
  linde: corporation(3, 'Woonstichting De Linde', 'linde.svg'),
  haven: corporation(4, 'Havenwonen', 'haven.svg'),
  oost: corporation(5, 'Wonen Oosterhage', 'oosterhage.svg'),
};

/**
 * Each key equals the code within, and the ids agree with modelCategorieen in zoekprofielOptions,
 * so that a search profile with category 1 means the same category as a dwelling with
 * inschrijfduur.
 */
const modelCategorieen = {
  inschrijfduur: { id: 1, code: 'inschrijfduur', icon: 'inschrijfduur', toonOpWebsite: '1' },
  random: { id: 2, code: 'random', icon: 'random', toonOpWebsite: '1' },
  reactiedatum: { id: 3, code: 'reactiedatum', icon: 'reactiedatum', toonOpWebsite: '1' },
};

/**
 * The category goes in twice: as a bare code and as the full record. Its type is limited to the
 * keys of modelCategorieen, so the lookup cannot miss. Only models that go by inschrijfduur get
 * slaagkansTonen '1'.
 */
const model = (id: number, code: string, categorie: keyof typeof modelCategorieen): Model => ({
  id,
  code,
  categorie: { code: categorie },
  modelCategorie: modelCategorieen[categorie],
  aantalReactiesTonen: '1',
  slaagkansTonen: categorie === 'inschrijfduur' ? '1' : '0',
  einddatumTonen: '1',
  motiverenBijReagerenActief: '0',
  motiverenBijReagerenVerplicht: false,
  advertentieSluitenNaEersteReactie: false,
  intro: null,
  tip: null,
});

/**
 * The models aanbod and groep share the code "aanbodmodel" and the category, so only the id, 4 or
 * 12, tells them apart. Code that handles groep must therefore look at the id.
 */
export const models = {
  aanbod: model(4, 'aanbodmodel', 'inschrijfduur'),
  loting: model(5, 'lotingmodel', 'random'),
  direct: model(6, 'dth', 'reactiedatum'),
  parkeren: model(7, 'parkeerruimte', 'reactiedatum'),
  winkel: model(8, 'winkelmodel', 'reactiedatum'),
  /** These adverts have no closing date. */
  woningruil: { ...model(9, 'woningruil', 'reactiedatum'), einddatumTonen: '0' as const },
  /** The one model whose offers made show their progress. */
  groep: model(12, 'aanbodmodel', 'inschrijfduur'),
};

/**
 * Ids and categories agree with woningTypes in zoekprofielOptions. Use these very objects and not
 * copies: createDwelling compares by identity to find out whether a dwelling is a house.
 */
const dwellingTypes = {
  appartement: { id: 1, categorie: 'woning', localizedName: 'Appartement' },
  eengezinswoning: { id: 2, categorie: 'woning', localizedName: 'Eengezinswoning' },
  garage: { id: 20, categorie: 'voorVoertuig', localizedName: 'Garage' },
  parkeerplaats: { id: 21, categorie: 'voorVoertuig', localizedName: 'Parkeerplaats' },
  winkelruimte: { id: 30, categorie: 'bedrijfsruimte', localizedName: 'Winkelruimte' },
};

/**
 * Ids 1 and 2 are the same as in zoekprofielOptions, although the names there are worded
 * differently.
 */
const doelgroepen = {
  regulier: { id: 1, code: 'regulier', icon: 'regulier', localizedNaam: 'Regulier' },
  senioren: { id: 2, code: 'senioren', icon: 'senioren', localizedNaam: 'Senioren' },
};

/**
 * The id is the count itself, which matches the slaapkamers ids in zoekprofielOptions. The names
 * table in language.ts knows the texts for 1 up to 4; a higher count would stay Dutch.
 */
const bedrooms = (count: number) => ({
  id: count,
  amountOfRooms: count,
  localizedName: count === 1 ? '1 slaapkamer' : `${count} slaapkamers`,
});

/**
 * The id follows from the place in the alphabet: A gives 1 and D gives 4. A letter beyond D is not
 * found, and -1 + 1 makes its id 0.
 */
const energyLabel = (letter: string) => ({
  id: 'ABCD'.indexOf(letter) + 1,
  icon: `Energielabel_${letter}`,
  localizedNaam: letter,
});

/** The letter before the id tells what the front looks like: "w" a flat, "h" a house. */
const photos = (id: number, labels: string[], kind: 'w' | 'h' = 'w') =>
  labels.map((label, index) => ({ uri: `/portal/uploads/${kind}${id}-${index + 1}.jpg`, label }));

/**
 * The parts of a rent that few dwellings have. They are named, as a row of bare numbers would be
 * easy to mix up, and a part left out counts as 0.
 */
interface FurtherRent {
  /** What the home seeker's rent is lowered by. */
  reduction?: number;
  /**
   * Raises the total rent but not the calculation rent.
   */
  heatingCosts?: number;
  /**
   * Counts in the total only, as for dwelling 113: 764 + 38 + 85 = 887.
   */
  epv?: number;
}

/** Sets the rents together, as the total and the adjusted rents follow from the others. */
const rents = (
  netRent: number,
  serviceCosts = 0,
  { reduction = 0, heatingCosts = 0, epv = 0 }: FurtherRent = {},
) => {
  // The reduction stays out of this sum, as it lowers only the adjusted rents below. Dwelling 106
  // has 700 + 45 = 745 here, and with its reduction of 50 the adjusted rents are 650 net and 695
  // in total.
  const totalRent = netRent + serviceCosts + heatingCosts + epv;
  // Service costs count for at most 48 in the calculation rent. Dwelling 116, with 420 net, 55
  // service and 45 heating, has a total of 520 but a calculation rent of 420 + 48 = 468.
  return {
    netRent,
    serviceCosts,
    heatingCosts,
    epv,
    totalRent,
    calculationRent: netRent + Math.min(serviceCosts, 48),
    reactionData: {
      isPassend: '0' as const,
      aangepasteNettoHuurprijs: netRent - reduction,
      aangepasteTotaleHuurprijs: totalRent - reduction,
      rechtOpHuurprijsverlaging: reduction > 0,
      openExterneLink: false,
    },
  };
};

/**
 * Stands apart from sharedHome because dwelling 119 has such a room too, while remaining an
 * independent home.
 */
const sharedRoom = {
  id: 3,
  inCode: 'woningsoort_aantal_bewoners',
  localizedName: 'Gezamenlijke ruimte',
  dwellingTypeCategory: 'woning',
};

/**
 * The particulars of a room in a shared dwelling, all to be set together: the text speaks of three
 * housemates, as aantalMedebewoners does. Rents are left out, so whoever spreads this adds them.
 * Naming the dwelling type keeps the draw from making it a house with a garden.
 */
const sharedHome = {
  dwellingType: dwellingTypes.appartement,
  woningsoort: { id: 2, icon: null, isZelfstandig: false, localizedNaam: 'Kamer' },
  aantalMedebewoners: 3,
  specifiekeVoorzieningen: [sharedRoom],
  sleepingRoom: bedrooms(1),
  areaDwelling: 24,
  areaLivingRoom: 0,
  infoveld: '<p>Kamer in een gedeelde woning. Keuken en badkamer deelt u met drie huisgenoten.</p>',
};

/** One district bears its city's name: a single dwelling there will do. */
const commonDistricts = districts.filter(({ places }) => places.quarter.name !== places.city.name);

/**
 * Random draws happen in the order in which the list at the end is built, so a dwelling's values
 * depend on the draws before it. A draw added to createDwelling, or a range put in between, shifts
 * what later dwellings get, even from a source that repeats its sequence. Most particulars do not
 * shift anything, because the default is drawn first and replaced afterwards. A different
 * dwellingType can, as houses skip the draw for an addition to the house number. The elsewhere
 * parameter is the start of the addresses for links that lead out of the portal.
 */
export const createDwellings = (random: Random, { day, hour }: Calendar, elsewhere: string) => {
  // Fills in every field with a default and spreads the particulars last, so that they win. The
  // spread is shallow: a nested object such as model or reactionData is replaced whole and has to
  // be complete. Defaults worked out from drawn values do not follow the particulars, apart from
  // those that depend on the dwelling type. A caller who sets areaDwelling, for instance, should
  // supply a fitting infoveld as well.
  const createDwelling = (id: number, particulars: Partial<Offer> = {}): Offer => {
    // Streets, position and places come from a single draw, so the street lies in the quarter that
    // is named. The coordinates are then moved by a few thousandths of a degree, or all dwellings
    // of a district would share one point on the map.
    const { streets, position, places } = random.pick(commonDistricts);
    // Drives the area, the rent, the household sizes and the likely type, so that a larger home is
    // dearer and meant for more people.
    const rooms = random.between(1, 4);
    // With 3 rooms and a draw of 5 this is 32 + 45 + 5 = 82 m², which also appears in the
    // description and sets the energy costs at 60 + 82 = 142.
    const area = 32 + rooms * 15 + random.between(0, 14);
    // Homes with one or two rooms are never made a house by chance. For those the second draw is
    // skipped too, as the first condition already fails.
    const likelyType =
      rooms > 2 && random.between(0, 2) > 0 ? dwellingTypes.eengezinswoning : dwellingTypes.appartement;
    // The type is taken from the particulars before anything else is built, because photos, floor,
    // garden and balcony depend on it. Were it only spread in at the end, dwelling 501 could be a
    // family house with a storey and a balcony.
    const dwellingType = particulars.dwellingType ?? likelyType;
    const isHouse = dwellingType === dwellingTypes.eengezinswoning;
    // An index into the four floor names below: 0 is "Begane grond" and 2 is "2e verdieping". A
    // flat from 2 upwards also gets a lift.
    const storey = random.between(0, 3);
    // Kept in a variable because it decides two fields: solar panels go with the letter A.
    const label = random.pick(['A', 'B', 'C', 'D']);
    // Negative, since day counts forward from today. The default closing date lies ahead, so a
    // dwelling without particulars is open for reactions.
    const published = -random.between(1, 12);
    // Traits that depend on a remainder of the id are the same on each run, whatever is drawn.
    // Dwelling 105 divides by 3, 5 and 7: it shows no energy costs, has the rule
    // "alleenVoorStarters" and gives priority to ages 18 to 27. Renumbering a dwelling therefore
    // changes what it shows. The rent is built from the rooms: two rooms and a draw of 200 make
    // 320 + 190 + 200 = 710, with 1200 as the ceiling.
    return {
      id,
      toewijzingID: 7000 + id,
      objectType: 'object',
      isGepubliceerd: true,
      rentBuy: 'Huur',
      isWoningruil: 0,
      isExtraAanbod: 0,
      isHaastrijWoning: false,
      verzameladvertentieID: null,
      publicationDate: day(published, '12:00'),
      closingDate: day(random.between(4, 24), '23:59'),
      street: random.pick(streets),
      houseNumber: random.between(1, 180),
      houseNumberAddition: isHouse ? null : random.pick([null, 'A', 'B', '2']),
      ...places,
      latitude: position[0] + random.between(-45, 45) / 10_000,
      longitude: position[1] + random.between(-60, 60) / 10_000,
      pictures: photos(
        id,
        ['Voorzijde', 'Woonkamer', 'Keuken', 'Slaapkamer'].slice(0, random.between(2, 4)),
        isHouse ? 'h' : 'w',
      ),
      floorplans: [{ uri: `/portal/uploads/w${id}-plan.pdf`, label: 'Plattegrond' }],
      videos:
        id % 9 === 0
          ? [{ url: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ', omschrijving: 'Rondleiding' }]
          : [],
      dwellingType,
      woningsoort: { id: 1, icon: null, isZelfstandig: true, localizedNaam: 'Zelfstandige woning' },
      doelgroepen: [doelgroepen.regulier],
      aantalMedebewoners: 0,
      floor: isHouse
        ? null
        : { localizedName: ['Begane grond', '1e verdieping', '2e verdieping', '3e verdieping'][storey]! },
      corporation: random.pick(Object.values(corporations)),
      model: random.pick([models.aanbod, models.aanbod, models.loting, models.direct]),
      numberOfReactions: random.between(0, 160),
      reactieUrl: null,
      isExternModelType: false,
      ...rents(Math.min(1200, 320 + rooms * 95 + random.between(0, 400)), random.between(15, 70)),
      additionalCosts: 0,
      servicecomponentenBinnenServicekosten: [{ localizedNaam: 'Schoonmaak' }],
      servicecomponentenBuitenServicekosten: [],
      huurtoeslagMogelijk: 1,
      huurtoeslagVoorwaarde: null,
      isVrijeSectorWoning: false,
      eenmaligeKosten: 50,
      eenmaligeKostenSpecificatie: [{ localizedLabel: 'Sleutels' }],
      typeContract: { localizedName: 'Onbepaalde tijd' },
      showEnergyCosts: id % 3 === 0 ? '0' : '1',
      energyCosts: id % 3 === 0 ? [] : [{ bedrag: 60 + area }],
      flexibelHurenActief: '0',
      sellingPrice: null,
      koopvoorwaarden: null,
      Koopkorting: null,
      KoopprijsType: null,
      Koopproducten: null,
      availableFromDate: day(random.between(14, 60)),
      availableFrom: null,
      actionLabel: null,
      actielabelToelichting: null,
      infoveldKort: random.pick([
        'Lichte woning met uitzicht op het groen.',
        'Rustig gelegen, winkels op loopafstand.',
        'Onlangs opgeknapt, met nieuwe keuken.',
      ]),
      infoveld: `<p>Deze woning ligt in ${places.quarter.name}, dicht bij winkels en openbaar vervoer.</p><ul><li>Woonoppervlakte ${area} m²</li><li>Eigen berging</li></ul>`,
      extraInformatieUrl: null,
      woningruilprofiel: null,
      areaDwelling: area,
      areaLivingRoom: 18 + rooms * 3,
      sleepingRoom: bedrooms(rooms),
      areaSleepingRoom: 12,
      kitchen: { localizedName: random.pick(['Open keuken', 'Gesloten keuken']) },
      attic: null,
      tuin: isHouse ? '1' : '0',
      gardenSite: isHouse ? { localizedNaam: 'West' } : null,
      oppervlakteTuin: isHouse ? { localizedName: '25 tot 50 m²' } : null,
      balcony: isHouse ? '0' : '1',
      balconySite: isHouse ? null : { localizedNaam: 'Zuid' },
      storageRoom: true,
      lengte: 0,
      breedte: 0,
      hoogte: 0,
      volumeDwelling: 0,
      areaPerceel: 0,
      bestemming: null,
      constructionYear: random.between(1955, 2021),
      newlyBuild: 0,
      energyLabel: energyLabel(label),
      energyIndex: 1.3,
      heating: { localizedName: random.pick(['Centrale verwarming', 'Stadsverwarming']) },
      zonnepanelen: label === 'A',
      gaslozeWoning: false,
      nulOpDeMeterWoning: false,
      toegankelijkheid:
        storey > 1 ? [{ id: 1, inCode: 'lift', localizedName: 'Lift', dwellingTypeCategory: 'woning' }] : [],
      specifiekeVoorzieningen: [],
      huurinkomenstabelGebruiken: '1',
      relatieHuurInkomenRegels: id % 4 === 0 ? [{ inkomenformVerplicht: 1 }] : [],
      minimumIncome: 0,
      maximumIncome: random.pick([0, 42000, 45000, 52000]),
      minimumAge: random.pick([0, 18]),
      maximumAge: 0,
      minimumHouseholdSize: rooms > 2 ? 2 : 1,
      maximumHouseholdSize: rooms > 1 ? rooms + 2 : 3,
      inwonendeKinderenMinimum: null,
      inwonendeKinderenMaximum: null,
      reactieBeleidsregels: id % 5 === 0 ? [{ code: 'alleenVoorStarters', parametersAsText: {} }] : [],
      sorteringBeleidsregels: [],
      sorteergroep: null,
      voorrangLeeftijdMin: id % 7 === 0 ? 18 : 0,
      voorrangLeeftijdMax: id % 7 === 0 ? 27 : 0,
      voorrangHuishoudgrootteMin: 0,
      voorrangHuishoudgrootteMax: 0,
      voorrangGezinnenKinderen: rooms > 3,
      voorrangKernbinding: false,
      voorrangAlleUrgenties: id % 2 === 0,
      extraInschrijfduurUitgeschakeld: false,
      ...particulars,
    };
  };

  // Both ends are included: 101 to 151 makes 51 dwellings. The particulars are a function of the
  // id, so that rents, dates and house numbers can climb along a range.
  const range = (first: number, last: number, particulars?: (id: number) => Partial<Offer>) =>
    Array.from({ length: last - first + 1 }, (_, index) =>
      createDwelling(first + index, particulars?.(first + index)),
    );

  // The special cases, by id; ids that are not listed stay as drawn. Each shows something a
  // default dwelling lacks: 109 has no pictures, 110 no coordinates, 151 is not published, and 149
  // is published only at the end of today. Dwellings 147 and 148 ask for an income up to 25000 and
  // an age from 55, which the default income of 31000 and most ages in people.ts do not meet.
  // Dwelling 105 calls rents twice because its own reactionData replaces the spread one whole and
  // would otherwise lose the adjusted rents.
  const regular: Record<number, Partial<Offer>> = {
    101: { closingDate: day(3, '23:59') },
    102: { publicationDate: day(0) },
    103: { model: { ...models.loting, aantalReactiesTonen: '0' }, numberOfReactions: null },
    104: { model: { ...models.aanbod, aantalReactiesTonen: '2' } },
    105: {
      reactieUrl: `${elsewhere}/reageren`,
      isExternModelType: true,
      ...rents(640, 40),
      reactionData: { ...rents(640, 40).reactionData, openExterneLink: true },
    },
    106: { flexibelHurenActief: '1', ...rents(700, 45, { reduction: 50 }) },
    107: {
      model: { ...models.aanbod, motiverenBijReagerenActief: '1', motiverenBijReagerenVerplicht: true },
    },
    108: { actionLabel: { localizedLabel: 'Nieuwe keuken' }, actielabelToelichting: 'Geplaatst dit najaar.' },
    109: { pictures: [], floorplans: [] },
    110: { latitude: null, longitude: null },
    111: { ...districtNamed('Lindeveld').places, street: 'Beukenhof' },
    113: {
      doelgroepen: [doelgroepen.regulier, doelgroepen.senioren],
      newlyBuild: 1,
      constructionYear: 2025,
      energyLabel: energyLabel('A'),
      gaslozeWoning: true,
      nulOpDeMeterWoning: true,
      ...rents(764, 38, { epv: 85 }),
    },
    114: {
      sorteringBeleidsregels: [{ code: 'voorBepaaldGeslacht', parametersAsText: { gender: ['vrouwen'] } }],
      sorteergroep: { code: 'Jongerenvoorrang' },
    },
    115: {
      huurtoeslagVoorwaarde: { id: 1, localizedNaam: 'Vanaf 23 jaar' },
      servicecomponentenBuitenServicekosten: [{ localizedNaam: 'Glasverzekering' }],
    },
    116: { ...sharedHome, ...rents(420, 55, { heatingCosts: 45 }) },
    117: {
      availableFromDate: null,
      availableFrom: 'In overleg',
      extraInformatieUrl: `${elsewhere}/over-de-woning`,
    },
    118: { inwonendeKinderenMinimum: 1, inwonendeKinderenMaximum: 3 },
    119: { specifiekeVoorzieningen: [sharedRoom] },
    146: rents(1600, 75),
    147: { maximumIncome: 25000 },
    148: { minimumAge: 55, doelgroepen: [doelgroepen.senioren] },
    149: { publicationDate: day(0, '23:59') },
    150: { isExtraAanbod: 1 },
    151: { isGepubliceerd: false },
  };

  // Takes away what only makes sense for a home, such as bedrooms, energy label, kitchen and
  // demands on the household. Parking places and shops spread this first and their own values
  // after it; in the reverse order these blanks would win.
  const anyHousehold = {
    maximumIncome: 0,
    minimumAge: 0,
    minimumHouseholdSize: 0,
    maximumHouseholdSize: 0,
    huurinkomenstabelGebruiken: '0',
    huurtoeslagMogelijk: 0,
    energyCosts: [],
    showEnergyCosts: '0',
    voorrangGezinnenKinderen: false,
    reactieBeleidsregels: [],
    floorplans: [],
    sleepingRoom: null,
    energyLabel: null,
    woningsoort: null,
    houseNumberAddition: null,
    kitchen: null,
    heating: null,
    balcony: '0',
    tuin: '0',
  };

  // Looked up once, as the six flats of the collective advert 301 share its places.
  const harbour = districtNamed('Havenkwartier');

  // The hundreds of an id tell the kind: 2xx parking and shops, 3xx new flats under one advert,
  // 501 for sale, 6xx and 7xx closed, 9xx home exchange. Values climb with the id. Parking place
  // 203 is odd, so a garage, at 40 + 2 * 7 = 54. Flat 313 has number 13, 61 m² and a net rent of
  // 600 + 2 * 26 = 652. The areas are a list of six, so a longer range needs more entries.
  // Dwelling 701 closed 50 days ago and each next one 12 days earlier, down to 758 days for 760.
  return [
    ...range(101, 151, (id) => regular[id] ?? {}),
    ...range(201, 208, (id) => ({
      ...anyHousehold,
      ...rents(40 + (id - 201) * 7),
      dwellingType: id % 2 ? dwellingTypes.garage : dwellingTypes.parkeerplaats,
      model: models.parkeren,
      floor: null,
      pictures: photos(id, ['Voorzijde']),
      infoveld: '<p>Ook geschikt als berging.</p>',
      lengte: 5.5,
      breedte: 2.8,
      hoogte: 2.2,
      areaDwelling: 15,
      areaLivingRoom: 0,
    })),
    ...range(211, 213, (id) => ({
      ...anyHousehold,
      ...rents(650 + (id - 211) * 210, 60),
      dwellingType: dwellingTypes.winkelruimte,
      model: models.winkel,
      floor: { localizedName: 'Begane grond' },
      pictures: photos(id, ['Voorzijde']),
      infoveld: '<p>Winkelruimte op de begane grond, met etalage aan de straat.</p>',
      hoogte: 3.4,
      volumeDwelling: 280,
      areaPerceel: 90,
      bestemming: { localizedNaam: 'Detailhandel' },
    })),
    ...range(311, 316, (id) => ({
      ...harbour.places,
      verzameladvertentieID: 301,
      street: 'Wiekenplein',
      houseNumber: id - 300,
      houseNumberAddition: null,
      dwellingType: dwellingTypes.appartement,
      corporation: corporations.haven,
      model: models.aanbod,
      newlyBuild: 1,
      constructionYear: 2026,
      energyLabel: energyLabel('A'),
      sleepingRoom: bedrooms(2),
      areaDwelling: [55, 58, 61, 65, 68, 72][id - 311],
      infoveld: '<p>Nieuw appartement aan de haven, met uitzicht op de binnentuin.</p>',
      closingDate: day(15, '23:59'),
      ...rents(600 + (id - 311) * 26, 50),
      minimumHouseholdSize: 1,
      maximumHouseholdSize: 4,
      maximumIncome: id === 316 ? 25000 : 48000,
      minimumAge: id === 315 ? 55 : 0,
    })),
    createDwelling(501, {
      rentBuy: 'Koop',
      dwellingType: dwellingTypes.eengezinswoning,
      ...rents(0),
      energyCosts: [],
      sellingPrice: '249000.00',
      koopvoorwaarden: { localizedNaam: 'Kosten koper' },
      KoopprijsType: { localizedName: 'Vraagprijs' },
      Koopkorting: { localizedName: '10% korting' },
      Koopproducten: { url: `${elsewhere}/koopgarant`, localizedName: 'Koopgarant' },
    }),
    // Let, or being let: only reactions and offers made still lead to these.
    ...range(601, 607, (id) => ({
      publicationDate: day(-35, '12:00'),
      closingDate: day(-21, '23:59'),
      model: id === 604 ? models.groep : models.aanbod,
      isHaastrijWoning: id === 607,
    })),
    ...range(701, 760, (id) => ({
      publicationDate: day(-(60 + (id - 701) * 12), '12:00'),
      closingDate: day(-(50 + (id - 701) * 12), '23:59'),
      availableFromDate: day(-(20 + (id - 701) * 12)),
    })),
    ...range(901, 903, () => ({
      isWoningruil: 1,
      closingDate: null,
      model: models.woningruil,
      numberOfReactions: 2,
      woningruilprofiel: {
        bijzonderheden: '<p>Wij zoeken een grotere woning met tuin in <strong>Bruggen</strong>.</p>',
      },
      publicationDate: hour(-72),
    })),
  ];
};

/** The allocation of a dwelling, as reactions carry it. */
export const toewijzingOf = (offer: Offer, portal: string): Toewijzing => ({
  id: offer.toewijzingID,
  nummer: `${offer.publicationDate.slice(0, 4)}-0${offer.id}`,
  status: 'Gepubliceerd',
  model: { id: offer.model.id, code: offer.model.code, categorie: offer.model.categorie },
  aantalReacties: offer.numberOfReactions,
  sluitingsdatum: offer.closingDate,
  volgordeBepaaldOp: null,
  annuleerDatum: null,
  annuleerReden: null,
  woning: {
    id: offer.id,
    type: { categorie: offer.dwellingType.categorie },
    adres: {
      straatnaam: offer.street,
      huisnummer: offer.houseNumber,
      huisnummertoevoeging: offer.houseNumberAddition,
      plaatsnaam: offer.city.name,
    },
    straatnaam: offer.street,
    huisnummer: offer.houseNumber,
    huisnummertoevoeging: offer.houseNumberAddition,
    plaatsnaam: offer.city.name,
    wijk: offer.quarter.name,
    verhuurder: offer.corporation.name,
    hoofdAfbeelding: offer.pictures[0]
      ? { locatie: `${portal}${offer.pictures[0].uri}`, label: offer.pictures[0].label }
      : null,
    beschikbaarPerDatum: offer.availableFromDate,
    flexibelHurenActief: offer.flexibelHurenActief === '1',
    flexibeleNettoHuur:
      offer.flexibelHurenActief === '1' ? offer.reactionData.aangepasteNettoHuurprijs : null,
    flexibeleTotaleHuur:
      offer.flexibelHurenActief === '1' ? offer.reactionData.aangepasteTotaleHuurprijs : null,
    rechtOpHuurprijsverlaging: offer.reactionData.rechtOpHuurprijsverlaging,
  },
  huidigeAanbieding: null,
  procesUitleg: {
    tekst: '<p>Na de sluitingsdatum bepaalt de verhuurder de volgorde van de kandidaten.</p>',
    video: { url: null },
  },
  contactgegevens: {
    naam: 'Team verhuur',
    email: 'verhuur@example.org',
    telefoonnummer: '0881234567',
  },
});
