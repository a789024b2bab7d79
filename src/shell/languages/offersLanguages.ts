import { getConfig } from '@/app/config/config';

/** Whether there is a language to choose: another one of the app's, or one that pages are translated to. */
export const offersLanguages = (isTranslationEnabled: boolean) => {
  const { length } = getConfig().activeLanguages;
  return length > 1 || (length === 1 && isTranslationEnabled);
};
