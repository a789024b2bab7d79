/*
 * Shows a picture in one of two fixed sizes, after making its address a full one where needed.
 */
import { memo } from 'react';
import { Photo } from '../advert/Photo';
import { toPortalAddress } from '../advert/portalAddress';

/** The sizes that the portal makes of a picture. */
export enum ImageQuality {
  LARGE = 0,
  THUMBNAIL = 1,
}

/**
 * Each quality needs an entry here, since `Photo` gets the size from this table.
 */
const sizes = { [ImageQuality.LARGE]: '582f388', [ImageQuality.THUMBNAIL]: '150f150' };

interface OfferListImageProps {
  src?: string;
  alt?: string;
  slot?: string;
  imageQuality?: ImageQuality;
  /** Off for full addresses. */
  addBaseUrl?: boolean;
}

/**
 * Without a `src`, `toPortalAddress` is skipped and `Photo` gets no address.
 */
export const OfferListImage = memo(
  ({ src, imageQuality = ImageQuality.THUMBNAIL, addBaseUrl = true, ...image }: OfferListImageProps) => (
    <Photo {...image} address={src && addBaseUrl ? toPortalAddress(src) : src} size={sizes[imageQuality]} />
  ),
);
