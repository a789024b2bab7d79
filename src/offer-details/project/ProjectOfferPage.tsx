import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ProjectOffer } from '@/housing/records/advertentie';
import { useProjectOfferRegistration } from '@/offers/offerQueries';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { LoadingErrorPage } from '@/shell/pages/LoadingErrorPage';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { Paper } from '@/shell/ui/Paper';
import { BestandenModal } from '../documents/BestandenModal';
import { ConditionsAccordion } from '../rules/ConditionsAccordion';
import { AdvertentieCarousel } from '../sections/AdvertentieCarousel';
import { WebsiteText } from '../sections/DescriptionSection';
import { AdvertentieAccessibility, AdvertentieSpecificServices } from '../sections/Features';
import { LabelWithField } from '../sections/fields';
import { AddProjectRegistrationButton } from './AddProjectRegistrationButton';
import { ProjectOfferAbout } from './ProjectOfferAbout';
import { ProjectOfferBasicInfo } from './ProjectOfferBasicInfo';
import { RemoveProjectRegistrationButton } from './RemoveProjectRegistrationButton';
import { isRegistrationOpen, useProjectOffer } from './useProjectOffer';

interface ProjectProps {
  projectOffer: ProjectOffer;
}

const ProjectOfferConditions = ({ projectOffer }: ProjectProps) => (
  <ConditionsAccordion
    ranges={{
      income: { min: projectOffer.minimumIncome, max: projectOffer.maximumIncome },
      age: { min: projectOffer.minimumAge, max: projectOffer.maximumAge },
      householdSize: { min: projectOffer.minimumHouseholdSize, max: projectOffer.maximumHouseholdSize },
      children: { min: projectOffer.inwonendeKinderenMinimum, max: projectOffer.inwonendeKinderenMaximum },
    }}
  />
);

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
  const { currentData: project, isError, error, isFetching, refetch } = useProjectOffer(id);
  const { data: registration } = useProjectOfferRegistration(id);
  if (isError && !project) return <LoadingErrorPage error={error} onRetry={refetch} />;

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
