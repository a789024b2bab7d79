import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { HousingIcon } from '@/housing/icons/HousingIcon';

interface AreaRangeProps {
  from?: number | null;
  to?: number | null;
  slot?: string;
  /** In steps of 4 px. */
  iconSize?: number;
}

/** The smallest and the largest area, or the one that is known. */
export const AreaRange = ({ from, to, slot, iconSize }: AreaRangeProps) => {
  const area = [from, to].filter(Boolean).join('-');
  if (!area) return null;
  return (
    <span slot={slot}>
      <HousingIcon name="icon_woonoppervlakte" size={iconSize} className="vox-margin-right-1" />
      <span>
        <SquareMetersLabel area={area} />
      </span>
    </span>
  );
};
