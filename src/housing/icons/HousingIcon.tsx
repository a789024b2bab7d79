import { VoxIcon } from 'vox-design-system/react';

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

interface HousingIconProps {
  name: string;
  /** In steps of 4 px. */
  size?: number;
  className?: string;
}

/** A picture for a feature of a dwelling. The services name more of them than there are pictures. */
export const HousingIcon = ({ name, size = 4, className }: HousingIconProps) => {
  const glyph = glyphs[name.toLowerCase()];
  return glyph ? <VoxIcon name={glyph} size={size} className={className} /> : null;
};
