import { isNative } from '@/app/platform/shell';
import { storedText } from '@/app/storage/storedText';

/** Names the login that the browser has stored, for all its windows. It goes with everything else of the user. */
const StoredLogin = storedText('login');

/** Empty where nobody is logged in. */
const readStored = () => StoredLogin.load() ?? '';

/** The stored login that this window goes by. None while it ends one, or while one begins that is its own so far. */
let own: string | undefined = readStored();

let startAnew: (() => void) | undefined;
let isOver = false;

/** One login holds for all windows of a browser: where it ends in one, the others must not go on with it. */
export const SharedLogin = {
  /** From now on this window does something of its own about the login. */
  leave() {
    own = undefined;
  },

  /** Goes by what is stored again. */
  join() {
    own ??= readStored();
  },

  /** The login of this window is stored. */
  store() {
    // One that another window has stored since this one began has its name already.
    if (own || (own === '' && readStored())) return;
    // A phone has one window.
    if (!isNative()) StoredLogin.save(String(Date.now()));
    // Read back: some browsers store nothing.
    own = readStored();
  },

  isStored: () => own !== undefined,

  /** Whether another window has changed the login, so that what is stored is not for this one. It then starts anew. */
  hasChanged() {
    if (!startAnew || isOver || own === undefined) return isOver;
    // Who is about to log in goes on with that.
    const isLoggingIn = !own && window.location.pathname === '/login';
    isOver = readStored() !== own && !isLoggingIn;
    if (isOver) startAnew();
    return isOver;
  },

  /** As `hasChanged`, for pages that need a login: one that was begun here and never stored is given up there. */
  hasChangedInside() {
    own ??= '';
    return SharedLogin.hasChanged();
  },

  /** Has the window start anew when it hears of another login, or comes to the front and finds one. */
  watch(restart: () => void) {
    startAnew = restart;
    window.addEventListener('storage', SharedLogin.hasChanged);
    document.addEventListener('visibilitychange', SharedLogin.hasChanged);
  },
};
