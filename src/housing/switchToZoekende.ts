import { isNewWindow } from '@/app/navigation/historyRef';
import { isNative } from '@/app/platform/shell';
import { SessionStorageService } from '@/app/storage/sessionStorageService';
import { storedText } from '@/app/storage/storedText';

const KEY = 'zoekendeId';

/** The home seeker whom the stored login looks along with. */
const StoredId = storedText(KEY);
const readStored = () => StoredId.load() ?? '';

/** In a browser that keeps nothing. */
let unkeptId: string | undefined;
const readOwn = () => SessionStorageService.get(KEY) ?? unkeptId ?? '';

/** From now on this window is for that home seeker, and for no login but one that looks along with them; or for nobody. */
export const keepToZoekende = (zoekendeId = '') => {
  SessionStorageService.set(KEY, zoekendeId);
  unkeptId = SessionStorageService.get(KEY) === null ? zoekendeId : undefined;
};

/** A link that staff open in a new window goes on with the same home seeker; who opens the app there meets nobody. */
export const followLink = () => {
  const isFromApp = document.referrer.startsWith(`${window.location.origin}/`);
  // The referrer stays when a window starts anew, be it for a login that is none of its own.
  if (isNewWindow && window.history.length === 1 && isFromApp) keepToZoekende(readStored());
};

const setZoekendeId = (zoekendeId: string) => {
  keepToZoekende(zoekendeId);
  StoredId.save(zoekendeId);
};

/**
 * The home seeker that a member of staff looks along with in this window, in a browser only, and the function that
 * sets one. A logout forgets them with all else that is stored.
 */
export const switchToZoekende = () => {
  const id = readOwn();
  // It becomes part of a header, and other scripts can write there.
  const isSound = !isNative() && /^\d+$/.test(id);
  return [isSound ? id : null, setZoekendeId] as const;
};

/** Whether the stored login is about the home seeker of this window: all others have none. */
export const isStoredZoekende = () => readStored() === readOwn();
