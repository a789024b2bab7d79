import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxBadge, VoxBadgeGroup } from 'vox-design-system/react';
import { useFormatDate } from '@/app/text/useFormatDate';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { SquareMetersLabel } from '@/housing/advert/SquareMetersLabel';
import { useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import { EnergyLabelIcon } from '@/housing/icons/EnergyLabelIcon';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import { DwellingTypeCategorie, type ProjectOffer, type Woningsoort } from '@/housing/records/advertentie';
import { getProjectPlaces } from '@/offers/list/ProjectOfferDwellingCard';
import { useProjectOfferRegistration } from '@/offers/offerQueries';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { CentredSpinner } from '@/shell/kit/CentredSpinner';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { HtmlTranslation } from '@/shell/kit/HtmlTranslation';
import { Paper } from '@/shell/kit/Paper';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { BestandenModal } from '../documents/BestandenModal';
import { ConditionsAccordion } from '../rules/ConditionsAccordion';
import { useRangeTexts } from '../rules/ranges';
import { AdvertentieCarousel } from '../sections/AdvertentieCarousel';
import { WebsiteText } from '../sections/DescriptionSection';
import { AdvertentieAccessibility, AdvertentieSpecificServices } from '../sections/Features';
import { FieldSection } from '../sections/FieldSection';
import { LabelWithField } from '../sections/fields';
import { FilesTile, type ModalRef, VideoTile } from '../sections/tiles';
import '../offer/offer.css';
import { AddProjectRegistrationButton } from './AddProjectRegistrationButton';
import { RemoveProjectRegistrationButton } from './RemoveProjectRegistrationButton';
import { isRegistrationOpen, useProjectOffer } from './useProjectOffer';

interface ProjectProps {
  projectOffer: ProjectOffer;
}

const ProjectOfferBasicInfo = ({
  projectOffer,
  bestandenModalRef,
}: ProjectProps & { bestandenModalRef: ModalRef }) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const formatDate = useFormatDate();
  const { floorplans, videos, postcodes, opleverdatum, dwellingTypes, sellingPrice } = projectOffer;
  const places = getProjectPlaces(projectOffer);
  const rents = `${euro(projectOffer.minimumTotalRent)} - ${euro(projectOffer.maximumTotalRent, false)}`;
  return (
    <div className="offer-head">
      <div className="detail-tiles">
        <FilesTile numberOfFiles={floorplans?.length} bestandenModalRef={bestandenModalRef} />
        {!!videos?.length && <VideoTile videos={videos} />}
      </div>
      <div>
        <h2 className="vox-headline-lg vox-margin-0">{projectOffer.naam}</h2>
        <div>{postcodes?.map(({ postcode }) => postcode).join(', ')}</div>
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
        {dwellingTypes?.map(({ localizedName }) => localizedName).join(', ')}
      </div>
      <div className="vox-headline-lg offer-price">
        {sellingPrice
          ? `${euro(Number.parseFloat(sellingPrice))} ${t('Koopvoorwaarde')}`
          : `${rents} ${t('offerDetails.prijsPer')}`}
      </div>
      <AdvertentieActielabels advertentie={projectOffer} className="offer-head__wide" />
    </div>
  );
};

const Kind = ({ icon, isZelfstandig, localizedNaam }: Woningsoort) => (
  <div className="concern">
    <HousingIcon
      name={icon || (isZelfstandig ? 'woningsoort_zelfstandig' : 'woningsoort_aantal_bewoners')}
      size={6}
    />
    {localizedNaam}
  </div>
);

const ProjectOfferAbout = ({ projectOffer }: ProjectProps) => {
  const { t } = useTranslation();
  const { woningsoort, energyLabels, dwellingTypes, minimumArea, maximumArea, sleepingrooms } = projectOffer;
  const hasDwellings = dwellingTypes?.some(({ categorie }) => categorie === DwellingTypeCategorie.WONING);
  return (
    <FieldSection
      sectionName="about-dwelling"
      title="ProjectDescription"
      fields={[
        ['AantalEenheden', projectOffer.aantalEenheden],
        [
          'Woningsoort',
          !!woningsoort?.length && woningsoort.map((kind) => <Kind key={kind.localizedNaam} {...kind} />),
        ],
        ['NewlyBuild', projectOffer.newlyBuild && t('yes')],
        [
          'EnergyLabel',
          !!energyLabels?.length &&
            energyLabels.map((label) => <EnergyLabelIcon key={label.localizedNaam} label={label} />),
        ],
        !!hasDwellings &&
          !!minimumArea &&
          !!maximumArea && [
            'AreaDwelling',
            <SquareMetersLabel key="" area={`${minimumArea} - ${maximumArea}`} />,
          ],
        !!hasDwellings && [
          'SleepingRoom',
          sleepingrooms?.map(({ amountOfRooms }) => amountOfRooms).join(', '),
        ],
      ]}
    />
  );
};

const ProjectOfferConditions = ({ projectOffer }: ProjectProps) => {
  const texts = useRangeTexts({
    income: { min: projectOffer.minimumIncome, max: projectOffer.maximumIncome },
    age: { min: projectOffer.minimumAge, max: projectOffer.maximumAge },
    householdSize: { min: projectOffer.minimumHouseholdSize, max: projectOffer.maximumHouseholdSize },
    children: { min: projectOffer.inwonendeKinderenMinimum, max: projectOffer.inwonendeKinderenMaximum },
  });
  return <ConditionsAccordion rules={texts.map((text) => ({ text }))} />;
};

const ProjectSections = ({ projectOffer }: ProjectProps) => {
  const { t } = useTranslation();
  const documents = useRef<HTMLVoxModalElement>(null);
  const { floorplans } = projectOffer;
  return (
    <>
      <AdvertentieCarousel pictures={projectOffer.pictures} addEndpoint />
      <ProjectOfferBasicInfo projectOffer={projectOffer} bestandenModalRef={documents} />
      <ProjectOfferAbout projectOffer={projectOffer} />
      <AdvertentieSpecificServices specifiekeVoorzieningen={projectOffer.specifiekeVoorzieningen ?? []} />
      <WebsiteText html={projectOffer.websiteTekst} />
      <AdvertentieAccessibility toegankelijkheid={projectOffer.toegankelijkheid ?? []} />
      <ProjectOfferConditions projectOffer={projectOffer} />
      {!!floorplans?.length && <BestandenModal ref={documents} bestanden={floorplans} titel={t('Files')} />}
    </>
  );
};

/** A building project, for which one registers to hear more. */
export const ProjectOfferPage = ({ id }: { id: number }) => {
  const { t } = useTranslation();
  const { currentData: project, isError, isFetching, refetch } = useProjectOffer(id);
  const { data: registration } = useProjectOfferRegistration(id);
  if (isError && !project) return <ErrorPage />;

  const isOpen = !!project && isRegistrationOpen(project, new Date());
  return (
    <DefaultPage
      appbarProps={{ title: project?.naam, contentLeft: <GoBackButton /> }}
      StickyFooter={
        isOpen && (
          <>
            {registration && (
              <RemoveProjectRegistrationButton
                projectOfferRegistration={registration}
                projectOffer={project}
              />
            )}
            <AddProjectRegistrationButton projectOfferRegistration={registration} projectOffer={project} />
          </>
        )
      }
    >
      {project ? (
        <Paper grow={false}>
          <Paper.Section breakout>
            <RefreshContent onRefresh={refetch} marginTop>
              <ProjectSections projectOffer={project} />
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
      <Paper color="transparent">
        <LabelWithField
          className="vox-margin-top-4"
          label={t('AanmeldenTitle')}
          field={
            <HtmlTranslation
              code={isOpen ? 'AanmeldenMogelijkToelichting' : 'AanmeldenNietMogelijkToelichting'}
            />
          }
        />
      </Paper>
    </DefaultPage>
  );
};
