import { getQyConfig } from '@/app/config/config';

/** Stands in for a dwelling without photos. */
export const missingPicture = () => ({
  uri: `${getQyConfig().endpoint}/portal/uploads/imageNotFound.png`,
  label: 'Image not found',
});
