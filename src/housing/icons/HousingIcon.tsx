import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import './HousingIcon.css';

/** The pictures that the services name, without their prefix "icon-" and in lower case. */
const glyphs: Record<string, string> = {
  br_bestaande_bouw: 'home_work',
  gemiddeld_benodigde_inschrijfduur: 'hourglass_bottom',
  icon_aantal_slaapkamers: 'bed',
  icon_woonoppervlakte: 'square_foot',
  inschrijfduur: 'schedule',
  mijn_inschrijfduur: 'person',
  random: 'shuffle',
  reactiedatum: 'bolt',
  woningruil: 'swap_horiz',
  hospiteren: 'groups',
  woningsoort_aantal_bewoners: 'group',
  woningsoort_zelfstandig: 'home',
  lift: 'elevator',
  regulier: 'person',
  senioren: 'elderly',
};

/** What the bare number behind a picture counts or measures. */
const meanings: Record<string, string> = {
  icon_aantal_slaapkamers: 'SleepingRoom',
  icon_woonoppervlakte: 'AreaDwelling',
};

interface HousingIconProps {
  name: string;
  /** For who can't see it, where no text tells the same. */
  label?: string;
  /** In steps of 4 px. */
  size?: number;
  className?: string;
}

/** A picture for a feature of a dwelling. The services name more of them than the app has: a customer's icon font may. */
export const HousingIcon = ({ name, label, size = 4, className = '' }: HousingIconProps) => {
  const { t } = useTranslation();
  const key = name.toLowerCase();
  const glyph = glyphs[key];
  const meaning = meanings[key];
  if (glyph) {
    return (
      <VoxIcon
        name={glyph}
        alt={label ?? (meaning && t(meaning))}
        size={size}
        className={`housing-icon ${className}`.trimEnd()}
      />
    );
  }
  if (!name || !import.meta.env.VITE_ICON_FONTS) return null;
  return (
    <i className={`icon-${name} ${className}`.trimEnd()} style={{ fontSize: 4 * size }} aria-hidden="true" />
  );
};
