/*
 * Draws a button that tries to open a supported app and otherwise its backup address. What can't
 * be opened is told in a toast.
 */
import { useTranslation } from 'react-i18next';
import { AppLauncherService } from '@/app/device/appLauncherService';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { type ButtonLook, ContentButton } from './ContentButton';
import { getAppInfo } from './supportedApps';

interface AppLauncherButtonFnProps extends ButtonLook {
  text?: string;
  /** Key of a supported app. */
  app?: string;
}

/** Opens another app of the phone, or its page in the store. */
export const AppLauncherButtonFn = ({ text, app = '', ...look }: AppLauncherButtonFnProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const info = getAppInfo(app);
  // An unknown key leaves both addresses empty, which disables the button below.
  const { url = '', backupUrl = '', name } = info ?? {};

  const warn = (key: string) =>
    dispatch(toastSetMessage({ type: ToastType.WARNING, message: t(key, { app: name }) }));

  const launch = async () => {
    // A check that fails counts as "can't open" and moves on to the backup address.
    if (url && (await AppLauncherService.checkCanOpenUrl(url).catch(() => false))) {
      // Once the check has passed, a failed opening gives a warning and does not try the backup
      // address.
      const isOpened = await AppLauncherService.openAppUrl(url).catch(() => false);
      if (!isOpened) warn('appLauncher.failedToOpen');
    } else if (backupUrl) {
      window.open(backupUrl, '_blank', 'noopener');
    } else {
      // Reached when the app can't be opened and has no backup address.
      warn('appLauncher.cantOpen');
    }
  };

  return (
    <ContentButton {...look} disabled={!url && !backupUrl} onClick={launch}>
      {text}
    </ContentButton>
  );
};
