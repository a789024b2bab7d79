import type { ComponentProps } from 'react';
import { missingPicture } from './missingPicture';
import './Photo.css';

/** One transparent pixel, for when not even the portal's picture for missing ones can be had. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

const showSpare = ({ target }: Event) => {
  if (!(target instanceof HTMLImageElement)) return;
  const { spare, wanted } = target.dataset;
  if (!spare) return;
  target.dataset.wanted ??= target.src;
  target.src = wanted ? NOTHING : spare;
};

const tryAgain = () => {
  for (const photo of document.querySelectorAll<HTMLImageElement>('img[data-wanted]')) {
    photo.src = photo.dataset.wanted ?? '';
    delete photo.dataset.wanted;
  }
};

// For the whole document, as carousels show copies of their slides, which React doesn't know.
document.addEventListener('error', showSpare, true);
window.addEventListener('online', tryAgain);

interface PhotoProps extends Pick<ComponentProps<'img'>, 'alt' | 'slot'> {
  /** Without one there is no photo. */
  address?: string;
  /** Which of the sizes that the portal makes of it. */
  size: string;
  /** The size that a carousel shows over the whole screen. */
  fullScreenSize?: string;
}

/** A photo of a dwelling. One that doesn't come is replaced, and asked again once there is a connection. */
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
