import type { ComponentProps } from 'react';
import './lostPictures';
import { missingPicture } from './missingPicture';
import './Photo.css';

interface PhotoProps extends Pick<ComponentProps<'img'>, 'alt' | 'slot'> {
  /** Without one there is no photo. */
  address?: string;
  /** Which of the sizes that the portal makes of it. */
  size: string;
  /** The size that a carousel shows over the whole screen. */
  fullScreenSize?: string;
}

/** A photo of a dwelling. One that doesn't come is replaced until it does. */
export const Photo = ({ address, size, fullScreenSize, alt = '', slot }: PhotoProps) => {
  const spare = `${missingPicture().uri}.${size}`;
  const src = address ? `${address}.${size}` : spare;
  return (
    <img
      // One that was replaced must not keep its place for another.
      key={src}
      className="photo"
      slot={slot}
      src={src}
      data-spare={spare}
      data-hqsrc={fullScreenSize && address && `${address}.${fullScreenSize}`}
      alt={alt}
      loading="lazy"
      decoding="async"
    />
  );
};
