import { isNative } from '@/app/platform/shell';
import { LocalStorageService } from '@/app/storage/localStorageService';

const STORAGE_KEY = 'zoekendeId';

const setZoekendeId = (zoekendeId: string) => LocalStorageService.set(STORAGE_KEY, zoekendeId);

/** Where a browser stores nothing, nobody was switched to. */
const readStored = () => {
  try {
    return LocalStorageService.get(STORAGE_KEY);
  } catch {
    return null;
  }
};

/** The home seeker that a member of staff looks along with, in a browser only, and the function that sets one. */
export const switchToZoekende = () => {
  const stored = isNative() ? null : readStored();
  // It becomes part of a header, and local storage is open to other scripts.
  const zoekendeId = stored && /^\d+$/.test(stored) ? stored : null;
  return [zoekendeId, setZoekendeId] as const;
};

/** Whoever logs in sees their own records again. */
export const switchBackToOwnZoekende = () => {
  if (readStored() !== null) LocalStorageService.remove(STORAGE_KEY);
};
