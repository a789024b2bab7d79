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
import type { ProjectOffer } from '@/housing/records/advertentie';
import '@/housing/reaction/reaction.css';
import { ProjectOfferDwellingCard } from '@/offers/list/ProjectOfferDwellingCard';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { Drawer } from '@/shell/ui/Drawer';

interface RemoveProjectRegistrationButtonProps {
  projectOfferRegistration: ProjectOfferRegistration;
  projectOffer: ProjectOffer;
}

/** Ends the registration for a project, after asking. */
export const RemoveProjectRegistrationButton = ({
  projectOfferRegistration,
  projectOffer,
}: RemoveProjectRegistrationButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [remove, { isLoading, isSuccess }] = useDeleteProjectOfferRegistrationMutation();
  const [isOpen, setOpen] = useState(false);
  const tell = (message: string, type: ToastType, duration: number) =>
    dispatch(toastSetMessage({ message: t(message), type, duration, includeClose: true }));

  const confirm = async () => {
    const { error } = await remove({ aanmeldingId: projectOfferRegistration.id });
    if (error) {
      tell('Mislukt', ToastType.ERROR, 5000);
      return;
    }
    tell('Gelukt', ToastType.INFO, 2000);
    const { location, replace } = historyRef.current;
    replace(location.pathname, {});
    setOpen(false);
  };
  return (
    <>
      <VoxButton preset="danger" className="vox-width-full" onVoxClick={() => setOpen(true)}>
        {t('Afmelden')}
      </VoxButton>
      <Drawer
        open={isOpen}
        onClose={() => setOpen(false)}
        transitionDuration={0}
        aria-label={t('confirmProjectAfmelden')}
      >
        {isLoading || isSuccess ? (
          <CentredSpinner />
        ) : (
          <>
            <h2 className="vox-headline-sm">{t('confirmProjectAfmelden')}</h2>
            <div className="bordered-card">
              <ProjectOfferDwellingCard projectOffer={projectOffer} horizontal />
            </div>
            <div className="drawer-buttons">
              <VoxButton preset="danger" onVoxClick={confirm}>
                <VoxIcon name="delete" /> {t('Bevestigen')}
              </VoxButton>
            </div>
          </>
        )}
      </Drawer>
    </>
  );
};
