/**
 * Holds a fixed tree of places, from region down to buurt, and flattens it once, when the module
 * loads, into a list with one entry per wijk. Each entry carries the places above that wijk, its
 * first buurt or null, and the streets and position looked up under its name. Other modules then
 * find an entry by that name.
 */
export interface Locatie {
  id: number;
  type: 'regio' | 'gemeente' | 'plaats' | 'wijk' | 'buurt';
  naam: string;
  children: Locatie[];
}

/**
 * Takes the type first, so that the tree below states only id, name and children. A leaf gets a
 * new empty array, so walking down never meets a missing list.
 */
const node =
  (type: Locatie['type']) =>
  (id: number, naam: string, children: Locatie[] = []): Locatie => ({ id, type, naam, children });

const regio = node('regio');
const gemeente = node('gemeente');
const plaats = node('plaats');
const wijk = node('wijk');
const buurt = node('buurt');

/** Ids are unique per type only: the district Noord shares its id with the municipality Bruggen. */
export const locaties = [
  regio(1, 'Regio Lindeveld', [
    gemeente(10, 'Lindeveld', [
      plaats(100, 'Lindeveld', [
        wijk(1000, 'Centrum', [buurt(5000, 'Marktbuurt'), buurt(5001, 'Kerkbuurt')]),
        wijk(11, 'Noord'),
        wijk(1002, 'Lindeveld'),
      ]),
      plaats(101, 'Oosterhage', [wijk(1010, 'Dorp')]),
    ]),
    gemeente(11, 'Bruggen', [
      plaats(110, 'Bruggen', [wijk(1100, 'Havenkwartier'), wijk(1101, 'Zuiderpark')]),
      plaats(111, 'Waterakker', [wijk(1110, 'Molenwijk')]),
    ]),
  ]),
];

/**
 * Latitude comes first. The key is the name of a wijk, not its id, and the non-null assertion in
 * districts hides a missing key, so a new wijk needs an entry both here and in streets.
 */
const positions: Record<string, [number, number]> = {
  Centrum: [52.1301, 5.2902],
  Noord: [52.1392, 5.2876],
  Lindeveld: [52.1248, 5.2981],
  Dorp: [52.1187, 5.3315],
  Havenkwartier: [52.155, 5.334],
  Zuiderpark: [52.1473, 5.3402],
  Molenwijk: [52.1689, 5.3651],
};

const streets: Record<string, string[]> = {
  Centrum: ['Lindelaan', 'Marktstraat', 'Kerkplein', 'Torenstraat'],
  Noord: ['Molenpad', 'Noorderweg', 'Korenbloemstraat'],
  Lindeveld: ['Veldlaan', 'Beukenhof', 'Kastanjelaan'],
  Dorp: ['Dorpsstraat', 'Boomgaardweg', 'Schoolstraat'],
  Havenkwartier: ['Havenkade', 'Scheepmakersdijk', 'Ankerplein'],
  Zuiderpark: ['Parklaan', 'Vijverhof', 'Merelstraat'],
  Molenwijk: ['Wiekslag', 'Molenaarshof', 'Waterkant'],
};

/**
 * Leaves out type and children, so that an entry does not drag its whole subtree along.
 */
const place = ({ id, naam }: Locatie) => ({ id, name: naam });

/** Every district with the places above it. */
export const districts = locaties.flatMap((region) =>
  region.children.flatMap((municipality) =>
    municipality.children.flatMap((city) =>
      city.children.map((quarter) => ({
        streets: streets[quarter.naam]!,
        position: positions[quarter.naam]!,
        places: {
          regio: place(region),
          municipality: place(municipality),
          city: place(city),
          quarter: place(quarter),
          neighborhood: quarter.children[0] ? place(quarter.children[0]) : null,
        },
      })),
    ),
  ),
);

/**
 * Compares names of quarters only: Lindeveld gives wijk 1002, not the city or municipality of that
 * name. An unknown name gives undefined despite the assertion.
 */
export const districtNamed = (name: string) => districts.find(({ places }) => places.quarter.name === name)!;
