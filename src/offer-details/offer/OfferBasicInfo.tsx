/*
 * Lays out the summary of an offer: tiles, address, labels, badges, price, affordability link and
 * availability. OfferBasicInfo gets refs to a modal and two accordions that are rendered outside
 * it, and hands them to the tiles and the link, so that a press here can act on another part of
 * the page. The reaction is read once and shared by the badges and the action labels. Parts
 * without data, such as the videos or the place line, are left out.
 */
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxIcon, VoxLink } from 'vox-design-system/react';
import { useFormatDate } from '@/app/text/useFormatDate';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { OfferAddress } from '@/housing/advert/OfferAddress';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { useModelCategorie } from '@/housing/advert/useModelCategorie';
import { OfferBadges } from '@/housing/dwelling-card/OfferBadges';
import { useCostsTranslation } from '@/housing/dwelling-card/useCostsTranslation';
import { useReactieForOffer } from '@/housing/hooks/useReacties';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import { useShowOfferAffordability } from '../affordability/useAffordability';
import { reopenSection } from '../sections/Section';
import { FilesTile, LocationTile, type ModalRef, VideoTile } from '../sections/tiles';
import '../sections/sections.css';
import { ConcernsField } from './ConcernsField';
import './offer.css';
import { PriceHeadline } from './PriceHeadline';
import { getPlaceLine } from './places';

/**
 * Points at an accordion element. Like any ref to an element, it holds null while that element
 * isn't mounted.
 */
type AccordionRef = RefObject<HTMLVoxAccordionElement | null>;

/**
 * Bedrooms and area are for a WONING alone, and an area of 0 or none is left out. The category is
 * shown for each type of dwelling for which the hook gives one.
 */
const OfferLabels = ({ offer }: { offer: Offer }) => {
  const { dwellingType, sleepingRoom, areaDwelling } = offer;
  const category = useModelCategorie(offer);
  return (
    <div className="offer-labels">
      {dwellingType.categorie === DwellingTypeCategorie.WONING && (
        <>
          <span>
            <HousingIcon name="icon_aantal_slaapkamers" size={6} />
            {sleepingRoom?.amountOfRooms}
          </span>
          {!!areaDwelling && (
            <span>
              <HousingIcon name="icon_woonoppervlakte" size={6} />
              <SquareMetersLabel area={areaDwelling} />
            </span>
          )}
        </>
      )}
      {category && (
        <span>
          <HousingIcon name={category.icon} size={6} />
          {category.title}
        </span>
      )}
    </div>
  );
};

/**
 * The rents come from reactionData, so the adjusted amounts are used and not the totalRent and
 * netRent of the offer itself. The selling price goes along in the same call, which leaves the
 * choice of texts to the hook.
 */
const Price = ({ offer }: { offer: Offer }) => {
  const { primaryText, secondaryText } = useCostsTranslation({
    totaleHuur: offer.reactionData.aangepasteTotaleHuurprijs,
    nettoHuur: offer.reactionData.aangepasteNettoHuurprijs,
    sellingPrice: offer.sellingPrice,
    koopvoorwaarden: offer.koopvoorwaarden,
    variant: 'detail',
  });
  // The second line is fixed to left to right, so that its amounts aren't reordered in a language
  // that is written the other way.
  return (
    <div>
      <PriceHeadline text={primaryText} />
      <div className="vox-caption vox-color-grey-600">
        <span dir="ltr">{secondaryText}</span>
      </div>
    </div>
  );
};

const AffordabilityLink = ({ offer, affordabilityRef }: { offer: Offer; affordabilityRef: AccordionRef }) => {
  const { t } = useTranslation();
  const { showWoonlasten, showOnlyHuurtoeslag, isAwaited } = useShowOfferAffordability(offer);
  // Leaves the link out only when there is nothing to show and nothing to wait for.
  if (!showWoonlasten && !showOnlyHuurtoeslag && !isAwaited) return null;
  // While the answer is awaited the link is hidden but keeps its room, so what stands below
  // doesn't jump once it appears. When both flags are set, showWoonlasten decides the text; the
  // other text also fills the room during the wait.
  return (
    <VoxLink
      iconPosition="end"
      style={{ visibility: isAwaited ? 'hidden' : undefined }}
      onVoxClick={() => reopenSection(affordabilityRef)}
    >
      {t(showWoonlasten ? 'BekijkWoonlasten' : 'ToonHuurtoeslag')}
      <VoxIcon slot="icon" name="arrow-right" library="fa-regular" size={4} />
    </VoxLink>
  );
};

const Availability = ({ offer }: { offer: Offer }) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  // A date that can be formatted goes before the text in availableFrom. If neither is there, the
  // filter drops the first part, so no loose bullet precedes the corporation.
  return (
    <ConcernsField offer={offer}>
      {[
        formatDate(offer.availableFromDate) || offer.availableFrom,
        t('offerPage.offerVia', { naam: offer.corporation.name }),
      ]
        .filter(Boolean)
        .join(' • ')}
    </ConcernsField>
  );
};

interface OfferBasicInfoProps {
  offer: Offer;
  bestandenModalRef: ModalRef;
  locationRef: AccordionRef;
  affordabilityRef: AccordionRef;
}

/** The heart of an offer, under its photos. */
export const OfferBasicInfo = ({
  offer,
  bestandenModalRef,
  locationRef,
  affordabilityRef,
}: OfferBasicInfoProps) => {
  // The reaction may still be undefined here; the summary doesn't wait for it and passes on what
  // is known.
  const { data: reactie } = useReactieForOffer(offer.id);
  const { dwellingType, floor, videos } = offer;
  const place = getPlaceLine(offer);
  // A floor is ignored for VOOR_VOERTUIG, even when it is filled in. The condition ends in floor
  // itself, which lets TypeScript narrow floor where hasFloor is tested.
  const hasFloor = dwellingType.categorie !== DwellingTypeCategorie.VOOR_VOERTUIG && floor;
  return (
    <div className="offer-head">
      <div className="detail-tiles">
        <FilesTile numberOfFiles={offer.floorplans.length} bestandenModalRef={bestandenModalRef} />
        <LocationTile latitude={offer.latitude} longitude={offer.longitude} locationRef={locationRef} />
        {videos.length > 0 && <VideoTile videos={videos} />}
      </div>
      <div>
        <h2 className="vox-headline-lg vox-margin-0">
          <OfferAddress offer={offer} />
        </h2>
        {place && <div className="vox-color-grey-600">{place}</div>}
      </div>
      <OfferLabels offer={offer} />
      <OfferBadges offer={offer} reactie={reactie} />
      <div className="vox-color-grey-600">
        {dwellingType.localizedName}
        {hasFloor && ` • ${floor.localizedName}`}
      </div>
      <Price offer={offer} />
      <AdvertentieActielabels advertentie={offer} reactie={reactie} className="offer-head__wide" />
      <AffordabilityLink offer={offer} affordabilityRef={affordabilityRef} />
      <VoxDivider className="vox-margin-0" />
      <Availability offer={offer} />
    </div>
  );
};
