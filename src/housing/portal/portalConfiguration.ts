import { withoutGaps } from '@/app/content/withoutGaps';
import { isOn, list, number, record } from '@/app/request/conversion';

/** Ordinary offers, or building projects. */
export type FilterType = 'object' | 'project';

export interface SortingOption {
  /** The place in the list of choices. */
  order: number;
  /** Applies when the user has chosen none. */
  isDefault: boolean;
  label: string;
  name: string;
  /** Sort fields: "+" or "-" and the path of a field. The search takes the first. */
  property: string[];
}

/** What the portal says about one filter of the offers. */
export interface FilterConfigurationRentEntry {
  zoekprofielName: string;
  explanationUrl?: string;
  links?: { label: string; localizedLink: string }[];
  /** Keys of translations. */
  explanation?: { header?: string; description?: string };
  minValue?: number;
  maxValue?: number;
  defaultValue?: [lower: string, upper: string];
}

/** What the customer has switched on and off. */
export interface PortalConfiguration {
  hideReactionData?: boolean;
  hidePosition?: boolean;
  toonBekijkOmgeving?: boolean;
  extraInschrijfduurUitschakelenMogelijk?: boolean;
  /** The most reactions that a home seeker may have at a time. */
  maxAantalReacties?: string;
  gebruikKomtNaarBezichtiging?: boolean;
  grootTeTonenPrijsBijAdvertentie?: string;
  slaagkansActief?: string;
  toonTrackTrace?: boolean;
  /** Ids of allocation models. */
  trackTraceUitgeslotenModellen?: string[];
  inkomenOphalenViaMijnOverheidActief?: boolean;
  sortingOptions: SortingOption[];
  filterConfigurationRent: FilterConfigurationRentEntry[];
}

export interface FilterAndSortConfiguration {
  sortingConfiguration?: Record<
    string,
    Omit<SortingOption, 'order' | 'property'> & { order: string; property?: string[] }
  >;
  filterConfiguration?: Record<string, Partial<FilterConfigurationRentEntry>>;
}

const sorting = (order: number, name: string, label: string, property: string): SortingOption => ({
  order,
  isDefault: order === 1,
  label,
  name,
  property: [property],
});

/** Stands in until the portal has answered, whatever the language. */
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
    sorting(1, 'prijs+', 'Totale huur (laag-hoog)', '+reactionData.aangepasteTotaleHuurprijs'),
    sorting(2, 'prijs-', 'Totale huur (hoog-laag)', '-reactionData.aangepasteTotaleHuurprijs'),
    sorting(3, 'plaats+', 'Plaats (A-Z)', '+city.name'),
    sorting(4, 'plaats-', 'Plaats (Z-A)', '-city.name'),
    sorting(5, 'wijk+', 'Wijk (A-Z)', '+quarter.name'),
    sorting(6, 'wijk-', 'Wijk (Z-A)', '-quarter.name'),
    sorting(7, 'woningtype+', 'Woningtype (A-Z)', '+dwellingType.localizedName'),
    sorting(8, 'woningtype-', 'Woningtype (Z-A)', '-dwellingType.localizedName'),
    sorting(9, 'reactiedatum-', 'Uiterste reactiedatum', '+closingDate'),
    sorting(20, 'publicatiedatum-', 'Nieuwste', '-publicationDate'),
  ],
  filterConfigurationRent: [
    { zoekprofielName: 'locatie', explanationUrl: '/informatie-en-contact/kaart-werkgebied/', links: [] },
    { zoekprofielName: 'huurprijs', links: [], minValue: 0, maxValue: 1500, defaultValue: ['0', '1500'] },
    { zoekprofielName: 'doelgroepen' },
    { zoekprofielName: 'dwellingtypesWoningen', links: [] },
    { zoekprofielName: 'sleepingrooms' },
  ],
};

const readSettings = record<Omit<PortalConfiguration, 'sortingOptions' | 'filterConfigurationRent'>>({
  hideReactionData: isOn,
  hidePosition: isOn,
  toonBekijkOmgeving: isOn,
  extraInschrijfduurUitschakelenMogelijk: isOn,
  gebruikKomtNaarBezichtiging: isOn,
  toonTrackTrace: isOn,
  trackTraceUitgeslotenModellen: list(String),
  inkomenOphalenViaMijnOverheidActief: isOn,
});

/** The record of the app, from the portal's two documents. What they leave open is as built in. */
export const toPortalConfiguration = (
  portal: PortalConfiguration,
  filterAndSort: FilterAndSortConfiguration,
): PortalConfiguration => {
  const { sortingConfiguration, filterConfiguration } = withoutGaps(filterAndSort);
  const { sortingOptions, filterConfigurationRent } = builtInPortalConfiguration;
  return {
    ...readSettings(withoutGaps(portal)),
    sortingOptions: sortingConfiguration
      ? Object.values(sortingConfiguration).map((option) => ({
          ...option,
          order: Number.parseInt(option.order, 10),
          property: option.property ?? [],
        }))
      : sortingOptions,
    filterConfigurationRent: filterConfiguration
      ? Object.values(filterConfiguration).flatMap(
          ({ zoekprofielName, explanationUrl, links, explanation, minValue, maxValue, defaultValue }) =>
            zoekprofielName
              ? {
                  zoekprofielName,
                  explanationUrl,
                  links,
                  explanation,
                  minValue: number(minValue),
                  maxValue: number(maxValue),
                  defaultValue: defaultValue || undefined,
                }
              : [],
        )
      : filterConfigurationRent,
  };
};
