import { getImageSource } from '@/housing/advert/getImageSource';

interface LandlordLogoProps {
  name?: string | null;
  logo?: string | null;
}

/** A landlord by logo, else by name. */
export const LandlordLogo = ({ name, logo }: LandlordLogoProps) =>
  logo ? (
    <img src={getImageSource(logo)} alt={`Logo ${name}`} style={{ maxHeight: 80 }} />
  ) : (
    <strong className="vox-color-primary">{name}</strong>
  );
