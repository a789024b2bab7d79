/**
 * Shows `city: district`, or the city alone; without a city, the district is left out too.
 */
interface CitySlotProps {
  city?: string | null;
  district?: string | null;
}

export const CitySlot = ({ city, district }: CitySlotProps) =>
  city ? (
    <span slot="city" className="vox-body-sm">
      {district ? `${city}: ${district}` : city}
    </span>
  ) : null;
