/*
 * Lists the page translator's languages and starts a translation when one is picked. The value
 * shown comes from the store, which startPageTranslation updates after it has tried to save the
 * choice.
 */
import { useTranslation } from 'react-i18next';
import { VoxSelect } from 'vox-design-system/react';
import { getConfig } from '@/app/config/config';
import { useAppSelector } from '@/app/store/hooks';
import { selectGoogleTranslateLanguage } from '@/app/store/sections/language';
import { GoogleTranslateLogo } from './GoogleTranslateLogo';
import { supportedLanguages } from './supportedLanguages';
import { useGoogleTranslate } from './useGoogleTranslate';

/**
 * The hidden div below carries this id: the translator draws its own control there, and
 * chooseInControl looks in it for a select to pass a choice on.
 */
const ELEMENT_ID = 'google_translate_element_mobile';

/** The languages that the app itself does not speak. */
export const GoogleTranslateSelector = () => {
  const { t } = useTranslation();
  const { setGoogleTranslate } = useGoogleTranslate(ELEMENT_ID);
  const language = useAppSelector(selectGoogleTranslateLanguage);
  // With nl and en active, neither is in the list; those are chosen by radio button instead.
  const ownLanguages = getConfig().activeLanguages.map(({ key }) => key);

  return (
    <div className="vox-flex vox-items-center vox-gap-2">
      <GoogleTranslateLogo />
      <div className="skiptranslate vox-width-full">
        <VoxSelect
          inputAria={{ label: t('language.googleTranslate.select') }}
          value={language ?? ''}
          onVoxChange={(event: Event) => {
            // An empty value changes no choice: startPageTranslation then only schedules the
            // creation of the translator.
            setGoogleTranslate((event.target as HTMLSelectElement).value).catch(console.error);
          }}
        >
          {!language && <option value="">{t('language.googleTranslate.select')}</option>}
          {supportedLanguages
            .filter(([code]) => !ownLanguages.includes(code))
            .map(([code, name]) => (
              <option key={code} value={code}>
                {name}
              </option>
            ))}
        </VoxSelect>
        <div id={ELEMENT_ID} hidden />
      </div>
    </div>
  );
};
