import { forgetHistory } from '@/app/navigation/historyRef';
import { SharedLogin } from '@/app/session/sharedLogin';
import { followLink, isStoredZoekende, keepToZoekende, switchToZoekende } from '@/housing/switchToZoekende';

/** Keeps this window to the login that the browser has stored. `close` takes away all that is shown. */
export const keepToStoredLogin = (close: () => void) => {
  const reload = () => {
    close();
    window.location.reload();
  };
  followLink();
  SharedLogin.watch({
    isForThisWindow: isStoredZoekende,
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
