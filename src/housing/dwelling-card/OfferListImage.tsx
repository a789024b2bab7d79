import { memo } from 'react';
import { getQyConfig } from '@/app/config/config';
import { missingPicture } from '../advert/missingPicture';
import './OfferListImage.css';

/** The sizes that the portal makes of a picture. */
export enum ImageQuality {
  LARGE = 0,
  THUMBNAIL = 1,
}

const suffixes = { [ImageQuality.LARGE]: '582f388', [ImageQuality.THUMBNAIL]: '150f150' };

interface OfferListImageProps {
  src?: string;
  alt?: string;
  slot?: string;
  imageQuality?: ImageQuality;
  /** Off for full addresses. */
  addBaseUrl?: boolean;
}

export const OfferListImage = memo(
  ({
    src,
    alt = '',
    slot,
    imageQuality = ImageQuality.THUMBNAIL,
    addBaseUrl = true,
  }: OfferListImageProps) => {
    const address = src ? `${addBaseUrl ? getQyConfig().endpoint : ''}${src}` : missingPicture().uri;
    return (
      <img
        className="offer-list-image"
        slot={slot}
        src={`${address}.${suffixes[imageQuality]}`}
        alt={alt}
        loading="lazy"
        decoding="async"
      />
    );
  },
);
