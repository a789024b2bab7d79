import { toPortalAddress } from './portalAddress';

/** Stands in for a dwelling without photos. */
export const missingPicture = () => ({
  uri: toPortalAddress('portal/uploads/imageNotFound.png'),
  label: 'Image not found',
});
