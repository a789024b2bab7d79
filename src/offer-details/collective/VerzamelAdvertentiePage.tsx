import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { DwellingTypeCategorie, type VerzamelAdvertentie } from '@/housing/records/advertentie';
import { AreaRange } from '@/offers/list/AreaRange';
import { AvailableDwellingsBadge } from '@/offers/list/AvailableDwellingsBadge';
import { useVerzamelAdvertentie, useVerzamelAdvertentieOffers } from '@/offers/offerQueries';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { CentredSpinner } from '@/shell/kit/CentredSpinner';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { Paper } from '@/shell/kit/Paper';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { BestandenModal } from '../documents/BestandenModal';
import '../offer/offer.css';
import { ConditionsAccordion } from '../rules/ConditionsAccordion';
import { useRangeTexts } from '../rules/ranges';
import { AdvertentieCarousel } from '../sections/AdvertentieCarousel';
import { AdvertentieLocation } from '../sections/AdvertentieLocation';
import { WebsiteText } from '../sections/DescriptionSection';
import { AdvertentieSpecificServices } from '../sections/Features';
import { FieldSection } from '../sections/FieldSection';
import { FilesTile, LocationTile, type ModalRef, VideoTile } from '../sections/tiles';
import { VerzamelAdvertentieOffers } from './VerzamelAdvertentieOffers';

interface AdvertProps {
  verzamelAdvertentie: VerzamelAdvertentie;
}

interface BasicInfoProps extends AdvertProps {
  bestandenModalRef: ModalRef;
  locationRef: RefObject<HTMLVoxAccordionElement | null>;
}

const VerzamelAdvertentieBasicInfo = ({
  verzamelAdvertentie: advert,
  bestandenModalRef,
  locationRef,
}: BasicInfoProps) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const { city, quarter, videos, dwellingType, sleepingRoom } = advert;
  const place = [city?.name, quarter?.name !== city?.name && quarter?.name].filter(Boolean).join(': ');
  return (
    <div className="offer-head">
      <div className="detail-tiles">
        <FilesTile numberOfFiles={advert.floorplans?.length} bestandenModalRef={bestandenModalRef} />
        <LocationTile latitude={advert.latitude} longitude={advert.longitude} locationRef={locationRef} />
        {!!videos?.length && <VideoTile videos={videos} />}
      </div>
      <div>
        <h2 className="vox-headline-lg vox-margin-0">{advert.titel}</h2>
        <div className="vox-color-grey-600">{place}</div>
      </div>
      <div>
        <AvailableDwellingsBadge count={advert.woningen?.length} />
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
      <div className="vox-headline-lg offer-price">
        {euro(advert.totaleHuurVan)} - {euro(advert.totaleHuurTot, false)} {t('offerDetails.prijsPer')}
      </div>
      <AdvertentieActielabels advertentie={advert} className="offer-head__wide" />
    </div>
  );
};

const About = ({ verzamelAdvertentie: { newlyBuild, dwellingType } }: AdvertProps) => {
  const { t } = useTranslation();
  const isDwelling = dwellingType.categorie === DwellingTypeCategorie.WONING;
  return (
    <FieldSection
      sectionName="about-dwelling"
      title={isDwelling ? 'DwellingDescription' : 'PremisesDescription'}
      fields={[['NewlyBuild', newlyBuild && t('yes')]]}
    />
  );
};

const Spaces = ({ verzamelAdvertentie }: AdvertProps) => {
  const { oppervlakteMin, oppervlakteMax, sleepingRoom } = verzamelAdvertentie;
  return (
    <FieldSection
      sectionName="over-de-ruimte"
      title="LivingSpaces"
      fields={[
        [
          'AreaDwelling',
          !!oppervlakteMin && !!oppervlakteMax && (
            <SquareMetersLabel area={`${oppervlakteMin} - ${oppervlakteMax}`} />
          ),
        ],
        ['SleepingRoom', sleepingRoom?.localizedName],
      ]}
    />
  );
};

const Conditions = ({ verzamelAdvertentie: advert }: AdvertProps) => {
  const texts = useRangeTexts({
    income: { min: advert.inkomenMin, max: advert.inkomenMax },
    age: { min: advert.leeftijdMin, max: advert.leeftijdMax },
    householdSize: { min: advert.huishoudgrootteMin, max: advert.huishoudgrootteMax },
    children: { min: advert.inwonendeKinderenMin, max: advert.inwonendeKinderenMax },
  });
  return <ConditionsAccordion rules={texts.map((text) => ({ text }))} />;
};

const AdvertSections = ({ verzamelAdvertentie }: AdvertProps) => {
  const { t } = useTranslation();
  const documents = useRef<HTMLVoxModalElement>(null);
  const location = useRef<HTMLVoxAccordionElement>(null);
  const { dwellingType, floorplans, specifiekeVoorzieningen } = verzamelAdvertentie;
  const { WONING, VOOR_VOERTUIG } = DwellingTypeCategorie;
  return (
    <>
      <AdvertentieCarousel pictures={verzamelAdvertentie.pictures} addEndpoint />
      <VerzamelAdvertentieBasicInfo
        verzamelAdvertentie={verzamelAdvertentie}
        bestandenModalRef={documents}
        locationRef={location}
      />
      {dwellingType.categorie !== VOOR_VOERTUIG && <About verzamelAdvertentie={verzamelAdvertentie} />}
      {dwellingType.categorie === WONING && <Spaces verzamelAdvertentie={verzamelAdvertentie} />}
      <AdvertentieSpecificServices
        specifiekeVoorzieningen={specifiekeVoorzieningen ?? []}
        dwellingType={dwellingType}
      />
      <WebsiteText html={verzamelAdvertentie.websiteTekst} />
      <AdvertentieLocation ref={location} advertentie={verzamelAdvertentie} />
      <Conditions verzamelAdvertentie={verzamelAdvertentie} />
      {!!floorplans?.length && <BestandenModal ref={documents} bestanden={floorplans} titel={t('Files')} />}
    </>
  );
};

/** One advert for a group of like dwellings, and each of these. */
export const VerzamelAdvertentiePage = ({ id }: { id: number }) => {
  const { currentData: advert, isError, isFetching, refetch } = useVerzamelAdvertentie(id);
  const offers = useVerzamelAdvertentieOffers(id);
  if (isError && !advert) return <ErrorPage />;
  const refresh = () => {
    refetch();
    if (!offers.isUninitialized) offers.refetch();
  };
  return (
    <DefaultPage appbarProps={{ title: advert?.titel, contentLeft: <GoBackButton /> }}>
      {advert ? (
        <Paper>
          <Paper.Section breakout>
            <RefreshContent onRefresh={refresh} marginTop className="collective">
              <AdvertSections verzamelAdvertentie={advert} />
              <VerzamelAdvertentieOffers offers={offers.data.data} />
            </RefreshContent>
          </Paper.Section>
        </Paper>
      ) : (
        isFetching && (
          <Paper>
            <CentredSpinner />
          </Paper>
        )
      )}
    </DefaultPage>
  );
};
