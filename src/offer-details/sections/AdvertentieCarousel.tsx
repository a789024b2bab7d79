import { useState } from 'react';
import { createPortal } from 'react-dom';
import { VoxCarousel } from 'vox-design-system/react';
import { getQyConfig } from '@/app/config/config';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import type { Picture } from '@/housing/records/advertentie';

interface AdvertentieCarouselProps {
  pictures?: Picture[] | null;
  /** For addresses that lack the portal's own. */
  addEndpoint?: boolean;
}

/** The photos of an advert, also over the whole screen. */
export const AdvertentieCarousel = ({ pictures, addEndpoint = false }: AdvertentieCarouselProps) => {
  const [isFullScreen, setFullScreen] = useState(false);
  useHardwareBackButton(BackButtonPriority.FULL_SCREEN, () => setFullScreen(false), isFullScreen);
  if (!pictures?.length) return null;

  const toAddress = (uri: string) =>
    addEndpoint ? `${getQyConfig().endpoint}/${uri.replace(/^\//, '')}` : uri;
  const carousel = (
    <VoxCarousel
      fullscreen={isFullScreen}
      fullscreenAble
      pagination={false}
      style={{ '--vox-carousel-close-button-offset-top': 'env(safe-area-inset-top, 0px)' }}
      onVoxCarouselFullscreenOpened={() => setFullScreen(true)}
      onVoxCarouselFullscreenClosed={() => setFullScreen(false)}
    >
      {pictures.map(({ uri, label }) => (
        <img
          key={uri}
          src={`${toAddress(uri)}.582f388`}
          data-hqsrc={`${toAddress(uri)}.2000m2000`}
          alt={label}
          loading="lazy"
        />
      ))}
    </VoxCarousel>
  );
  // A page would cut it off at its own edges.
  return isFullScreen ? createPortal(carousel, document.body) : carousel;
};
