/*
 * Produces two collective adverts and a list of 25 building projects as plain records. Dates are
 * offsets handed to the calendar, so the records move along with the day on which they are made.
 * The collective adverts are fixed and lie in one quarter, looked up when the module loads. The
 * projects follow from their place in a list of names plus draws from the generator passed in,
 * which makes the order of names and draws part of the result.
 */
import type { Calendar } from './calendar';
import { districtNamed } from './places';
import type { Random } from './random';
import type { Project, VerzamelAdvertentie } from './types';

const harbour = districtNamed('Havenkwartier');

/**
 * Numbers the files from 1 in the order of the labels: v301 with two labels gives v301-1.jpg and
 * v301-2.jpg.
 */
const pictures = (name: string, ...labels: string[]) =>
  labels.map((label, index) => ({ uri: `/portal/uploads/${name}-${index + 1}.jpg`, label }));

/**
 * The second advert is spread from the first, so nested parts that it does not replace, such as
 * dwellingType and reactionData, are the same objects in both. Copy the records before changing
 * one, as byId in records.ts does.
 */
export const createVerzamelAdvertenties = ({ day }: Calendar): VerzamelAdvertentie[] => {
  const wieken: VerzamelAdvertentie = {
    id: 301,
    objectType: 'verzameladvertentie',
    titel: 'De Wieken',
    rentBuy: 'Huur',
    isWoningruil: 0,
    isExtraAanbod: 0,
    newlyBuild: '1',
    publicationDate: day(-6, '12:00'),
    closingDate: day(15, '23:59'),
    woningen: [311, 312, 313, 314, 315, 316].map((id) => ({ id })),
    dwellingType: { id: 1, categorie: 'woning', localizedName: 'Appartement' },
    sleepingRoom: { id: 2, amountOfRooms: 2, localizedName: '2 slaapkamers' },
    oppervlakteMin: 55,
    oppervlakteMax: 72,
    totaleHuurVan: 650,
    totaleHuurTot: 780,
    reactionData: { isPassend: '0', aangepasteTotaleHuurprijs: 650 },
    ...harbour.places,
    latitude: 52.155,
    longitude: 5.334,
    pictures: pictures('v301', 'De Wieken', 'Woonkamer'),
    floorplans: [{ uri: '/portal/uploads/v301-plan.pdf', label: 'Plattegronden' }],
    videos: [],
    specifiekeVoorzieningen: [],
    websiteTekst: '<p>Nieuwbouw aan de haven: zes appartementen rond een binnentuin.</p>',
    inkomenMin: 0,
    inkomenMax: 48000,
    leeftijdMin: 0,
    leeftijdMax: 0,
    huishoudgrootteMin: 1,
    huishoudgrootteMax: 4,
    inwonendeKinderenMin: null,
    inwonendeKinderenMax: null,
    actionLabel: null,
    actielabelToelichting: null,
  };
  // What is not listed after the spread stays as in De Wieken, such as the rents from 650 to 780.
  // The empty woningen also stays empty when the region is enlarged, as there are no ids to copy.
  return [
    wieken,
    {
      ...wieken,
      id: 302,
      titel: 'Het Baken',
      woningen: [],
      pictures: pictures('v302', 'Het Baken'),
      websiteTekst: '<p>Alle woningen van Het Baken zijn verhuurd.</p>',
      latitude: 52.1561,
      longitude: 5.3362,
    },
  ];
};

/**
 * The position of a name settles its id, registration period, dates and price. Add new names at
 * the end: one put in earlier shifts all that follow, and records.ts refers to project 402 by
 * number.
 */
const names = [
  'Molenhof',
  'De Boomgaard',
  'Kadezicht',
  'Lindepark',
  'Het Veer',
  'De Smederij',
  'Waterrijk',
  'Torenzicht',
  'De Kweektuin',
  'Spoorhof',
  'Weidelanden',
  'De Brink',
  'Havenmeester',
  'Zonnehoek',
  'De Touwslager',
  'Eikenrode',
  'Vlinderhof',
  'De Sluiswachter',
  'Parkzicht',
  'De Graanschuur',
  'Marktzijde',
  'Oeverpark',
  'De Steenbakker',
  'Rietveld',
  'Avondrood',
];

/**
 * Each project takes four draws in a fixed order: rent, energy label, city and number of units.
 * One draw more or less, or in another place, changes the outcome of the later ones for the same
 * seed.
 */
export const createProjects = (random: Random, { day }: Calendar): Project[] =>
  names.map((naam, index) => {
    const id = 401 + index;
    // Registration is open, then closed, then still to come, in turns; the first stays open.
    const opening = [
      { startdatumAanmelden: day(-20, '09:00'), einddatumAanmelden: index ? day(30, '17:00') : null },
      { startdatumAanmelden: day(-60, '09:00'), einddatumAanmelden: day(-5, '17:00') },
      { startdatumAanmelden: day(12, '09:00'), einddatumAanmelden: day(40, '17:00') },
    ][index % 3]!;
    // Both bounds can be drawn, so the rent runs from 560 to 760 in steps of 10. It is drawn for
    // the project for sale too, which keeps the sequence of draws the same for the others.
    const rent = 560 + random.between(0, 20) * 10;
    // Id 405 is index 4, Het Veer. It gets a selling price and null for both rents.
    const forSale = id === 405;
    const letter = random.pick(['A', 'B']);
    // One draw decides both city and quarters, so that they agree; the first project is listed
    // under both cities.
    const inBruggen = random.between(0, 1) === 1;
    const cities = [
      { id: 100, name: 'Lindeveld' },
      { id: 110, name: 'Bruggen' },
    ];
    // The first two projects are published at day 0, the others further back by index: index 2 at
    // day -22, index 24 at day -44. Delivery runs from day 200 to day 680.
    return {
      id,
      objectType: 'project',
      naam,
      newlyBuild: '1',
      publicationDate: index < 2 ? day(0) : day(-20 - index, '09:00'),
      ...opening,
      closingDate: null,
      opleverdatum: day(200 + index * 20),
      aantalEenheden: 12 + random.between(0, 60),
      cities: index === 0 ? cities : [inBruggen ? cities[1] : cities[0]],
      quarters: inBruggen
        ? [{ plaatsId: 110, name: 'Havenkwartier' }]
        : [
            { plaatsId: 100, name: 'Centrum' },
            { plaatsId: 100, name: 'Noord' },
          ],
      postcodes: [{ postcode: '1234' }],
      dwellingTypes: [{ categorie: 'woning', localizedName: 'Appartement' }],
      woningsoort: [{ icon: null, isZelfstandig: true, localizedNaam: 'Zelfstandige woning' }],
      energyLabels: [{ icon: `Energielabel_${letter}`, localizedNaam: letter }],
      sleepingrooms: [{ amountOfRooms: 2 }, { amountOfRooms: 3 }],
      minimumArea: 50,
      maximumArea: 80,
      minimumTotalRent: forSale ? null : rent,
      maximumTotalRent: forSale ? null : rent + 250,
      sellingPrice: forSale ? '235000.00' : null,
      websiteTekst: `<p>In ${naam} komen nieuwe woningen. De bouw start dit najaar.</p>`,
      pictures: pictures(`p${id}`, 'Impressie', 'Woonkamer'),
      floorplans: [{ uri: `/portal/uploads/p${id}-plan.pdf`, label: 'Plattegronden' }],
      videos: [],
      specifiekeVoorzieningen: [],
      toegankelijkheid: [],
      minimumIncome: 0,
      maximumIncome: index % 4 === 0 ? 52000 : 0,
      minimumAge: 0,
      maximumAge: 0,
      minimumHouseholdSize: 0,
      maximumHouseholdSize: 0,
      inwonendeKinderenMinimum: null,
      inwonendeKinderenMaximum: null,
    };
  });
