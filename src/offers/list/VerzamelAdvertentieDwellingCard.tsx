/*
 * Draws the card of one advert that covers several dwellings, with rent and area as ranges and a
 * badge for the number of dwellings. It fills the same design system card as a building project
 * does, and its values come straight from the advert without a further query.
 */
import { memo } from 'react';
import { VoxBadgeGroup, VoxDwellingCard } from 'vox-design-system/react';
import { ActionLabelSlot } from '@/housing/dwelling-card/ActionLabelSlot';
import type { AdvertCardProps } from '@/housing/dwelling-card/advertCard';
import { BedroomsSlot } from '@/housing/dwelling-card/BedroomsSlot';
import { CitySlot } from '@/housing/dwelling-card/CitySlot';
import { listedCardStyle } from '@/housing/dwelling-card/DwellingCard';
import { formatEuroRange, useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import { MediaSlot } from '@/housing/dwelling-card/MediaSlot';
import type { VerzamelAdvertentie } from '@/housing/records/advertentie';
import { AreaRange } from './AreaRange';
import { AvailableDwellingsBadge } from './AvailableDwellingsBadge';

interface VerzamelAdvertentieDwellingCardProps extends AdvertCardProps {
  /**
   * The whole record is passed as one prop. As memo compares props by reference, the card is
   * skipped only while the caller hands over the same object.
   */
  verzamelAdvertentie: VerzamelAdvertentie;
}

/** One advert for a group of dwellings in a list. */
export const VerzamelAdvertentieDwellingCard = memo(
  ({ verzamelAdvertentie, disabled, horizontal, link, className }: VerzamelAdvertentieDwellingCardProps) => {
    const euro = useFormatEuro();
    // City, quarter and sleepingRoom may be missing and are read with care below; dwellingType and
    // woningen have to be there. A quarter with the same name as its city is dropped, so Delft in
    // Delft is shown once. Bedrooms appear only if sleepingRoom has an id.
    const { city, quarter, sleepingRoom, dwellingType, woningen } = verzamelAdvertentie;
    const { totaleHuurVan, totaleHuurTot, oppervlakteMin, oppervlakteMax } = verzamelAdvertentie;
    return (
      <VoxDwellingCard
        street={verzamelAdvertentie.titel}
        price={formatEuroRange(euro, totaleHuurVan, totaleHuurTot)}
        horizontal={horizontal}
        disabled={disabled}
        link={link}
        className={className}
        allowWrapping
        style={listedCardStyle}
      >
        <CitySlot city={city?.name} district={quarter?.name === city?.name ? undefined : quarter?.name} />
        <MediaSlot pictures={verzamelAdvertentie.pictures} horizontal={horizontal} />
        <ActionLabelSlot date={verzamelAdvertentie.publicationDate} />
        {dwellingType.localizedName && <span slot="description">{dwellingType.localizedName}</span>}
        {!!sleepingRoom?.id && <BedroomsSlot amount={sleepingRoom.amountOfRooms} />}
        <AreaRange slot="property" from={oppervlakteMin} to={oppervlakteMax} />
        <VoxBadgeGroup slot="footer">
          <AvailableDwellingsBadge count={woningen.length} />
        </VoxBadgeGroup>
      </VoxDwellingCard>
    );
  },
);
