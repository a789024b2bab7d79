/*
 * Draws one dwelling of a collective advert as a horizontal card that links to the page of its own
 * offer. A hook turns the offer into the basic props of the card, and the children fill its named
 * slots with pictures, publication date, description, properties and footer. The optional reaction
 * marks the card and goes on to the footer. What is shown depends on the category of the dwelling:
 * a vehicle place has a shorter description, and bedrooms belong to WONING only.
 */
import { useTranslation } from 'react-i18next';
import { VoxDwellingCard } from 'vox-design-system/react';
import { lowerCase } from '@/app/text/lowerCase';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { ActionLabelSlot } from '@/housing/dwelling-card/ActionLabelSlot';
import { BedroomsSlot } from '@/housing/dwelling-card/BedroomsSlot';
import { listedCardStyle } from '@/housing/dwelling-card/DwellingCard';
import { FooterSlot } from '@/housing/dwelling-card/FooterSlot';
import { MediaSlot } from '@/housing/dwelling-card/MediaSlot';
import { useDwellingCardProps } from '@/housing/dwelling-card/useDwellingCardProps';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';

const Description = ({ offer: { dwellingType, floor, balcony, balconySite } }: { offer: Offer }) => {
  const { t } = useTranslation();
  // For a place for a vehicle the name of the type is the whole description; floor and balcony are
  // skipped.
  if (dwellingType.categorie === DwellingTypeCategorie.VOOR_VOERTUIG) {
    return <span slot="description">{dwellingType.localizedName}</span>;
  }
  // With a balcony and the site "zuid", the line ends in the word for yes, a comma and the site.
  // Without a site the filter drops the empty part, so no loose comma remains; without a balcony
  // the site is not used.
  const site = balconySite && lowerCase(balconySite.localizedNaam);
  return (
    <>
      {floor?.localizedName && <span slot="description">{floor.localizedName}</span>}
      <span slot="description">
        {t('Balcony')}: {balcony ? [t('yes'), site].filter(Boolean).join(', ') : t('no')}
      </span>
    </>
  );
};

interface VerzamelAdvertentieOfferDwellingCardProps {
  offer: Offer;
  reactie?: Reactie;
}

/** A dwelling of a collective advert, whose place the advert has told already. */
export const VerzamelAdvertentieOfferDwellingCard = ({
  offer,
  reactie,
}: VerzamelAdvertentieOfferDwellingCardProps) => {
  const card = useDwellingCardProps({ offer, horizontal: true, link: `/offers/${offer.id}` });
  const { dwellingType, sleepingRoom, areaDwelling } = offer;
  // This also narrows the type: the card reads amountOfRooms without a further check, because a
  // missing sleepingRoom makes the condition fail.
  const hasBedrooms = dwellingType.categorie === DwellingTypeCategorie.WONING && sleepingRoom?.id;
  return (
    <VoxDwellingCard {...card} hasReaction={!!reactie} style={listedCardStyle}>
      <MediaSlot pictures={offer.pictures} horizontal />
      <ActionLabelSlot date={offer.publicationDate} />
      <Description offer={offer} />
      {hasBedrooms && <BedroomsSlot amount={sleepingRoom.amountOfRooms} />}
      {!!areaDwelling && areaDwelling > 0 && (
        <span slot="property">
          <HousingIcon name="icon_woonoppervlakte" className="vox-margin-right-1" />
          <SquareMetersLabel area={areaDwelling} />
        </span>
      )}
      <FooterSlot offer={offer} reactie={reactie} />
    </VoxDwellingCard>
  );
};
