/*
 * Puts the sections of one offer on the page in a fixed order. It creates three refs and hands
 * each to OfferBasicInfo as well as to the section it belongs to, so that the head of the page can
 * reach elements that are rendered further down.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { OfferAffordability } from '../affordability/OfferAffordability';
import { OfferCandidates } from '../candidates/OfferCandidates';
import { BestandenModal } from '../documents/BestandenModal';
import { AdvertentieCarousel } from '../sections/AdvertentieCarousel';
import { AdvertentieLocation } from '../sections/AdvertentieLocation';
import { AdvertentieAccessibility, AdvertentieSpecificServices } from '../sections/Features';
import { OfferAbout, OfferDescription, OfferSpaces } from './OfferAbout';
import { OfferBasicInfo } from './OfferBasicInfo';
import { OfferPrice } from './OfferPrice';
import { OfferSaleData } from './OfferSaleData';

interface OfferSectionsProps {
  offer: Offer;
  /**
   * Missing while it loads and also when there is none; isLoadingReactie tells these two apart.
   */
  reactie?: Reactie;
  isLoadingReactie: boolean;
}

/** All about an offer, from its photos to who reacted. */
export const OfferSections = ({ offer, reactie, isLoadingReactie }: OfferSectionsProps) => {
  const { t } = useTranslation();
  // Stays null for an offer without floorplans, as the modal is not rendered then. Code that uses
  // this ref has to allow for that.
  const documents = useRef<HTMLVoxModalElement>(null);
  const location = useRef<HTMLVoxAccordionElement>(null);
  const affordability = useRef<HTMLVoxAccordionElement>(null);
  // Its length is read without a check, so floorplans has to be a list, if only an empty one.
  const { dwellingType, floorplans } = offer;
  // OfferCandidates waits until loading has ended, so that it does not take a reaction still on
  // its way for no reaction. Sections without a condition here can still decide for themselves to
  // show nothing, as OfferSaleData does.
  return (
    <>
      <AdvertentieCarousel pictures={offer.pictures} addEndpoint />
      <OfferBasicInfo
        offer={offer}
        bestandenModalRef={documents}
        locationRef={location}
        affordabilityRef={affordability}
      />
      {dwellingType.categorie !== DwellingTypeCategorie.VOOR_VOERTUIG && <OfferAbout offer={offer} />}
      <OfferSpaces offer={offer} />
      <AdvertentieAccessibility toegankelijkheid={offer.toegankelijkheid} dwellingType={dwellingType} />
      <AdvertentieSpecificServices
        specifiekeVoorzieningen={offer.specifiekeVoorzieningen}
        dwellingType={dwellingType}
      />
      <OfferDescription offer={offer} />
      <AdvertentieLocation ref={location} advertentie={offer} />
      <OfferPrice offer={offer} />
      <OfferSaleData offer={offer} />
      <OfferAffordability ref={affordability} offer={offer} />
      {!isLoadingReactie && <OfferCandidates offer={offer} reactie={reactie} />}
      {floorplans.length > 0 && <BestandenModal ref={documents} bestanden={floorplans} titel={t('Files')} />}
    </>
  );
};
