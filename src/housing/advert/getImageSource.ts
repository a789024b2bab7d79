import { toPortalAddress } from './portalAddress';

/** The address of a landlord's logo. Drawings have no sizes to choose from. */
export const getImageSource = (path: string | null | undefined) => {
  if (!path) return undefined;
  const address = toPortalAddress(path);
  return address.includes('.svg') ? address : `${address}.210x999`;
};
