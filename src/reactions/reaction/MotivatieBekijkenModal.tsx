/*
 * Shows the applicant's motivation text in a full-screen window that the parent opens through a
 * ref instead of a prop. Calling show on the handle sets local state; the close icon, the footer
 * button, the modal's hide event and the hardware back button all end in the same hide.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxModal } from 'vox-design-system/react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { GoBackButton } from '@/shell/ui/GoBackButton';

export interface MotivationWindow {
  show: () => void;
}

/** What the home seeker wrote when reacting. */
export const MotivatieBekijkenModal = ({
  motivatie,
  ref,
}: {
  motivatie: string;
  ref: Ref<MotivationWindow>;
}) => {
  const { t } = useTranslation();
  const [isWanted, setOpen] = useState(false);
  // Open takes both the wish and a page in view, so a window left open does not cover another
  // page. The same flag tells the back button hook whether hide applies.
  const isOpen = usePageIsInView() && isWanted;
  const hide = () => setOpen(false);
  // The state setter keeps its identity, so the handle can be made once and needs no dependencies.
  useImperativeHandle(ref, () => ({ show: () => setOpen(true) }), []);
  useHardwareBackButton(BackButtonPriority.WINDOW, hide, isOpen);
  return (
    <VoxModal fullscreen open={isOpen} onVoxModalHide={hide}>
      <span slot="header-start">
        <GoBackButton iconName="close" color="var(--vox-color-grey-600)" onVoxClick={hide} />
      </span>
      <span slot="header">{t('reactionPage.motivation')}</span>
      <div slot="body" style={{ whiteSpace: 'pre-line' }}>
        {motivatie}
      </div>
      <VoxButton slot="footer" className="vox-width-full" onVoxClick={hide}>
        {t('ReactieMotivatieSluiten')}
      </VoxButton>
    </VoxModal>
  );
};
