/*
 * Draws the contact tab: an optional introduction, the landlord with its contact channels, and
 * links to the advert and to the removal of the reaction. ContactTabContent keeps what concerns
 * the dwelling and the reaction for itself and hands the remaining props on to Contactgegevens.
 * Because it is wrapped in memo, it renders again on new props only if one of them differs by
 * reference, so changing a passed object in place won't show.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { AdvertentieBekijkenListItem } from '@/housing/advert/AdvertentieBekijkenListItem';
import { getImageSource } from '@/housing/advert/getImageSource';
import type { GoBackAfterDeletion } from '@/housing/reaction/goBackAfterDeletion';
import { RemoveReactionButton } from '@/housing/reaction/RemoveReactionButton';
import type { DwellingTypeCategorie, Offer } from '@/housing/records/advertentie';
import type { Reactie, ToewijzingContact } from '@/housing/records/reactie';
import { ListButton } from '@/shell/content/menus/ListButton';
import { List } from '@/shell/ui/List';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { useOptionalText } from '@/translations/hasText';
import './process.css';

interface ContactgegevensProps {
  verhuurder?: string;
  contactgegevens: ToewijzingContact;
  logo?: string | null;
}

const Contactgegevens = ({
  verhuurder,
  contactgegevens: { naam, email, telefoonnummer },
  logo,
}: ContactgegevensProps) => {
  // A missing or empty email or phone number yields a falsy entry, which the filter drops. What
  // remains has an address that serves both as the link to open and as the React key. With neither
  // channel, the whole list is left out.
  const channels = [
    email && { text: email, icon: 'envelope', address: `mailto:${email}` },
    telefoonnummer && { text: telefoonnummer, icon: 'phone', address: `tel:${telefoonnummer}` },
  ].filter((channel) => !!channel);
  // The contact's own name is printed only if it differs from the landlord's, so that an
  // organisation listed as its own contact isn't named twice.
  return (
    <>
      <div className="contact-logo">
        {logo && <img src={getImageSource(logo)} alt={`Logo ${verhuurder}`} />}
        {verhuurder && <strong>{verhuurder}</strong>}
        {naam !== verhuurder && naam}
      </div>
      {channels.length > 0 && (
        <List>
          {channels.map(({ text, icon, address }) => (
            <ListButton
              key={address}
              title={text}
              leftIcon={{ type: 'vox', name: icon, library: 'fa-light' }}
              rightIconName="externalLink"
              onClick={() => window.location.assign(address)}
            />
          ))}
        </List>
      )}
    </>
  );
};

interface ContactTabContentProps extends ContactgegevensProps {
  categorie: DwellingTypeCategorie;
  reactie?: Reactie;
  /**
   * Without an offer the tab ends after the contact details: the link to the advert and the
   * removal button both need its id.
   */
  offer?: Offer;
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const oneBack: GoBackAfterDeletion = { action: 'goBack' };

/** Who lets the dwelling, and how to reach them. */
export const ContactTabContent = memo(({ categorie, reactie, offer, ...contact }: ContactTabContentProps) => {
  const { t } = useTranslation();
  const optionalText = useOptionalText();
  return (
    <div className="process-tab">
      <h2 className="vox-headline-sm">{t('procesTab.contact.titel')}</h2>
      {optionalText(`reactie-tab-contact-tekst-${categorie}`)}
      <Contactgegevens {...contact} />
      {offer && (
        <>
          <VariableHeightDivider dividerHeight={2} />
          <List>
            <AdvertentieBekijkenListItem woningId={offer.id} reactieId={reactie?.id} />
            {reactie?.kanVerwijderdWorden && (
              <RemoveReactionButton
                variant="list"
                reactie={reactie}
                offerId={offer.id}
                goBackAfterDeletion={oneBack}
              />
            )}
          </List>
        </>
      )}
    </div>
  );
});
