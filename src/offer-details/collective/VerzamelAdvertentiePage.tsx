import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { DwellingTypeCategorie, type VerzamelAdvertentie } from '@/housing/records/advertentie';
import { useVerzamelAdvertentie, useVerzamelAdvertentieOffers } from '@/offers/offerQueries';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { LoadingErrorPage } from '@/shell/pages/LoadingErrorPage';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { Paper } from '@/shell/ui/Paper';
import { BestandenModal } from '../documents/BestandenModal';
import { ConditionsAccordion } from '../rules/ConditionsAccordion';
import { AdvertentieCarousel } from '../sections/AdvertentieCarousel';
import { AdvertentieLocation } from '../sections/AdvertentieLocation';
import { WebsiteText } from '../sections/DescriptionSection';
import { AdvertentieSpecificServices } from '../sections/Features';
import { FieldSection } from '../sections/FieldSection';
import { VerzamelAdvertentieBasicInfo } from './VerzamelAdvertentieBasicInfo';
import { VerzamelAdvertentieOffers } from './VerzamelAdvertentieOffers';

interface AdvertProps {
  verzamelAdvertentie: VerzamelAdvertentie;
}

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

const Conditions = ({ verzamelAdvertentie: advert }: AdvertProps) => (
  <ConditionsAccordion
    ranges={{
      income: { min: advert.inkomenMin, max: advert.inkomenMax },
      age: { min: advert.leeftijdMin, max: advert.leeftijdMax },
      householdSize: { min: advert.huishoudgrootteMin, max: advert.huishoudgrootteMax },
      children: { min: advert.inwonendeKinderenMin, max: advert.inwonendeKinderenMax },
    }}
  />
);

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
  const { currentData: advert, isError, error, isFetching, refetch } = useVerzamelAdvertentie(id);
  const offers = useVerzamelAdvertentieOffers(id);
  if (isError && !advert) return <LoadingErrorPage error={error} onRetry={refetch} />;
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
              <VerzamelAdvertentieOffers offers={offers.data?.data ?? null} />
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
