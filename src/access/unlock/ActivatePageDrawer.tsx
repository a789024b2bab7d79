/*
 * Shows the menu of the unlock page: forgotten code, logout and cancel. The first two entries log
 * nobody out; they dispatch an action on the logoutDrawer section of the store, from which
 * LogoutDrawer takes the question to ask. The parent owns the open state, and it is changed here
 * by cancelling or closing, not by choosing an entry.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useAppDispatch } from '@/app/store/hooks';
import { openForgotDigitCodeDrawer, openLogoutDrawer } from '@/app/store/sections/logoutDrawer';
import { Drawer } from '@/shell/ui/Drawer';
import { Icon } from '@/shell/ui/Icon';
import { List } from '@/shell/ui/List';

interface ActivatePageDrawerProps {
  open: boolean;
  setOpen: (open: boolean) => void;
}

export const ActivatePageDrawer = ({ open, setOpen }: ActivatePageDrawerProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const arrow = <Icon name="arrowToRight" />;
  return (
    <Drawer open={open} onClose={() => setOpen(false)} aria-label={t('login.digitCode.title')}>
      <List>
        <List.Item iconRight={arrow} onClick={() => dispatch(openForgotDigitCodeDrawer())}>
          {t('login.digitCode.forgotDigitCode')}
        </List.Item>
        <List.Item iconRight={arrow} onClick={() => dispatch(openLogoutDrawer())}>
          {t('login.digitCode.logout')}
        </List.Item>
      </List>
      <VoxButton className="vox-block vox-margin-top-4" preset="neutral" onVoxClick={() => setOpen(false)}>
        {t('general.cancel')}
      </VoxButton>
    </Drawer>
  );
};
