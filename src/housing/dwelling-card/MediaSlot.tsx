import { useEffect, useRef } from 'react';
import { VoxCarousel } from 'vox-design-system/react';
import { useIsInView } from '@/app/hooks/useIsInView';
import type { Picture } from '../records/advertentie';
import { ImageQuality, OfferListImage } from './OfferListImage';

const MediaCarousel = ({ pictures }: { pictures: Picture[] }) => {
  const carousel = useRef<HTMLVoxCarouselElement>(null);
  const hasRefreshed = useRef(false);
  const isInView = useIsInView(carousel);

  // Its slides take their width from where it stands, which it only knows once it is there.
  useEffect(() => {
    if (!isInView || hasRefreshed.current) return;
    hasRefreshed.current = true;
    carousel.current?.refresh();
  }, [isInView]);

  return (
    <VoxCarousel ref={carousel} slot="media" pagination={false}>
      {pictures.map(({ uri, label }) => (
        <OfferListImage key={uri} src={uri} alt={label} imageQuality={ImageQuality.LARGE} />
      ))}
    </VoxCarousel>
  );
};

/** The photos of a dwelling: one beside its text, or all of them to swipe through. */
export const MediaSlot = ({ pictures, horizontal }: { pictures: Picture[]; horizontal?: boolean }) => {
  if (!horizontal && pictures.length > 1) return <MediaCarousel pictures={pictures} />;
  return (
    <OfferListImage
      slot="media"
      src={pictures[0]?.uri}
      alt={pictures[0]?.label}
      imageQuality={horizontal ? ImageQuality.THUMBNAIL : ImageQuality.LARGE}
    />
  );
};
