/*
 * Offers the app's own languages as radio buttons and, where the site settings enable page
 * translation, the translator's languages below them. Choosing a radio button cancels any
 * translation before it dispatches the language change. While a translation is active, no radio
 * button is selected, so each own language can still be chosen.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getConfig } from '@/app/config/config';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { changeLanguage } from '@/app/store/sections/language';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { RadioGroup } from '@/shell/ui/RadioGroup';
import { GoogleTranslateSelector } from './GoogleTranslateSelector';
import { offersLanguages } from './offersLanguages';
import { useGoogleTranslate } from './useGoogleTranslate';

const TAPS_TO_SURPRISE = 10;

export const LanguageSwitchFn = () => {
  const { t, i18n } = useTranslation();
  const dispatch = useAppDispatch();
  const { language, status } = useAppSelector((state) => state.language);
  // Without an element id, the hook loads the translator only once a language is chosen or
  // restored.
  const { isEnabled, isActive, cancel } = useGoogleTranslate();
  const [taps, setTaps] = useState(0);

  // map makes a new array, so the in-place sort leaves the config as it is. The order follows the
  // translated names, not the keys.
  const languages = getConfig()
    .activeLanguages.map(({ key }) => ({ key, name: t(`language.name.${key}`) }))
    .sort((one, other) => one.name.localeCompare(other.name));
  const symbols = taps === TAPS_TO_SURPRISE ? 'easterEgg' : 'countryFlag';

  const choose = async (newLanguage: string) => {
    // Awaited, so that the stored code, the address and the page direction are cleared before the
    // app's language changes.
    if (isEnabled) await cancel();
    setTaps(0);
    dispatch(changeLanguage({ newLanguage, i18nService: i18n }));
  };

  return (
    <div>
      {offersLanguages(isEnabled) && (
        <RadioGroup
          className="skiptranslate"
          aria-label={t('language.googleTranslate.select')}
          value={isActive ? '' : language}
          onChange={(_, key) => choose(key).catch(console.error)}
        >
          {languages.map(({ key, name }) => (
            <RadioGroup.RadioButton
              key={key}
              value={key}
              disabled={status === 'pending'}
              label={`${t(`language.${symbols}.${key}`)}\u00A0${name}`}
              RadioProps={{
                // The count runs from 0 to 10: a tap at 9 gives 10 and shows the other symbols,
                // the next one gives 0.
                onClick: () => setTaps((count) => (count < TAPS_TO_SURPRISE ? count + 1 : 0)),
              }}
            />
          ))}
        </RadioGroup>
      )}
      {isEnabled && (
        <>
          <h2 className="vox-headline-xs">
            {t('language.googleTranslate.title', { count: languages.length })}
          </h2>
          <GoogleTranslateSelector />
          <HtmlTranslation code="language.googleTranslate.disclaimer" className="vox-margin-top-4" />
        </>
      )}
    </div>
  );
};
