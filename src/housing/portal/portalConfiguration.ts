/** A choice for the order of an offer list. */
export interface SortingOption {
  /** The place among the choices. */
  order: number;
  isDefault: boolean;
  /** As the user reads it. */
  label: string;
  name: string;
  /** Fields of an advert after a "+" (ascending) or "-" (descending). */
  property: string[];
  orderlabel?: string | null;
  type?: string | null;
  objectProperty?: string | null;
  random?: boolean;
  translateLabel?: boolean;
}

/** What the portal adds to one filter of the offer. */
export interface FilterConfigurationRentEntry {
  zoekprofielName: string;
  explanationUrl?: string | null;
  links?: { label: string; localizedLink: string }[] | null;
  /** Translation keys; the text of the description is markup. */
  explanation?: { header?: string | null; description?: string | null } | null;
  minValue?: number | null;
  maxValue?: number | null;
  /** The lower and the upper rent. */
  defaultValue?: string[] | null;
}

/** What the customer chose in the portal. A switch that is absent is off. */
export interface PortalConfiguration {
  hideReactionData?: boolean;
  hidePosition?: boolean;
  toonBekijkOmgeving?: boolean;
  extraInschrijfduurUitschakelenMogelijk?: boolean;
  /** A whole number. */
  maxAantalReacties?: string;
  gebruikKomtNaarBezichtiging?: boolean;
  /** Which rent is shown large: "totaleHuur", or else the net rent. */
  grootTeTonenPrijsBijAdvertentie?: string;
  /** On when not empty. */
  slaagkansActief?: string;
  toonTrackTrace?: boolean;
  /** Ids of allocation models. */
  trackTraceUitgeslotenModellen?: string[];
  inkomenOphalenViaMijnOverheidActief?: boolean;
  sortingOptions: SortingOption[];
  filterConfigurationRent: FilterConfigurationRentEntry[];
}

export type PortalSettings = Omit<PortalConfiguration, 'sortingOptions' | 'filterConfigurationRent'>;

/** Its lists travel as records. */
export interface FilterAndSortConfiguration {
  sortingConfiguration?: Record<string, Omit<SortingOption, 'order'> & { order: string }>;
  filterConfiguration?: Record<
    string,
    Omit<FilterConfigurationRentEntry, 'zoekprofielName'> & { zoekprofielName: string | null }
  >;
}

/** The portal's names of the filters, and the app's. */
export const FilterConfigurationZoekprofielName: Partial<Record<string, string>> = {
  locatie: 'locaties',
  doelgroepen: 'doelgroepen',
  modelCategories: 'modelCategorieen',
  sleepingrooms: 'slaapkamers',
  woningsoorten: 'woningsoorten',
  dwellingtypesWoningen: 'woningTypes',
  huurprijs: 'huurprijs',
};

const sortingOption = (
  order: number,
  name: string,
  label: string,
  property: string,
  orderlabel: string,
): SortingOption => ({ order, name, label, property: [property], orderlabel, isDefault: order === 1 });

/** Stands in until the portal has answered, in every language. */
export const builtInPortalConfiguration: PortalConfiguration = {
  hideReactionData: false,
  hidePosition: false,
  toonBekijkOmgeving: true,
  extraInschrijfduurUitschakelenMogelijk: false,
  maxAantalReacties: '0',
  gebruikKomtNaarBezichtiging: false,
  grootTeTonenPrijsBijAdvertentie: 'kaleHuur',
  slaagkansActief: '1',
  toonTrackTrace: false,
  trackTraceUitgeslotenModellen: [''],
  inkomenOphalenViaMijnOverheidActief: false,
  sortingOptions: [
    sortingOption(1, 'prijs+', 'Totale huur (laag-hoog)', '+reactionData.aangepasteTotaleHuurprijs', '(0-9)'),
    sortingOption(2, 'prijs-', 'Totale huur (hoog-laag)', '-reactionData.aangepasteTotaleHuurprijs', '(9-0)'),
    sortingOption(3, 'plaats+', 'Plaats (A-Z)', '+city.name', '(A-Z)'),
    sortingOption(4, 'plaats-', 'Plaats (Z-A)', '-city.name', '(Z-A)'),
    sortingOption(5, 'wijk+', 'Wijk (A-Z)', '+quarter.name', '(A-Z)'),
    sortingOption(6, 'wijk-', 'Wijk (Z-A)', '-quarter.name', '(Z-A)'),
    sortingOption(7, 'woningtype+', 'Woningtype (A-Z)', '+dwellingType.localizedName', '(A-Z)'),
    sortingOption(8, 'woningtype-', 'Woningtype (Z-A)', '-dwellingType.localizedName', '(Z-A)'),
    sortingOption(9, 'reactiedatum-', 'Uiterste reactiedatum', '+closingDate', ''),
    sortingOption(20, 'publicatiedatum-', 'Nieuwste', '-publicationDate', ''),
  ],
  filterConfigurationRent: [
    { zoekprofielName: 'locatie', explanationUrl: '/informatie-en-contact/kaart-werkgebied/', links: [] },
    { zoekprofielName: 'huurprijs', links: [], minValue: 0, maxValue: 1500, defaultValue: ['0', '1500'] },
    { zoekprofielName: 'doelgroepen' },
    { zoekprofielName: 'dwellingtypesWoningen', links: [] },
    { zoekprofielName: 'sleepingrooms' },
  ],
};

const isEmpty = (answer: object | null | undefined) => !answer || Object.keys(answer).length === 0;

/** The portal's answers as one record. It never mixes with the built-in one. */
export const toPortalConfiguration = (
  settings: PortalSettings | null | undefined,
  filterAndSort: FilterAndSortConfiguration | null | undefined,
): PortalConfiguration => {
  if (isEmpty(settings) || isEmpty(filterAndSort)) return builtInPortalConfiguration;
  const { sortingConfiguration, filterConfiguration } = filterAndSort ?? {};
  return {
    ...settings,
    sortingOptions: Object.values(sortingConfiguration ?? {}).map((option) => ({
      ...option,
      order: Number.parseInt(option.order, 10),
    })),
    filterConfigurationRent: Object.values(filterConfiguration ?? {}).flatMap(
      ({ zoekprofielName, explanationUrl, links, explanation, minValue, maxValue, defaultValue }) =>
        zoekprofielName === null
          ? []
          : [{ zoekprofielName, explanationUrl, links, explanation, minValue, maxValue, defaultValue }],
    ),
  };
};
