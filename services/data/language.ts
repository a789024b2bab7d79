/** Names that the back ends give in the asked language, from the Dutch ones in the records. */
const names: Record<string, [english: string, german: string]> = {
  Appartement: ['Apartment', 'Wohnung'],
  Eengezinswoning: ['Family house', 'Einfamilienhaus'],
  Garage: ['Garage', 'Garage'],
  Parkeerplaats: ['Parking place', 'Stellplatz'],
  Winkelruimte: ['Shop', 'Ladenlokal'],
  Inschrijftijd: ['Registration time', 'Anmeldezeit'],
  Loting: ['Lottery', 'Losverfahren'],
  'Eerste reactie': ['First response', 'Erste Reaktion'],
  'Reguliere woning': ['Regular home', 'Normale Wohnung'],
  Seniorenwoning: ['Home for seniors', 'Seniorenwohnung'],
  Regulier: ['Regular', 'Normal'],
  Senioren: ['Seniors', 'Senioren'],
  Zelfstandig: ['Independent', 'Selbstständig'],
  'Zelfstandige woning': ['Independent home', 'Selbstständige Wohnung'],
  Kamer: ['Room', 'Zimmer'],
  '4 of meer': ['4 or more', '4 oder mehr'],
  '1 slaapkamer': ['1 bedroom', '1 Schlafzimmer'],
  '2 slaapkamers': ['2 bedrooms', '2 Schlafzimmer'],
  '3 slaapkamers': ['3 bedrooms', '3 Schlafzimmer'],
  '4 slaapkamers': ['4 bedrooms', '4 Schlafzimmer'],
  'Begane grond': ['Ground floor', 'Erdgeschoss'],
  '1e verdieping': ['1st floor', '1. Stock'],
  '2e verdieping': ['2nd floor', '2. Stock'],
  '3e verdieping': ['3rd floor', '3. Stock'],
  'Vanaf 23 jaar': ['From the age of 23', 'Ab 23 Jahren'],
  'In overleg': ['By arrangement', 'Nach Absprache'],
  'Gezamenlijke ruimte': ['Shared room', 'Gemeinschaftsraum'],
  '25 tot 50 m²': ['25 to 50 m²', '25 bis 50 m²'],
  Glasverzekering: ['Glass insurance', 'Glasversicherung'],
  Schoonmaak: ['Cleaning', 'Reinigung'],
  Sleutels: ['Keys', 'Schlüssel'],
  'Onbepaalde tijd': ['Indefinite', 'Unbefristet'],
  'Open keuken': ['Open kitchen', 'Offene Küche'],
  'Gesloten keuken': ['Closed kitchen', 'Geschlossene Küche'],
  'Centrale verwarming': ['Central heating', 'Zentralheizung'],
  Stadsverwarming: ['District heating', 'Fernwärme'],
  Lift: ['Lift', 'Aufzug'],
  Zuid: ['South', 'Süden'],
  West: ['West', 'Westen'],
  Detailhandel: ['Retail', 'Einzelhandel'],
  'Kosten koper': ['Costs payable by the buyer', 'Zuzüglich Kaufnebenkosten'],
  'De woning is te klein': ['The home is too small', 'Die Wohnung ist zu klein'],
  'De huur is te hoog': ['The rent is too high', 'Die Miete ist zu hoch'],
  'De buurt bevalt mij niet': ['I do not like the area', 'Die Gegend gefällt mir nicht'],
  'Ik heb al een andere woning': ['I already have another home', 'Ich habe schon eine andere Wohnung'],
};

const NAMED_MEMBER = /^(localized.*|naam|availableFrom)$/;

/** A copy of the answer with its names in the language of a locale such as "en_GB". */
export const localize = <T>(answer: T, locale: string | undefined): T => {
  if (!locale || locale.startsWith('nl')) return answer;
  const column = locale.startsWith('de') ? 1 : 0;
  return JSON.parse(JSON.stringify(answer), (member, value) =>
    typeof value === 'string' && NAMED_MEMBER.test(member) ? (names[value]?.[column] ?? value) : value,
  );
};
