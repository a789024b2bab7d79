import type { EnergyLabel } from '../records/advertentie';
import './EnergyLabelIcon.css';

/** In the colours of the official labels. */
const colours: Record<string, string> = {
  A: '#00863d',
  B: '#4c9a2a',
  C: '#a3b617',
  D: '#ffd400',
  E: '#f7a600',
  F: '#e8650d',
  G: '#d8171c',
};

const dark = ['A', 'B', 'G'];

/** An energy label as it stands on the building's certificate; without a picture its name. */
export const EnergyLabelIcon = ({ label: { icon, localizedNaam } }: { label: EnergyLabel }) => {
  // "_App" and "_aplus" are labels, "_gas" is none.
  const letter = icon?.match(/_([a-g])(?:p|plus)*(?![a-z])/i)?.[1]?.toUpperCase();
  if (!letter) return localizedNaam;
  return (
    <span
      className="energy-label"
      translate="no"
      style={{ background: colours[letter], color: dark.includes(letter) ? '#fff' : '#000' }}
    >
      {localizedNaam}
    </span>
  );
};
