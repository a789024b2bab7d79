import { getQyConfig } from '@/app/config/config';

/** The address of one of the portal's files: with just one slash, no path can lead to another server. */
export const toPortalAddress = (path: string) => `${getQyConfig().endpoint}/${path.replace(/^\/+/, '')}`;
