/*
 * Shows the landlord's logo, with the name in its alternative text, or the name in bold if the
 * logo is null, undefined or empty.
 */
import { getImageSource } from '@/housing/advert/getImageSource';
import './process.css';

interface LandlordLogoProps {
  name?: string | null;
  logo?: string | null;
}

/** A landlord by logo, else by name. */
export const LandlordLogo = ({ name, logo }: LandlordLogoProps) => (
  <div className="landlord-logo">
    {logo ? (
      <img src={getImageSource(logo)} alt={`Logo ${name}`} />
    ) : (
      <strong className="vox-color-primary">{name}</strong>
    )}
  </div>
);
