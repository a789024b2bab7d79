import { isNative } from '@/app/platform/shell';
import { phoneText } from '@/app/storage/phoneText';

/** Names the login that the browser has stored, for all its windows. It goes with everything else of the user. */
const StoredLogin = phoneText('login');

const readStored = () => StoredLogin.load() ?? '';

/** The stored login that this window shows. A login that nobody has finished yet is this window's alone. */
let shown: string | undefined = readStored();

let startAnew: (() => void) | undefined;
let isOver = false;

/** One login holds for all windows of a browser: where it ends in one, the others must not go on with it. */
export const SharedLogin = {
  /** At the start of the app: what is stored is this window's too. */
  join() {
    shown ??= readStored();
  },

  /** The login of this window has been stored. */
  store() {
    if (shown !== undefined) return;
    // A phone has one window.
    if (!isNative()) StoredLogin.save(String(Date.now()));
    // Read back: some browsers store nothing.
    shown = readStored();
  },

  /** This window shows no login any more, or the beginning of a new one. */
  leave() {
    shown = undefined;
  },

  isStored: () => shown !== undefined,

  /** Whether the login of this window has ended or been replaced in another one. This one then starts anew. */
  hasEnded() {
    if (!startAnew || isOver) return isOver;
    isOver = shown !== undefined && readStored() !== shown;
    if (isOver) startAnew();
    return isOver;
  },

  /** Has the window start anew as soon as it hears of another login, or comes to the front and finds one. */
  watch(restart: () => void) {
    startAnew = restart;
    window.addEventListener('storage', SharedLogin.hasEnded);
    document.addEventListener('visibilitychange', SharedLogin.hasEnded);
  },
};
