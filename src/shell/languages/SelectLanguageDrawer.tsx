/*
 * Puts the language choices in a drawer at the bottom. The parent owns the open state; closing
 * only reports false to it.
 */
import { useTranslation } from 'react-i18next';
import { lazyPage } from '@/shell/routing/lazyPage';
import { Drawer } from '@/shell/ui/Drawer';

/**
 * The dynamic import also puts off the long list of translator languages, which LanguageSwitchFn
 * brings in through its selector.
 */
const LanguageSwitchFn = lazyPage(() => import('./LanguageSwitchFn'), 'LanguageSwitchFn');

interface SelectLanguageDrawerProps {
  showLanguageDrawer: boolean;
  onShowLanguageDrawer: (isShown: boolean) => void;
}

/** Stays open after a choice: the user sees at once what it does. */
export const SelectLanguageDrawer = ({
  showLanguageDrawer,
  onShowLanguageDrawer,
}: SelectLanguageDrawerProps) => {
  const { t } = useTranslation();
  return (
    <Drawer
      anchor="bottom"
      open={showLanguageDrawer}
      onClose={() => onShowLanguageDrawer(false)}
      aria-label={t('language.googleTranslate.select')}
    >
      <LanguageSwitchFn />
    </Drawer>
  );
};
