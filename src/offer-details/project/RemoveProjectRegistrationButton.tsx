/*
 * Lets someone end a registration: a button opens a drawer that asks for confirmation, and
 * confirming sends the deletion. The drawer shows a spinner while that runs. Success closes it,
 * shows a toast and cleans up the current history entry; a failure is told and leaves the drawer
 * open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import {
  type ProjectOfferRegistration,
  useDeleteProjectOfferRegistrationMutation,
} from '@/housing/client/woningEndpoints';
import { useTellFailure } from '@/housing/hooks/useTellFailure';
import type { ProjectOffer } from '@/housing/records/advertentie';
import '@/housing/reaction/reaction.css';
import { ProjectOfferDwellingCard } from '@/offers/list/ProjectOfferDwellingCard';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { Drawer } from '@/shell/ui/Drawer';
import { useChangeRegistration } from './useProjectRegistration';

interface RemoveProjectRegistrationButtonProps {
  /** Null without one; nothing while that is unknown. */
  projectOfferRegistration?: ProjectOfferRegistration | null;
  projectOffer: ProjectOffer;
}

/** Ends the registration for a project, after asking. */
export const RemoveProjectRegistrationButton = ({
  projectOfferRegistration,
  projectOffer,
}: RemoveProjectRegistrationButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  const [remove] = useDeleteProjectOfferRegistrationMutation();
  // Plain state is enough here, because the outcome is told outside the drawer whether that is
  // open or not.
  const [isOpen, setOpen] = useState(false);

  const { change, isBusy } = useChangeRegistration({
    projectId: projectOffer.id,
    isRegistered: false,
    // The button that opens the drawer is shown just for a registration with an id, so the
    // fallback is there for the type.
    send: () => remove({ aanmeldingId: projectOfferRegistration?.id ?? 0 }),
    // After a failure the drawer is left open on purpose of the flow: once isBusy is false the
    // question stands there again and can be confirmed anew.
    tell: (ended, isHere) => {
      if (ended.state !== 'done') {
        tellFailure(ended, t('Mislukt'));
        return;
      }
      setOpen(false);
      dispatch(
        toastSetMessage({ message: t('Gelukt'), type: ToastType.INFO, duration: 2000, includeClose: true }),
      );
      // Read when the request ends and not while rendering, so this is the location of that
      // moment. It may belong to another page by then, which is why isHere is checked first.
      // Replacing with the bare pathname and an empty state drops the query and the old state,
      // without adding a step to the history.
      const { location, replace } = historyRef.current;
      if (isHere) replace(location.pathname, {});
    },
  });
  // The Drawer stands outside the condition on the registration, so it does not vanish with the
  // button when the registration is gone.
  return (
    <>
      {projectOfferRegistration?.id && (
        <VoxButton preset="danger" className="vox-width-full" onVoxClick={() => setOpen(true)}>
          {t('Afmelden')}
        </VoxButton>
      )}
      <Drawer
        open={isOpen}
        onClose={() => setOpen(false)}
        transitionDuration={0}
        aria-label={t('confirmProjectAfmelden')}
      >
        {isBusy ? (
          <CentredSpinner />
        ) : (
          <>
            <h2 className="vox-headline-sm">{t('confirmProjectAfmelden')}</h2>
            <div className="bordered-card">
              <ProjectOfferDwellingCard projectOffer={projectOffer} horizontal />
            </div>
            <div className="drawer-buttons">
              <VoxButton preset="danger" onVoxClick={() => change()}>
                <VoxIcon name="delete" /> {t('Bevestigen')}
              </VoxButton>
            </div>
          </>
        )}
      </Drawer>
    </>
  );
};
