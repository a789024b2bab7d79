/** What a home seeker can choose from in a search profile, beside the places. */
export const zoekprofielOptions = {
  nieuwbouwActief: true,
  huurprijsActief: true,
  modelCategorieen: [
    { id: 1, naam: 'Inschrijftijd', code: 'inschrijfduur' },
    { id: 2, naam: 'Loting', code: 'random' },
    { id: 3, naam: 'Eerste reactie', code: 'reactiedatum' },
  ],
  doelgroepen: [
    { id: 1, naam: 'Reguliere woning' },
    { id: 2, naam: 'Seniorenwoning', icon: 'senioren' },
    { id: 3, naam: 'Oud', hidden: true },
  ],
  woningsoorten: [
    { id: 1, naam: 'Zelfstandig' },
    { id: 2, naam: 'Kamer' },
  ],
  slaapkamers: [
    { id: 1, naam: '1' },
    { id: 2, naam: '2' },
    { id: 3, naam: '3' },
    { id: 4, naam: '4 of meer' },
  ],
  woningTypes: [
    { id: 1, naam: 'Appartement', categorie: 'woning' },
    { id: 2, naam: 'Eengezinswoning', categorie: 'woning' },
    { id: 20, naam: 'Garage', categorie: 'voorVoertuig' },
    { id: 21, naam: 'Parkeerplaats', categorie: 'voorVoertuig' },
    { id: 30, naam: 'Winkelruimte', categorie: 'bedrijfsruimte' },
  ],
};

/**
 * The reasons as the records hold them, in Dutch. Localize in language.ts translates a "naam" only
 * when its full text is a key in the names table there, so a reason added or reworded here needs
 * the same wording there. Without it the text stays Dutch in other languages: "De huur is te hoog"
 * becomes "The rent is too high" through an exact match.
 */
export const weigerredenen = [
  { id: 1, naam: 'De woning is te klein' },
  { id: 2, naam: 'De huur is te hoog' },
  { id: 3, naam: 'De buurt bevalt mij niet' },
  { id: 4, naam: 'Ik heb al een andere woning' },
];
