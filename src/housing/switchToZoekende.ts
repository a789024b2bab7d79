import { isNative } from '@/app/platform/shell';
import { storedText } from '@/app/storage/storedText';

/** Kept for when the page is loaded anew. All windows of a browser share it. */
const StoredId = storedText('zoekendeId');

/** This window's own: what another one stores later is not for it. */
let shownId = StoredId.load();

const setZoekendeId = (zoekendeId: string) => {
  shownId = zoekendeId;
  StoredId.save(zoekendeId);
};

/** The home seeker that a member of staff looks along with, in a browser only, and the function that sets one. */
export const switchToZoekende = () => {
  // It becomes part of a header, and local storage is open to other scripts.
  const isSound = !isNative() && shownId && /^\d+$/.test(shownId);
  return [isSound ? shownId : null, setZoekendeId] as const;
};

/** The next login is about its own records again. */
export const switchBackToOwnZoekende = () => {
  shownId = undefined;
  StoredId.remove();
};
