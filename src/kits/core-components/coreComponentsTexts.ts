/*
 * Holds the core components' texts in each language and offers a hook that registers them under
 * one namespace and returns the translation for it.
 */
import { type TextTables, useKitTranslation, useRegisterKitResources } from '../core/kitTexts';

const NAMESPACE = 'core-components';

/**
 * The order of the arguments matters: all three are strings, so a swap would pass the type check.
 */
const texts = (noSlotsAvailable: string, week: string, copied: string) => ({
  noSlotsAvailable,
  week,
  copied,
});

/**
 * Formal Dutch has no texts of its own here.
 */
const coreComponentsResources: TextTables = {
  de: texts('Für diesen Tag sind keine Zeiten verfügbar', 'Woche', 'Text kopiert'),
  en: texts('No times are available for this day', 'Week', 'Text copied'),
  fi: texts('Tälle päivälle ei ole aikoja saatavilla', 'Viikko', 'Teksti kopioitu'),
  fr: texts("Pour ce jour, aucun créneau horaire n'est disponible", 'Semaine', 'Texte copié'),
  nl: texts('Voor deze dag zijn geen tijden beschikbaar', 'Week', 'Tekst gekopieerd'),
  'nl-formal': {},
  pl: texts('Brak dostępnych godzin na ten dzień', 'Tydzień', 'Tekst skopiowany'),
};

export const useCoreComponentsTranslation = () => {
  // Registers under the same namespace that the next line reads.
  useRegisterKitResources(NAMESPACE, coreComponentsResources);
  return useKitTranslation(NAMESPACE);
};
