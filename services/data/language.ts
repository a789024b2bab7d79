/*
 * Turns the Dutch names in an answer into another language. Localize walks through a JSON copy,
 * and where both the member's name and its text are known it takes the English text from the table
 * and passes that to fromEnglish for the language asked. Text without an entry in the table stays
 * Dutch.
 */
import { fromEnglish } from './fromEnglish';

/** Names that the back ends give in the asked language, from the Dutch ones in the records. */
const names: Record<string, string> = {
  Appartement: 'Apartment',
  Eengezinswoning: 'Family house',
  Garage: 'Garage',
  Parkeerplaats: 'Parking place',
  Winkelruimte: 'Shop',
  Inschrijftijd: 'Registration time',
  inschrijftijd: 'registration time',
  Loting: 'Draw',
  'Eerste reactie': 'First response',
  'Reguliere woning': 'Regular home',
  Seniorenwoning: 'Home for seniors',
  Regulier: 'Regular',
  Senioren: 'Seniors',
  Zelfstandig: 'Independent',
  'Zelfstandige woning': 'Independent home',
  Kamer: 'Room',
  '4 of meer': '4 or more',
  '1 slaapkamer': '1 bedroom',
  '2 slaapkamers': '2 bedrooms',
  '3 slaapkamers': '3 bedrooms',
  '4 slaapkamers': '4 bedrooms',
  'Begane grond': 'Ground floor',
  '1e verdieping': '1st floor',
  '2e verdieping': '2nd floor',
  '3e verdieping': '3rd floor',
  'Vanaf 23 jaar': 'From the age of 23',
  'In overleg': 'By arrangement',
  'Gezamenlijke ruimte': 'Shared room',
  '25 tot 50 m²': '25 to 50 m²',
  Glasverzekering: 'Glass insurance',
  Schoonmaak: 'Cleaning',
  Sleutels: 'Keys',
  'Onbepaalde tijd': 'Indefinite',
  'Open keuken': 'Open kitchen',
  'Gesloten keuken': 'Closed kitchen',
  'Centrale verwarming': 'Central heating',
  Stadsverwarming: 'District heating',
  Lift: 'Lift',
  Zuid: 'South',
  West: 'West',
  Detailhandel: 'Retail',
  'Kosten koper': 'Costs payable by the buyer',
  'De woning is te klein': 'The home is too small',
  'De woning wordt gerenoveerd': 'The home is being renovated',
  'De huur is te hoog': 'The rent is too high',
  'De buurt bevalt mij niet': 'I do not like the area',
  'Ik heb al een andere woning': 'I already have another home',
  Medisch: 'Medical',
  Woonfraude: 'Housing fraud',
  'Twee keer geweigerd': 'Declined twice',
  'Woont in Lindeveld': 'Lives in Lindeveld',
  'Nieuwe keuken': 'New kitchen',
  Mantelzorg: 'Informal care',
  Vraagprijs: 'Asking price',
  '10% korting': '10% discount',
  vrouwen: 'women',
  Voorzijde: 'Front',
  Woonkamer: 'Living room',
  Keuken: 'Kitchen',
  Slaapkamer: 'Bedroom',
  Impressie: 'Impression',
  Plattegrond: 'Floor plan',
  Plattegronden: 'Floor plans',
  '<p>Na de sluitingsdatum bepaalt de verhuurder de volgorde van de kandidaten.</p>':
    '<p>After the closing date the landlord determines the order of the candidates.</p>',
};

/**
 * Limits translation to members that hold names, so that a code or street which happens to equal a
 * Dutch word is left alone. The digits admit items of a list, whose member name is their index: in
 * gender: ['vrouwen'] the item "0" becomes "women".
 */
const NAMED_MEMBER =
  /^(localized.*|naam|label|waarde|tekst|availableFrom|verantwoording|weigeringsReden|annuleerReden|\d+)$/;

/** A copy of the answer with its names in the language of a locale such as "en_GB". */
export const localize = <T>(answer: T, locale = 'nl'): T => {
  // "en_GB" gives "en", for which fromEnglish has no dictionary, so the English text itself is
  // used. For Dutch the answer comes back as the same object and not a copy, so altering the
  // result would alter the records.
  const language = locale.slice(0, 2);
  if (language === 'nl') return answer;
  return JSON.parse(JSON.stringify(answer), (member, value) =>
    typeof value === 'string' && NAMED_MEMBER.test(member) && names[value]
      ? fromEnglish(names[value], language)
      : value,
  );
};
