/*
 * Loads a project by its id and shows it with the registration buttons in a sticky footer.
 * AnswerPage passes the loaded project to LoadedProjectPage, which then asks for the registration
 * separately, so the content need not wait for it. That one registration goes to both buttons, and
 * each decides from it whether to appear. Refreshing the content fetches the project again, while
 * a failed registration query has its own retry in the footer.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useClock } from '@/app/hooks/useClock';
import type { ProjectOffer } from '@/housing/records/advertentie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { AnswerPage } from '@/shell/pages/AnswerPage';
import { DefaultPage } from '@/shell/pages/DefaultPage';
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
import { useProjectRegistration } from './useProjectRegistration';

interface ProjectProps {
  projectOffer: ProjectOffer;
}

/**
 * Passes the bounds on as they are, so what a missing minimum or maximum means is left to
 * ConditionsAccordion.
 */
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
  // Links the files tile in the head to the modal at the end. Without floorplans there is no
  // modal, and the ref stays null.
  const documents = useRef<HTMLVoxModalElement>(null);
  const { floorplans } = projectOffer;
  return (
    <>
      <AdvertentieCarousel pictures={projectOffer.pictures} addEndpoint />
      <ProjectOfferBasicInfo projectOffer={projectOffer} bestandenModalRef={documents} />
      <ProjectOfferAbout projectOffer={projectOffer} />
      <AdvertentieSpecificServices specifiekeVoorzieningen={projectOffer.specifiekeVoorzieningen} />
      <WebsiteText html={projectOffer.websiteTekst} />
      <AdvertentieAccessibility toegankelijkheid={projectOffer.toegankelijkheid} />
      <ProjectOfferConditions projectOffer={projectOffer} />
      {floorplans.length > 0 && <BestandenModal ref={documents} bestanden={floorplans} titel={t('Files')} />}
    </>
  );
};

/**
 * The refetch concerns the project alone, not the registration.
 */
const LoadedProjectPage = ({ projectOffer, refetch }: ProjectProps & { refetch: () => unknown }) => {
  const { t } = useTranslation();
  // The data has three states: null for no registration, a record for an existing one, and
  // undefined while nothing is known.
  const registration = useProjectRegistration(projectOffer.id);
  // Evaluated by the clock and not just once at loading, so that the footer class and the
  // explanation can change on a page that stays open.
  const isOpen = useClock((now) => isRegistrationOpen(projectOffer, new Date(now)));
  // Null is a real answer, namely that there is no registration, so it must not count as unknown.
  // What remains is data that is missing or has no id.
  const isUnknown = registration.data !== null && !registration.data?.id;
  // A retry in progress does not count as failed: with isError and isFetching both true, the error
  // disappears and the add button is awaited again. An error is also ignored while an earlier
  // answer is still at hand.
  const hasFailed = isUnknown && registration.isError && !registration.isFetching;
  // Both buttons get the same registration, so a change to it swaps one for the other in the same
  // render.
  const buttons = { projectOffer, projectOfferRegistration: registration.data };
  return (
    <DefaultPage
      appbarProps={{ title: projectOffer.naam, contentLeft: <GoBackButton /> }}
      pageFooterProps={{ className: isOpen ? '' : 'offer-footer--empty' }}
      StickyFooter={
        <>
          {hasFailed && (
            <ErrorComponent className="offer-footer__error" retryFunction={registration.refetch} />
          )}
          <RemoveProjectRegistrationButton {...buttons} />
          <AddProjectRegistrationButton {...buttons} isAwaited={isUnknown && !hasFailed} />
        </>
      }
    >
      <Paper grow={false}>
        <Paper.Section breakout>
          <RefreshContent onRefresh={refetch} marginTop>
            <ProjectSections projectOffer={projectOffer} />
          </RefreshContent>
        </Paper.Section>
      </Paper>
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

/** A building project, for which one registers to hear more. */
export const ProjectOfferPage = ({ id }: { id: number }) => {
  // The same query supplies the project and the refetch that RefreshContent uses.
  const query = useProjectOffer(id);
  return (
    <AnswerPage query={query}>
      {(project) => <LoadedProjectPage projectOffer={project} refetch={query.refetch} />}
    </AnswerPage>
  );
};
