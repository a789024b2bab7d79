/*
 * Sums up a dwelling: its type and floor, place, rooms, date of availability and costs. The offer
 * supplies most of it, but rents found on the dwelling inside the reaction go before those of the
 * offer. An aanbieding adds a button that opens a route to the coordinates.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxDivider, VoxIcon } from 'vox-design-system/react';
import { useFormatDate } from '@/app/text/useFormatDate';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { useCostsTranslation } from '@/housing/dwelling-card/useCostsTranslation';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import './offer.css';
import { PriceHeadline } from './PriceHeadline';
import { getPlaceNames } from './places';

/**
 * For other categories this yields false, which React renders as nothing. The double negation on
 * areaDwelling matters because a bare 0 before && would be printed as text.
 */
const Rooms = ({ offer: { dwellingType, sleepingRoom, areaDwelling } }: { offer: Offer }) =>
  dwellingType.categorie === DwellingTypeCategorie.WONING && (
    <div>
      <HousingIcon name="icon_aantal_slaapkamers" /> {sleepingRoom?.amountOfRooms}
      {!!areaDwelling && areaDwelling > 0 && (
        <>
          {' • '}
          <HousingIcon name="icon_woonoppervlakte" /> <SquareMetersLabel area={areaDwelling} />
        </>
      )}
    </div>
  );

interface WoningKenmerkenProps {
  offer: Offer;
  /**
   * Its dwelling can replace the rents of the offer, and it is passed on to the action labels.
   */
  reactie?: Reactie;
  /**
   * Just its presence counts here: without one there is no route button.
   */
  aanbieding?: Aanbieding;
}

/** What a dwelling is, in short. */
export const WoningKenmerken = ({ offer, reactie, aanbieding }: WoningKenmerkenProps) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  // Without a reactie the whole chain gives undefined. A reactie that is present has to have a
  // toewijzing, while the woning in it may be missing.
  const woning = reactie?.toewijzing.woning;
  const { dwellingType, floor, reactionData, latitude, longitude } = offer;
  // Because of ||, a rent of 0 counts as absent: a flexibeleNettoHuur of 0 beside an
  // aangepasteNettoHuurprijs of 650 gives 650. The net and the total rent are chosen separately,
  // so one can come from the reaction and the other from the offer.
  const { primaryText, secondaryText } = useCostsTranslation({
    nettoHuur: woning?.flexibeleNettoHuur || reactionData.aangepasteNettoHuurprijs,
    totaleHuur: woning?.flexibeleTotaleHuur || reactionData.aangepasteTotaleHuurprijs,
    sellingPrice: offer.sellingPrice,
    koopvoorwaarden: offer.koopvoorwaarden,
    variant: 'detail',
  });
  // The formatted date goes first; if that is empty, availableFrom is shown as it stands. With
  // neither, the row is left out.
  const availableFrom = formatDate(offer.availableFromDate) || offer.availableFrom;
  // TypeScript carries the check on floor through this constant, which is why floor.localizedName
  // needs no check of its own below.
  const hasFloor = floor && dwellingType.categorie !== DwellingTypeCategorie.VOOR_VOERTUIG;
  return (
    <div>
      <div className="features-header">
        <h2 className="vox-headline-sm vox-margin-0">{t('reactionPage.features')}</h2>
        {aanbieding && latitude && longitude && (
          <VoxButton
            size="sm"
            variant="outlined"
            link={`https://maps.google.com/maps?daddr=${latitude}+${longitude}`}
            linkTarget="_blank"
          >
            <VoxIcon name="directions" size={4} /> {t('reactionPage.route')}
          </VoxButton>
        )}
      </div>
      <VoxDivider className="vox-margin-0" />
      <div className="features">
        <div>
          <strong>{dwellingType.localizedName}</strong>
          {hasFloor && ` • ${floor.localizedName}`}
        </div>
        <div>{getPlaceNames(offer)}</div>
        <Rooms offer={offer} />
        {availableFrom && (
          <div>
            {t('BeschikbaarVanafKort')} {availableFrom}
          </div>
        )}
        <div>
          <PriceHeadline text={primaryText} />
          <div className="vox-caption">
            <span dir="ltr">{secondaryText}</span>
          </div>
        </div>
      </div>
      <AdvertentieActielabels advertentie={offer} reactie={reactie} />
    </div>
  );
};
