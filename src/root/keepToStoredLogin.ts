import { forgetHistory } from '@/app/navigation/historyRef';
import { SharedLogin } from '@/app/session/sharedLogin';
import { switchToZoekende } from '@/housing/switchToZoekende';

/** Keeps this window to the login that the browser has stored. `close` takes away all that is shown. */
export const keepToStoredLogin = (close: () => void) => {
  const reload = () => {
    close();
    window.location.reload();
  };
  SharedLogin.watch(() => {
    const [lookedAlongWith] = switchToZoekende();
    // Staff must not take the next home seeker for the one that they had here.
    forgetHistory(lookedAlongWith ? '/login' : '/');
    reload();
  });
  // Browsers keep a page that was left for another address as it was, with the data and the login of its user.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) reload();
  });
};
