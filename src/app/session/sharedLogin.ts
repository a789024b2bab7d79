import { secureStore } from '@/app/platform/secureStore';
import { storedText } from '@/app/storage/storedText';

/** Changes whenever a window of the browser stores a login, or ends the stored one. */
const StoredVersion = storedText('login');
const readVersion = () => StoredVersion.load() ?? '';

/** In place of what an earlier version didn't store: each window finds the same login, and goes on with it. */
const UNCHANGED = 'unchanged';

/** The last one that this window knows of. */
let loginVersion = readVersion();

/**
 * What this window goes by: all that is `stored`, for every window, be it that nobody is logged in; or something of
 * its `own`: a login that begins or ends here.
 */
let login: 'stored' | 'own' = 'stored';

/** How many logins have begun or ended here. */
let ownCount = 0;

interface Surroundings {
  /** Whether the stored login may be used here. */
  isForThisWindow: () => boolean;
  /** Goes on with the login that has taken the place of the last one, if it serves the same. Gives whether it does. */
  takeOver: () => boolean;
  /** Loads the window anew, without what it shows. */
  restart: () => void;
}
let surroundings: Surroundings | undefined;
let isRestarting = false;

/** Who is about to log in goes on with that, whatever happens elsewhere. */
const LOGIN_PATHS = ['/login', '/meekijken'];

/** One login holds for all windows of a browser: where it ends in one, the others must not go on with it. */
export const SharedLogin = {
  isOwn: () => login === 'own',

  begin() {
    login = 'own';
    ownCount++;
    loginVersion = readVersion();
  },

  /** Gives a function that tells whether no login has begun or ended here since. */
  mark() {
    const countBefore = ownCount;
    return () => ownCount === countBefore;
  },

  /** Goes by what is stored, where that is for this window. Gives a mark of it. */
  join() {
    login = surroundings?.isForThisWindow() === false ? 'own' : 'stored';
    loginVersion = readVersion();
    return SharedLogin.mark();
  },

  /** The login of this window is stored. Where it began here, the others start anew. */
  share() {
    if (login === 'stored' && readVersion()) return;
    if (secureStore.isShared()) StoredVersion.save(login === 'own' ? String(Math.random()) : UNCHANGED);
    login = 'stored';
    loginVersion = readVersion();
  },

  /** Gives whether what is stored by now comes from another window. This one then starts anew. */
  restartIfReplaced() {
    const isReplaced = ![loginVersion, UNCHANGED].includes(readVersion());
    if (isRestarting || !surroundings || !isReplaced) return isRestarting;
    isRestarting = !surroundings.takeOver();
    if (isRestarting) surroundings.restart();
    return isRestarting;
  },

  /** Has the window start anew when it hears of another login, or comes to the front and finds one. */
  watch(given: Surroundings) {
    surroundings = given;
    const follow = () => {
      if (!LOGIN_PATHS.includes(window.location.pathname)) SharedLogin.restartIfReplaced();
    };
    window.addEventListener('storage', follow);
    document.addEventListener('visibilitychange', follow);
  },
};
