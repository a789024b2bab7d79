/*
 * Shows a notification as a clickable alert that opens a drawer with the full explanation. Each
 * instance keeps its own open state, so notifications listed together open and close
 * independently.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxAlert, VoxClickable, VoxLink } from 'vox-design-system/react';
import { Drawer } from '@/shell/ui/Drawer';
import './alerts.css';

export interface OffersNotification {
  type: 'error' | 'warning' | 'info' | 'success';
  /**
   * Is the alert's text as well as the drawer's heading and label. The section also uses it as the
   * React key, so notifications shown together need different messages.
   */
  message: string;
  drawerContent: ReactNode;
}

/** A line that opens its explanation. */
export const OffersPageNotification = ({ type, message, drawerContent }: OffersNotification) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <VoxClickable className="offers-alert vox-margin-bottom-2" onVoxClick={() => setOpen(true)}>
        <VoxAlert type={type}>
          <span className="vox-flex vox-flex-grow-1 vox-items-center vox-gap-2">
            <span className="vox-flex-grow-1">{message}</span>
            <VoxLink inherit loud>
              {t('offersPage.alerts.details')}
            </VoxLink>
          </span>
        </VoxAlert>
      </VoxClickable>
      <Drawer open={isOpen} onClose={() => setOpen(false)} aria-label={message}>
        <h2 className="vox-headline-sm">{message}</h2>
        {drawerContent}
      </Drawer>
    </>
  );
};
