/*
 * Shows the head of a project page: tiles for files and videos, the name with postcodes and
 * places, the expected completion date, the dwelling types and one price line. That line holds
 * either the selling price or the range of total rents, and the selling price goes first.
 */
import { useTranslation } from 'react-i18next';
import { VoxBadge, VoxBadgeGroup } from 'vox-design-system/react';
import { useFormatDate } from '@/app/text/useFormatDate';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { formatEuroRange, useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import type { ProjectOffer } from '@/housing/records/advertentie';
import { getProjectPlaces } from '@/offers/list/ProjectOfferDwellingCard';
import '../offer/offer.css';
import { PriceHeadline } from '../offer/PriceHeadline';
import { FilesTile, type ModalRef, VideoTile } from '../sections/tiles';

interface ProjectOfferBasicInfoProps {
  projectOffer: ProjectOffer;
  /**
   * Belongs to a modal that the parent renders; here it is merely handed on to the FilesTile.
   */
  bestandenModalRef: ModalRef;
}

/** The heart of a project, under its photos. */
export const ProjectOfferBasicInfo = ({ projectOffer, bestandenModalRef }: ProjectOfferBasicInfoProps) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const formatDate = useFormatDate();
  // The lists among these are read without a check, so they may be empty but not missing. The
  // sellingPrice is text and has to be parsed before it can be formatted.
  const { floorplans, videos, postcodes, opleverdatum, dwellingTypes, sellingPrice } = projectOffer;
  const places = getProjectPlaces(projectOffer);
  // Worked out for projects with a selling price too, though the headline then ignores it. An
  // empty result reaches the headline without the translated suffix, so no suffix stands there
  // without an amount.
  const rents = formatEuroRange(euro, projectOffer.minimumTotalRent, projectOffer.maximumTotalRent);
  // A sellingPrice of "250000" is parsed to the number 250000, formatted as euros and followed by
  // the Koopvoorwaarde text. Empty text counts as no selling price and leads to the rents.
  return (
    <div className="offer-head">
      <div className="detail-tiles">
        <FilesTile numberOfFiles={floorplans.length} bestandenModalRef={bestandenModalRef} />
        {videos.length > 0 && <VideoTile videos={videos} />}
      </div>
      <div>
        <h2 className="vox-headline-lg vox-margin-0">{projectOffer.naam}</h2>
        <div>{postcodes.map(({ postcode }) => postcode).join(', ')}</div>
        {places && <div className="vox-color-grey-600">{places}</div>}
      </div>
      {opleverdatum && (
        <VoxBadgeGroup>
          <VoxBadge color="highlight">
            {t('VerwachteOpleverdatum')}: {formatDate(opleverdatum)}
          </VoxBadge>
        </VoxBadgeGroup>
      )}
      <div className="vox-color-grey-600">
        {dwellingTypes.map(({ localizedName }) => localizedName).join(', ')}
      </div>
      <PriceHeadline
        text={
          sellingPrice
            ? `${euro(Number.parseFloat(sellingPrice))} ${t('Koopvoorwaarde')}`
            : rents && `${rents} ${t('offerDetails.prijsPer')}`
        }
      />
      <AdvertentieActielabels advertentie={projectOffer} className="offer-head__wide" />
    </div>
  );
};
