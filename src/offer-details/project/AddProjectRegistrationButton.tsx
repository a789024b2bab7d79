import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useAppDispatch } from '@/app/store/hooks';
import { ratingIncrementActionCount } from '@/app/store/sections/rating';
import {
  type ProjectOfferRegistration,
  useCreateProjectOfferRegistrationMutation,
} from '@/housing/client/woningEndpoints';
import { useErrorText } from '@/housing/hooks/useErrorText';
import { useZoekende } from '@/housing/hooks/useZoekende';
import type { ProjectOffer } from '@/housing/records/advertentie';
import '@/housing/reaction/reaction.css';
import { ProjectOfferDwellingCard } from '@/offers/list/ProjectOfferDwellingCard';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { Drawer } from '@/shell/ui/Drawer';
import { DrawerError } from '@/shell/ui/DrawerError';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useHasTranslation } from '@/translations/hasText';

interface RegistrationProps {
  projectOfferRegistration: ProjectOfferRegistration | null;
  projectOffer: ProjectOffer;
}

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

/** Registers for a project, and says how that went. */
export const AddProjectRegistrationButton = ({
  projectOfferRegistration,
  projectOffer,
}: RegistrationProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const errorText = useErrorText();
  const { data: zoekende } = useZoekende();
  const [register, { isLoading, error }] = useCreateProjectOfferRegistrationMutation();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  const start = async () => {
    if (!zoekende) return;
    setOpen(true);
    const result = await register({ projectOfferId: projectOffer.id, zoekendeId: zoekende.id });
    if (!result.error) dispatch(ratingIncrementActionCount());
  };
  const getContent = () => {
    if (isLoading) return undefined;
    if (error) {
      return (
        <DrawerError
          title={t('error.generic.somethingWentWrong')}
          message={errorText(error)}
          closeText={t('projectRegistrationDrawer.sluiten')}
          onClose={close}
        />
      );
    }
    return projectOfferRegistration && <Registered projectOffer={projectOffer} onClose={close} />;
  };
  return (
    <>
      {!projectOfferRegistration && (
        <VoxButton preset="success" className="vox-width-full" disabled={!zoekende} onVoxClick={start}>
          {t('Aanmelden')}
        </VoxButton>
      )}
      <Drawer open={isOpen} onClose={close} transitionDuration={0} aria-label={t('Aanmelden')}>
        {getContent() ?? <CentredSpinner />}
      </Drawer>
    </>
  );
};
