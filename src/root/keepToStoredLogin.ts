import { forgetHistory } from '@/app/navigation/historyRef';
import { SharedLogin } from '@/app/session/sharedLogin';
import { followLink, isStoredZoekende, keepToZoekende, switchToZoekende } from '@/housing/switchToZoekende';

interface RunningApp {
  /** Takes away all that is shown. */
  close: () => void;
  fetchLogin: () => void;
}

/** Keeps this window to the login that the browser has stored. */
export const keepToStoredLogin = ({ close, fetchLogin }: RunningApp) => {
  const reload = () => {
    close();
    window.location.reload();
  };
  followLink();
  SharedLogin.watch({
    isForThisWindow: isStoredZoekende,
    takeOver: () => {
      // Staff have opened the same home seeker in another window.
      const [lookedAlongWith] = switchToZoekende();
      const isSame = lookedAlongWith !== null && isStoredZoekende();
      if (isSame) fetchLogin();
      return isSame;
    },
    restart: () => {
      const [lookedAlongWith] = switchToZoekende();
      forgetHistory(lookedAlongWith ? '/login' : '/');
      // Staff must not take the next home seeker for the one that they had here.
      if (lookedAlongWith) keepToZoekende(lookedAlongWith);
      reload();
    },
  });
  // Browsers keep a page that was left for another address as it was, with the data and the login of its user.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) reload();
  });
};
