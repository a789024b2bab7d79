/*
 * Puts a question between the wish to react and the placing of the reaction, with a text that
 * depends on the warning from the validation. The parent owns whether the drawer is open. Both
 * buttons close it through the setter, and only the confirming one goes on to reactiePlaatsen.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { Drawer } from '@/shell/ui/Drawer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { PossibleReactionWaarschuwing, type ToevoegenReactieValidatie } from '../records/reactie';
import './reaction.css';

/**
 * Warnings that are not listed here use their own value as the translation key, so a new one needs
 * an entry only if its text has another name.
 */
const texts: Partial<Record<PossibleReactionWaarschuwing, string>> = {
  [PossibleReactionWaarschuwing.TOESLAGGRENS_BOVEN_KALE_HUUR]: 'BevestigingReactieToeslaggrensBovenKaleHuur',
  [PossibleReactionWaarschuwing.REACTIE_ONDER_KORTINGSGRENS]: 'BevestigReactieOnderKortingsgrens',
};

interface WarningDrawerProps {
  reactieToevoegenValidatie: ToevoegenReactieValidatie;
  toonWarningDrawer: boolean;
  setToonWarningDrawer: (isOpen: boolean) => void;
  reactiePlaatsen: () => void;
}

/** Has the home seeker think again before reacting. */
export const WarningDrawer = ({
  reactieToevoegenValidatie,
  toonWarningDrawer,
  setToonWarningDrawer,
  reactiePlaatsen,
}: WarningDrawerProps) => {
  const { t } = useTranslation();
  // Takes the first warning of the list. If the list is empty, the heading and the buttons remain,
  // without a text between them.
  const [warning] = reactieToevoegenValidatie.mogelijkeReactie.waarschuwingen;
  const close = () => setToonWarningDrawer(false);
  return (
    <Drawer
      open={toonWarningDrawer}
      onClose={close}
      transitionDuration={0}
      aria-label={t('offerPage.reactieWarning.header')}
    >
      <h2 className="vox-headline-sm">{t('offerPage.reactieWarning.header')}</h2>
      {warning && <HtmlTranslation code={[texts[warning] ?? warning, 'offerPage.reactieWarning.text']} />}
      <div className="drawer-buttons">
        <VoxButton variant="outlined" preset="secondary" onVoxClick={close}>
          {t('offerPage.reactieWarning.button.annuleren')}
        </VoxButton>
        <VoxButton
          preset="success"
          onVoxClick={() => {
            // Asks to close first, so the question is already on its way out when placing begins.
            close();
            reactiePlaatsen();
          }}
        >
          {t('offerPage.reactieWarning.button.reactiePlaatsen')}
        </VoxButton>
      </div>
    </Drawer>
  );
};
