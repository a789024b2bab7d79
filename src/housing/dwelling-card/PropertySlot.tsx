/*
 * Fills the property places of a card with the bedrooms and with the icon and title of the
 * allocation category. The two are decided apart, so a card may show both, one or neither.
 */
import { memo } from 'react';
import { useModelCategorie } from '../advert/useModelCategorie';
import { HousingIcon } from '../icons/HousingIcon';
import { DwellingTypeCategorie, type Offer } from '../records/advertentie';
import { BedroomsSlot } from './BedroomsSlot';

/** The bedrooms, and how the dwelling is allocated. */
export const PropertySlot = memo(({ offer }: { offer: Offer }) => {
  const { dwellingType, sleepingRoom } = offer;
  const category = useModelCategorie(offer);
  // Bedrooms are for the category `WONING` only, and only if the offer's `sleepingRoom` has an id.
  const hasBedrooms = dwellingType.categorie === DwellingTypeCategorie.WONING && sleepingRoom?.id;
  return (
    <>
      {hasBedrooms && <BedroomsSlot amount={sleepingRoom.amountOfRooms} />}
      {category && (
        <span slot="property">
          <HousingIcon name={category.icon} className="vox-margin-right-1" />
          {category.title}
        </span>
      )}
    </>
  );
});
