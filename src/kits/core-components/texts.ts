/*
 * Keeps the texts of the core components per language, written out in full, and registers them
 * when a component first asks for a translation; the notice after copying takes its words from
 * here.
 */
import { type TextTables, useKitTranslation, useRegisterKitResources } from '../core/kitTexts';

/**
 * A new text needs its key in each language except formal Dutch, whose table is empty.
 */
const resources: TextTables = {
  de: {
    noSlotsAvailable: 'Für diesen Tag sind keine Zeiten verfügbar',
    week: 'Woche',
    copied: 'Text kopiert',
  },
  en: { noSlotsAvailable: 'No times are available for this day', week: 'Week', copied: 'Text copied' },
  fi: {
    noSlotsAvailable: 'Tälle päivälle ei ole aikoja saatavilla',
    week: 'Viikko',
    copied: 'Teksti kopioitu',
  },
  fr: {
    noSlotsAvailable: "Pour ce jour, aucun créneau horaire n'est disponible",
    week: 'Semaine',
    copied: 'Texte copié',
  },
  nl: {
    noSlotsAvailable: 'Voor deze dag zijn geen tijden beschikbaar',
    week: 'Week',
    copied: 'Tekst gekopieerd',
  },
  'nl-formal': {},
  pl: {
    noSlotsAvailable: 'Brak dostępnych godzin na ten dzień',
    week: 'Tydzień',
    copied: 'Tekst skopiowany',
  },
};

export const useCoreComponentsTranslation = () => {
  // Both calls must name the same namespace, or the translation would look for its keys elsewhere.
  useRegisterKitResources('core-components', resources);
  return useKitTranslation('core-components');
};
