/*
 * Holds the title of a warning in four languages, nested as alert.warning.title, and a hook that
 * translates within the namespace named here.
 */
import { type TextTables, useKitTranslation } from '@/kits/core/kitTexts';

export const KNOWLEDGE_BASE_NAMESPACE = 'typo3';

const warning = (title: string) => ({ alert: { warning: { title } } });

export const knowledgeBaseTexts: TextTables = {
  nl: warning('Let op!'),
  en: warning('Warning!'),
  de: warning('Achtung!'),
  pl: warning('Uwaga!'),
};

export const useKnowledgeBaseTranslation = () => useKitTranslation(KNOWLEDGE_BASE_NAMESPACE);
