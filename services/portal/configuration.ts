/*
 * Holds the settings of the portal and builds the sorting and filter choices for a list of adverts
 * in the language asked for. The sortings are kept as short entries with names in two languages;
 * filterAndSortConfiguration picks a list by kind, translates the labels and adds the fixed
 * fields. The settings also steer the services themselves: the maximum number of reactions is
 * enforced when one is placed.
 */
import { fromEnglish } from '../data/fromEnglish';

/** What the customer has switched on and off; the app reads part of it. */
export const portalConfiguration = {
  hideReactionData: false,
  hidePosition: false,
  toonBekijkOmgeving: true,
  extraInschrijfduurUitschakelenMogelijk: true,
  maxAantalReacties: '5',
  gebruikKomtNaarBezichtiging: true,
  grootTeTonenPrijsBijAdvertentie: 'kaleHuur',
  slaagkansActief: '1',
  toonTrackTrace: true,
  trackTraceUitgeslotenModellen: ['12'],
  inkomenOphalenViaMijnOverheidActief: false,
  urlVerlengen: '/mijn-omgeving/verlengen/',
};

interface Names {
  nl: string;
  en: string;
}

/**
 * Only Dutch is used as written here; any other language, English included, goes through
 * fromEnglish.
 */
const write = ({ nl, en }: Names, language: string) => (language === 'nl' ? nl : fromEnglish(en, language));

interface Sorting {
  name: string;
  /**
   * The sign in front gives the direction, plus for ascending. Go by this one and not by the sign
   * in the name: "reactiedatum-" sorts on "+closingDate".
   */
  property: string;
  label: Names;
  orderlabel?: string;
  /**
   * Replaces the number that follows from the place in the list. "Nieuwste" is tenth among the
   * rent sortings and would get "10", but goes out as "20".
   */
  order?: number;
}

/**
 * The place in the list has meaning: the first entry becomes the default, and the order numbers
 * follow from it unless an entry brings its own.
 */
const rentSortings: Sorting[] = [
  {
    name: 'prijs+',
    property: '+reactionData.aangepasteTotaleHuurprijs',
    label: { nl: 'Totale huur (laag-hoog)', en: 'Total rent (low-high)' },
    orderlabel: '(0-9)',
  },
  {
    name: 'prijs-',
    property: '-reactionData.aangepasteTotaleHuurprijs',
    label: { nl: 'Totale huur (hoog-laag)', en: 'Total rent (high-low)' },
    orderlabel: '(9-0)',
  },
  {
    name: 'plaats+',
    property: '+city.name',
    label: { nl: 'Plaats (A-Z)', en: 'City (A-Z)' },
    orderlabel: '(A-Z)',
  },
  {
    name: 'plaats-',
    property: '-city.name',
    label: { nl: 'Plaats (Z-A)', en: 'City (Z-A)' },
    orderlabel: '(Z-A)',
  },
  {
    name: 'wijk+',
    property: '+quarter.name',
    label: { nl: 'Wijk (A-Z)', en: 'District (A-Z)' },
    orderlabel: '(A-Z)',
  },
  {
    name: 'wijk-',
    property: '-quarter.name',
    label: { nl: 'Wijk (Z-A)', en: 'District (Z-A)' },
    orderlabel: '(Z-A)',
  },
  {
    name: 'woningtype+',
    property: '+dwellingType.localizedName',
    label: { nl: 'Woningtype (A-Z)', en: 'Type of home (A-Z)' },
    orderlabel: '(A-Z)',
  },
  {
    name: 'woningtype-',
    property: '-dwellingType.localizedName',
    label: { nl: 'Woningtype (Z-A)', en: 'Type of home (Z-A)' },
    orderlabel: '(Z-A)',
  },
  {
    name: 'reactiedatum-',
    property: '+closingDate',
    label: { nl: 'Uiterste reactiedatum', en: 'Closing date' },
  },
  {
    name: 'publicatiedatum-',
    property: '-publicationDate',
    label: { nl: 'Nieuwste', en: 'Newest' },
    order: 20,
  },
];

/**
 * Here "Nieuwste" has no order of its own and therefore gets "2", while the default is the name.
 */
const projectSortings: Sorting[] = [
  { name: 'naam+', property: '+naam', label: { nl: 'Naam (A-Z)', en: 'Name (A-Z)' } },
  {
    name: 'publicatiedatum-',
    property: '-publicationDate',
    label: { nl: 'Nieuwste', en: 'Newest' },
  },
];

const mapLabel: Names = {
  nl: 'Kaart van het werkgebied',
  en: 'Map of our area',
};

/**
 * A function because the label of the map link depends on the language. The default rent runs from
 * the minimum to the maximum, so it spans the whole range; the limits are numbers but the default
 * values are text.
 */
const filters = (language: string) => [
  {
    zoekprofielName: 'locatie',
    explanationUrl: '/informatie-en-contact/kaart-werkgebied/',
    links: [
      {
        label: write(mapLabel, language),
        localizedLink: '/informatie-en-contact/kaart-werkgebied/',
      },
    ],
    explanation: null,
    defaultValue: null,
  },
  {
    zoekprofielName: 'huurprijs',
    links: [],
    explanation: null,
    minValue: 0,
    maxValue: 1500,
    defaultValue: ['0', '1500'],
  },
  {
    zoekprofielName: 'doelgroepen',
    links: null,
    explanation: { header: 'DoelgroepFilterUitlegTitel', description: 'DoelgroepFilterUitleg' },
    defaultValue: null,
  },
  { zoekprofielName: 'dwellingtypesWoningen', links: [], explanation: null, defaultValue: null },
  { zoekprofielName: 'sleepingrooms', links: null, explanation: null, defaultValue: null },
  { zoekprofielName: null, links: null, explanation: null, defaultValue: null },
];

/** Lists travel as records with the position as key. */
const keyed = (list: object[]) => ({ ...list });

/**
 * Any kind other than "project" gets the rent sortings and the filters; a project gets an empty
 * record of filters. Keys count from 0 and order from 1, so the first sorting has key 0 and order
 * "1".
 */
export const filterAndSortConfiguration = (kind: string, language: string) => ({
  sortingConfiguration: keyed(
    (kind === 'project' ? projectSortings : rentSortings).map(
      ({ name, property, label, orderlabel = '', order }, index) => ({
        order: String(order ?? index + 1),
        isDefault: index === 0,
        label: write(label, language),
        name,
        property: [property],
        orderlabel,
        type: null,
        objectProperty: null,
        random: false,
        translateLabel: false,
      }),
    ),
  ),
  filterConfiguration: keyed(kind === 'project' ? [] : filters(language)),
});
