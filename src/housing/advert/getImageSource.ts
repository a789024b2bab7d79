import { getQyConfig } from '@/app/config/config';

/** The address of a landlord's logo. Drawings have no sizes to choose from. */
export const getImageSource = (path: string | null | undefined) => {
  if (!path) return undefined;
  const address = `${getQyConfig().endpoint}${path}`;
  return address.includes('.svg') ? address : `${address}.210x999`;
};
