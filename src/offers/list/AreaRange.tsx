import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { HousingIcon } from '@/housing/icons/HousingIcon';

interface AreaRangeProps {
  from?: number | null;
  to?: number | null;
  slot?: string;
}

/** The smallest and the largest area, or the one that is known. */
export const AreaRange = ({ from, to, slot }: AreaRangeProps) => {
  const area = [from, to].filter(Boolean).join('-');
  if (!area) return null;
  return (
    <span slot={slot}>
      <HousingIcon name="icon_woonoppervlakte" className="vox-margin-right-1" />
      <SquareMetersLabel area={area} />
    </span>
  );
};
