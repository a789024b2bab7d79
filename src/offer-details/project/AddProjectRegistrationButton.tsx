/*
 * Offers the button to register for a project and a drawer that follows the request. Pressing the
 * button opens the drawer and sends at once, without a question first. The outcome then decides
 * what the drawer shows: a spinner while there is none, the registered project, or an error. When
 * the drawer is no longer being watched, the outcome is told outside it instead.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useAppDispatch } from '@/app/store/hooks';
import { ratingIncrementActionCount } from '@/app/store/sections/rating';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import {
  type ProjectOfferRegistration,
  useCreateProjectOfferRegistrationMutation,
} from '@/housing/client/woningEndpoints';
import { useOutcomeText } from '@/housing/hooks/useErrorText';
import { useTellFailure } from '@/housing/hooks/useTellFailure';
import { useZoekende } from '@/housing/hooks/useZoekende';
import type { ProjectOffer } from '@/housing/records/advertentie';
import '@/housing/reaction/reaction.css';
import { ProjectOfferDwellingCard } from '@/offers/list/ProjectOfferDwellingCard';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { DecisiveButton } from '@/shell/ui/DecisiveButton';
import { Drawer } from '@/shell/ui/Drawer';
import { DrawerError } from '@/shell/ui/DrawerError';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useWatched } from '@/shell/ui/useWatched';
import { useHasTranslation } from '@/translations/hasText';
import { useChangeRegistration } from './useProjectRegistration';

/**
 * The heading depends on whether its translation exists; the card and the button appear either
 * way.
 */
const Registered = ({ projectOffer, onClose }: { projectOffer: ProjectOffer; onClose: () => void }) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  return (
    <>
      {hasTranslation('AanmeldingGelukt') && (
        <HtmlTranslation code="AanmeldingGelukt" className="vox-headline-sm" />
      )}
      <div className="bordered-card">
        <ProjectOfferDwellingCard projectOffer={projectOffer} horizontal />
      </div>
      <div className="drawer-buttons">
        <VoxButton preset="success" onVoxClick={onClose}>
          {t('projectRegistrationDrawer.confirmButton')}
        </VoxButton>
      </div>
    </>
  );
};

interface RegistrationProps {
  /** Null without one; nothing while that is unknown. */
  projectOfferRegistration?: ProjectOfferRegistration | null;
  projectOffer: ProjectOffer;
  /**
   * True while the registration is unknown but may still arrive. The button is then shown already,
   * before projectOfferRegistration has become null.
   */
  isAwaited: boolean;
}

/** Registers for a project, and says how that went. */
export const AddProjectRegistrationButton = ({
  projectOfferRegistration,
  projectOffer,
  isAwaited,
}: RegistrationProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const outcomeText = useOutcomeText();
  const tellFailure = useTellFailure();
  const { data: zoekende } = useZoekende();
  const [register] = useCreateProjectOfferRegistrationMutation();
  const { isOpen, setOpen, isWatched } = useWatched();
  const close = () => setOpen(false);
  const failed = t('error.generic.somethingWentWrong');

  const { change, outcome } = useChangeRegistration({
    projectId: projectOffer.id,
    isRegistered: true,
    // For the type, zoekende can be missing, hence the fallback; the button below is disabled
    // until there is one.
    send: () => register({ projectOfferId: projectOffer.id, zoekendeId: zoekende?.id ?? 0 }),
    // A success is counted before anything else, whether or not someone is looking. If the drawer
    // is in view the rest is skipped, because getContent shows the outcome there already.
    // Otherwise the drawer closes and a toast or tellFailure brings the news, so that it is not
    // told twice.
    tell: (ended, isHere) => {
      if (ended.state === 'done') dispatch(ratingIncrementActionCount());
      if (isHere && isWatched()) return;
      close();
      if (ended.state !== 'done') tellFailure(ended, failed);
      else dispatch(toastSetMessage({ message: t('projectOffer.aangemeldBadge'), type: ToastType.SUCCESS }));
    },
  });
  // The drawer opens before the request starts, so that the spinner is visible while there is no
  // outcome.
  const start = () => {
    setOpen(true);
    change();
  };
  // The order matters: a missing outcome means still busy, and what is neither missing nor 'done'
  // counts as a failure.
  const getContent = () => {
    if (!outcome) return <CentredSpinner />;
    if (outcome.state === 'done') return <Registered projectOffer={projectOffer} onClose={close} />;
    return (
      <DrawerError
        title={failed}
        message={outcomeText(outcome)}
        closeText={t('projectRegistrationDrawer.sluiten')}
        onClose={close}
      />
    );
  };
  // Null means certainly not registered, while undefined means unknown, so the comparison has to
  // be strict. The Drawer stands outside this condition: once the new registration is known the
  // button disappears, but the confirmation has to stay until it is closed.
  return (
    <>
      {(isAwaited || projectOfferRegistration === null) && (
        <DecisiveButton isAwaited={isAwaited} disabled={!zoekende} onVoxClick={start}>
          {t('Aanmelden')}
        </DecisiveButton>
      )}
      <Drawer open={isOpen} onClose={close} transitionDuration={0} aria-label={t('Aanmelden')}>
        {getContent()}
      </Drawer>
    </>
  );
};
