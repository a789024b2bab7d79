/*
 * Shows the language in use and opens the drawer in which another is chosen. The app's own
 * language appears with its flag, a translation with the translator's logo. Both come from the
 * store, so a choice made in the drawer changes this button as well, without a callback between
 * them.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useAppSelector } from '@/app/store/hooks';
import { useAppTheme } from '@/app/theme/themeContext';
import { GoogleTranslateLogo } from './GoogleTranslateLogo';
import { offersLanguages } from './offersLanguages';
import { SelectLanguageDrawer } from './SelectLanguageDrawer';
import { useGoogleTranslate, useGoogleTranslateLanguageLabel } from './useGoogleTranslate';

/** Shows in which language the app speaks, and lets the user choose another one. */
export const SelectLanguageAppBarButton = ({ showLanguageLabel = true }: { showLanguageLabel?: boolean }) => {
  const { t } = useTranslation();
  const { palette } = useAppTheme();
  const { language, status } = useAppSelector((state) => state.language);
  const { isEnabled, isActive } = useGoogleTranslate();
  const translationLabel = useGoogleTranslateLanguageLabel();
  const [isDrawerShown, setIsDrawerShown] = useState(false);
  // Stands after the hooks, because React needs the same hooks in each render. With a single
  // language the button appears only once the site settings have arrived and enable translation.
  if (!offersLanguages(isEnabled)) return null;

  // translationLabel is null until the list of names has been imported, so an active translation
  // may show its logo alone at first.
  const label = isActive ? translationLabel : t(`language.name.${language}`);
  return (
    <>
      <VoxButton
        className="skiptranslate"
        variant="text"
        preset="custom"
        disabled={status === 'pending'}
        inputAria={showLanguageLabel ? undefined : { label }}
        style={{
          '--vox-button-text-color': palette.appBackgroundContrast,
          '--vox-button-text-color-hover': palette.appBackgroundContrast,
        }}
        onVoxClick={() => setIsDrawerShown(true)}
      >
        {isActive ? <GoogleTranslateLogo /> : t(`language.countryFlag.${language}`)}
        {'\u00A0'}
        {showLanguageLabel && label}
      </VoxButton>
      <SelectLanguageDrawer showLanguageDrawer={isDrawerShown} onShowLanguageDrawer={setIsDrawerShown} />
    </>
  );
};
