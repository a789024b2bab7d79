/*
 * Lays out one offered dwelling from top to bottom: pictures, landlord and reaction status, the
 * question put to the home seeker, the details, and the ways to answer. It keeps no state and
 * sends nothing itself: the answering object comes from the page and is handed on to
 * AanbiedingActies, and a refusal is only reported upwards. The information blocks get the same
 * aanbieding and reactie and may decide on their own to stay empty, as Bezichtiging does without a
 * date.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { AanbiedingActieVereist } from '@/housing/advert/AanbiedingActieVereist';
import { missingPicture } from '@/housing/advert/missingPicture';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { ReactionBottomButtons } from '@/housing/reaction/ReactionBottomButtons';
import { ReactionStatusContainer } from '@/housing/reaction/ReactionStatusContainer';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { WoningKenmerken } from '@/offer-details/offer/WoningKenmerken';
import { AdvertentieCarousel } from '@/offer-details/sections/AdvertentieCarousel';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { useOptionalText } from '@/translations/hasText';
import { LandlordLogo } from '../process/LandlordLogo';
import '../reaction/reactionPage.css';
import { AanbiedingActies, type AnswerProps } from './AanbiedingActies';
import {
  AanbiedingInfo,
  GegevensControle,
  HaastrijInfo,
  HuidigeHuurder,
  IntakeDatum,
} from './AanbiedingInfo';
import './aanbieding.css';
import { Bezichtiging } from './Bezichtiging';

interface AanbiedingOverviewProps extends AnswerProps {
  offer: Offer;
  /**
   * May be missing, as an offer can be answered without its reaction; reactieIsAwaited then takes
   * the place of the status.
   */
  reactie?: Reactie;
  /** Stands where the reaction would be told of, while it is not known. */
  reactieIsAwaited?: ReactNode;
  /**
   * Asks for the refusal, but sends nothing: the page opens the modal in which a reason must be
   * chosen first.
   */
  onWeigerAanbieding: () => void;
}

/** The offer made in full, with the ways to answer it. */
export const AanbiedingOverview = ({
  aanbieding,
  answering,
  offer,
  reactie,
  reactieIsAwaited,
  onWeigerAanbieding,
}: AanbiedingOverviewProps) => {
  const { t } = useTranslation();
  // For the heading, whose key joins type name, status code and dwelling category: type A, status
  // 5 and category B give AreYouInterested-A-5-B. By default a plain t would show that key itself
  // where a combination has no text.
  const optionalText = useOptionalText();
  const { aanwezigheidKanNietMeerDoorgegevenWorden } = useAanbiedingenActies();
  const { type, toewijzing } = aanbieding;
  const { woning, status } = toewijzing;
  // An empty list stays empty here and is swapped below for a single missingPicture, so the
  // carousel gets at least one entry.
  const pictures = woning.afbeeldingen.map(({ locatie, label }) => ({ uri: locatie, label }));
  const about = { aanbieding, reactie };
  return (
    <>
      <AdvertentieCarousel pictures={pictures.length > 0 ? pictures : [missingPicture()]} />
      <div className="reaction-head">
        {t('reactie-item-verhuurder')}:
        <LandlordLogo {...offer.corporation} />
        {reactie ? <ReactionStatusContainer reaction={reactie} /> : reactieIsAwaited}
      </div>
      <VariableHeightDivider dividerHeight={2} />
      <div className="aanbieding-state">
        <div
          className={aanwezigheidKanNietMeerDoorgegevenWorden(aanbieding) ? undefined : 'aanbieding-badge'}
        >
          <AanbiedingActieVereist aanbieding={aanbieding} />
        </div>
        <h2 className="vox-headline-md vox-margin-0">
          {optionalText(`AreYouInterested-${type.naam}-${status.code}-${woning.type.categorie}`)}
        </h2>
        <AanbiedingInfo {...about} />
        <IntakeDatum {...about} />
        <Bezichtiging {...about} />
        <HuidigeHuurder {...about} />
        <GegevensControle {...about} />
        <HaastrijInfo offer={offer} />
        <AanbiedingActies
          aanbieding={aanbieding}
          answering={answering}
          onWeigerAanbieding={onWeigerAanbieding}
        />
      </div>
      <VariableHeightDivider dividerHeight={2} />
      <WoningKenmerken offer={offer} reactie={reactie} aanbieding={aanbieding} />
      <ReactionBottomButtons woningId={woning.id} reactie={reactie} offerId={offer.id} />
    </>
  );
};
