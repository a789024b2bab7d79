/*
 * Shows the page of a collective advert, found by its id. The advert is loaded first; only when it
 * is there does the inner page mount and ask for the dwellings, so the two requests follow each
 * other. The sections about the advert come above the list of dwellings, and one refresh gesture
 * covers both queries. Which sections appear depends on the category of the dwelling type and on
 * whether there are floorplans.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { DwellingTypeCategorie, type VerzamelAdvertentie } from '@/housing/records/advertentie';
import { useVerzamelAdvertentie, useVerzamelAdvertentieOffers } from '@/offers/offerQueries';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { AnswerPage } from '@/shell/pages/AnswerPage';
import { DefaultPage } from '@/shell/pages/DefaultPage';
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

/**
 * Not used for places for a vehicle. The other categories share this section, and only the title
 * tells a dwelling from other premises; the titles and field names are keys for translation.
 */
const About = ({ verzamelAdvertentie: { newlyBuild, dwellingType } }: AdvertProps) => {
  // Only the value is translated here. When newlyBuild is not set, the field gets that falsy value
  // instead of a text.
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

/**
 * The area needs both ends: 50 and 70 give "50 - 70", while with one end missing or 0 the field
 * gets no label, rather than half a range.
 */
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

/**
 * Brings the flat pairs of minimum and maximum of the advert together into one range for each
 * subject, the form the accordion takes. Values go through unchanged, so a missing end stays
 * missing.
 */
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

/**
 * Owns the two refs that connect the tiles in the head with the modal and the accordion lower
 * down. Each ref has to reach both its tile and its target, or the tile has nothing to act on.
 */
const AdvertSections = ({ verzamelAdvertentie }: AdvertProps) => {
  const { t } = useTranslation();
  // Stays null when the advert has no floorplans, because the modal is then not drawn at all.
  const documents = useRef<HTMLVoxModalElement>(null);
  const location = useRef<HTMLVoxAccordionElement>(null);
  const { dwellingType, floorplans, specifiekeVoorzieningen } = verzamelAdvertentie;
  // The vehicle category skips the description section, and only WONING has the section on spaces;
  // premises of another kind thus get the first but not the second.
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
        specifiekeVoorzieningen={specifiekeVoorzieningen}
        dwellingType={dwellingType}
      />
      <WebsiteText html={verzamelAdvertentie.websiteTekst} />
      <AdvertentieLocation ref={location} advertentie={verzamelAdvertentie} />
      <Conditions verzamelAdvertentie={verzamelAdvertentie} />
      {floorplans.length > 0 && <BestandenModal ref={documents} bestanden={floorplans} titel={t('Files')} />}
    </>
  );
};

/**
 * Mounted only with a loaded advert, so the id for the second query and the title for the bar are
 * certain. The refetch of the advert comes from the outer page, which owns that query.
 */
const LoadedPage = ({ verzamelAdvertentie, refetch }: AdvertProps & { refetch: () => unknown }) => {
  const { id, titel } = verzamelAdvertentie;
  const offers = useVerzamelAdvertentieOffers(id);
  // Renews the advert as well as its dwellings, for the user sees them as one page. A query that
  // has not started has nothing to fetch again, hence the check.
  const refresh = () => {
    refetch();
    if (!offers.isUninitialized) offers.refetch();
  };
  // The response wraps the list in a data field of its own. The spread keeps the state of the
  // query, such as loading or failure, and replaces only data by the bare list, which is undefined
  // until the response is there.
  return (
    <DefaultPage appbarProps={{ title: titel, contentLeft: <GoBackButton /> }}>
      <Paper>
        <Paper.Section breakout>
          <RefreshContent onRefresh={refresh} marginTop className="collective">
            <AdvertSections verzamelAdvertentie={verzamelAdvertentie} />
            <VerzamelAdvertentieOffers offers={{ ...offers, data: offers.data?.data }} />
          </RefreshContent>
        </Paper.Section>
      </Paper>
    </DefaultPage>
  );
};

/** One advert for a group of like dwellings, and each of these. */
export const VerzamelAdvertentiePage = ({ id }: { id: number }) => {
  // Used twice: AnswerPage handles its state, and its refetch goes down to the refresh of the
  // loaded page.
  const query = useVerzamelAdvertentie(id);
  return (
    <AnswerPage query={query}>
      {(advert) => <LoadedPage verzamelAdvertentie={advert} refetch={query.refetch} />}
    </AnswerPage>
  );
};
