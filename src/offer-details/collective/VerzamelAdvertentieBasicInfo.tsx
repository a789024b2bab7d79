/*
 * Draws the head of a collective advert: tiles for files, location and videos, then title, place,
 * number of dwellings, type, rent and action labels. Data comes in as one advert record and is
 * only formatted here. The component holds no state of its own; two refs from the caller are
 * handed to the tiles, which links these to parts drawn elsewhere on the page.
 */
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { formatEuroRange, useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { DwellingTypeCategorie, type VerzamelAdvertentie } from '@/housing/records/advertentie';
import { AreaRange } from '@/offers/list/AreaRange';
import { AvailableDwellingsBadge } from '@/offers/list/AvailableDwellingsBadge';
import '../offer/offer.css';
import { PriceHeadline } from '../offer/PriceHeadline';
import { getPlaceLine } from '../offer/places';
import { FilesTile, LocationTile, type ModalRef, VideoTile } from '../sections/tiles';

interface VerzamelAdvertentieBasicInfoProps {
  verzamelAdvertentie: VerzamelAdvertentie;
  /**
   * The caller attaches this ref to the modal with the floorplans. With no floorplans there is no
   * such modal, and the files tile then gets a count of 0.
   */
  bestandenModalRef: ModalRef;
  /**
   * Belongs to the accordion with the location, further down the page; here it only goes to the
   * location tile.
   */
  locationRef: RefObject<HTMLVoxAccordionElement | null>;
}

/** The heart of a collective advert, under its photos. */
export const VerzamelAdvertentieBasicInfo = ({
  verzamelAdvertentie: advert,
  bestandenModalRef,
  locationRef,
}: VerzamelAdvertentieBasicInfoProps) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const { videos, dwellingType, sleepingRoom } = advert;
  // An empty result is passed on to the headline as it is, so that the words for the price period
  // never stand there without an amount.
  const rents = formatEuroRange(euro, advert.totaleHuurVan, advert.totaleHuurTot);
  // The video tile needs at least one video. Bedrooms and area are drawn for the category WONING
  // alone; other categories go straight on to their localized name.
  return (
    <div className="offer-head">
      <div className="detail-tiles">
        <FilesTile numberOfFiles={advert.floorplans.length} bestandenModalRef={bestandenModalRef} />
        <LocationTile latitude={advert.latitude} longitude={advert.longitude} locationRef={locationRef} />
        {videos.length > 0 && <VideoTile videos={videos} />}
      </div>
      <div>
        <h2 className="vox-headline-lg vox-margin-0">{advert.titel}</h2>
        <div className="vox-color-grey-600">{getPlaceLine(advert)}</div>
      </div>
      <div>
        <AvailableDwellingsBadge count={advert.woningen.length} />
      </div>
      {dwellingType.categorie === DwellingTypeCategorie.WONING && (
        <div className="offer-labels">
          <span>
            <HousingIcon name="icon_aantal_slaapkamers" size={6} />
            {sleepingRoom?.amountOfRooms}
          </span>
          <AreaRange from={advert.oppervlakteMin} to={advert.oppervlakteMax} iconSize={6} />
        </div>
      )}
      <div className="vox-color-grey-600">{dwellingType.localizedName}</div>
      <PriceHeadline text={rents && `${rents} ${t('offerDetails.prijsPer')}`} />
      <AdvertentieActielabels advertentie={advert} className="offer-head__wide" />
    </div>
  );
};
