import { HousingIcon } from '../icons/HousingIcon';

/** How many bedrooms there are: "2", or "1, 2, 3" for several dwellings. */
export const BedroomsSlot = ({ amount }: { amount: string | number }) => (
  <span slot="property">
    <HousingIcon name="icon_aantal_slaapkamers" className="vox-margin-right-1" />
    {amount}
  </span>
);
