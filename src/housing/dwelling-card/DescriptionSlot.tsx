/*
 * Writes the name of the dwelling type and that of the floor as separate descriptions, skipping
 * what is absent.
 */
import { memo } from 'react';
import { DwellingTypeCategorie, type Offer } from '../records/advertentie';

const withFloor = [DwellingTypeCategorie.WONING, DwellingTypeCategorie.BEDRIJFSRUIMTE];

/** What kind of dwelling it is, and on which floor. */
export const DescriptionSlot = memo(({ offer: { dwellingType, floor } }: { offer: Offer }) => {
  const hasFloor = withFloor.includes(dwellingType.categorie);
  // Holds the id itself when there is one; a parking place without an id gets no description.
  const isParking = dwellingType.categorie === DwellingTypeCategorie.VOOR_VOERTUIG && dwellingType.id;
  const texts = [
    (hasFloor || isParking) && dwellingType.localizedName,
    hasFloor && floor?.localizedName,
  ].filter(Boolean);
  return texts.map((text) => (
    <span key={text || ''} slot="description">
      {text}
    </span>
  ));
});
