import { isNative } from '@/app/platform/shell';
import { SessionStorageService } from '@/app/storage/sessionStorageService';
import { storedText } from '@/app/storage/storedText';

const KEY = 'zoekendeId';

/** The home seeker whom the stored login looks along with. */
const StoredId = storedText(KEY);

/** From now on this window is for that home seeker, and for no login but one that looks along with them. */
export const keepToZoekende = (zoekendeId: string) => SessionStorageService.set(KEY, zoekendeId);

const setZoekendeId = (zoekendeId: string) => {
  keepToZoekende(zoekendeId);
  StoredId.save(zoekendeId);
};

/**
 * The home seeker that a member of staff looks along with in this window, in a browser only, and the function that
 * sets one. A logout forgets them with all else that is stored.
 */
export const switchToZoekende = () => {
  const id = SessionStorageService.get(KEY);
  // It becomes part of a header, and other scripts can write there.
  const isSound = !isNative() && id && /^\d+$/.test(id);
  return [isSound ? id : null, setZoekendeId] as const;
};

/** Whether the stored login is about the home seeker of this window: all others have none. */
export const isStoredZoekende = () => (StoredId.load() ?? null) === SessionStorageService.get(KEY);
