import { useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { VoxCarousel } from 'vox-design-system/react';
import { useFullScreen } from '@/app/device/useFullScreen';
import { Photo } from '@/housing/advert/Photo';
import { toPortalAddress } from '@/housing/advert/portalAddress';
import type { Picture } from '@/housing/records/advertentie';
import './sections.css';

/** A place for photos that are lifted over the page, which would cut them off at its own edges. */
const useLift = (isFullScreen: boolean, close: () => void) => {
  const isLifted = useFullScreen(isFullScreen, close);
  const place = useRef<HTMLDivElement>(null);
  const [content] = useState(() => document.createElement('div'));
  useLayoutEffect(() => {
    if (isLifted) document.body.append(content);
    // Open ones would keep the user from the page that is in front meanwhile.
    else if (!isFullScreen) place.current?.append(content);
    return () => content.remove();
  }, [isLifted, isFullScreen, content]);
  return { place, content };
};

interface PhotosProps {
  pictures: Picture[];
  /** For addresses that lack the portal's own. */
  addEndpoint?: boolean;
}

const Photos = ({ pictures, addEndpoint = false }: PhotosProps) => {
  const carousel = useRef<HTMLVoxCarouselElement>(null);
  const [isFullScreen, setFullScreen] = useState(false);
  const { place, content } = useLift(isFullScreen, () => carousel.current?.toggleFullscreen(false));

  return (
    <div ref={place}>
      {createPortal(
        <VoxCarousel
          ref={carousel}
          className="photos"
          fullscreenAble
          pagination={false}
          style={{ '--vox-carousel-close-button-offset-top': 'env(safe-area-inset-top, 0px)' }}
          onVoxCarouselFullscreenOpened={() => setFullScreen(true)}
          onVoxCarouselFullscreenClosed={() => setFullScreen(false)}
        >
          {pictures.map(({ uri, label }) => (
            <Photo
              key={uri}
              address={addEndpoint ? toPortalAddress(uri) : uri}
              size="582f388"
              fullScreenSize="2000m2000"
              alt={label}
            />
          ))}
        </VoxCarousel>,
        content,
      )}
    </div>
  );
};

/** The photos of an advert, also over the whole screen. */
export const AdvertentieCarousel = (props: PhotosProps) =>
  props.pictures.length > 0 ? <Photos {...props} /> : null;
