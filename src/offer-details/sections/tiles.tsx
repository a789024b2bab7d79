/*
 * Draws the tiles that lead to the files, the location and the films of an advert. They share one
 * card, which is clickable when it gets a handler. The files and location tiles act on elements
 * rendered elsewhere, through refs that the caller passes. The film tile keeps its own state and
 * draws a full-screen carousel outside the page's layout.
 */
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useTranslation } from 'react-i18next';
import { VoxCard, VoxCarousel, VoxIcon, VoxVideo } from 'vox-design-system/react';
import { useFullScreen } from '@/app/device/useFullScreen';
import type { Video } from '@/housing/records/advertentie';
import { getVideoSource } from '@/shell/content/elements/videoSource';
import { reopenSection } from './Section';
import './sections.css';

interface BasicInfoTileProps {
  icon: string;
  header: ReactNode;
  /**
   * Its absence also turns the card into the empty look and makes it unclickable.
   */
  onClick?: () => void;
}

/** A way to more about an advert; without one it only tells that there is nothing. */
const BasicInfoTile = ({ icon, header, onClick }: BasicInfoTileProps) => (
  <VoxCard
    alignment="center"
    clickable={!!onClick}
    className={`detail-tile ${onClick ? '' : 'detail-tile--empty'}`.trimEnd()}
    onVoxClick={onClick}
  >
    <VoxIcon slot="icon" name={icon} />
    <span slot="header">{header}</span>
  </VoxCard>
);

export type ModalRef = RefObject<HTMLVoxModalElement | null>;

export const FilesTile = ({
  numberOfFiles,
  bestandenModalRef,
}: {
  numberOfFiles: number;
  bestandenModalRef: ModalRef;
}) => {
  const { t } = useTranslation();
  // With 0 files no handler is passed, so the tile still shows "(0)" but does not open the modal.
  // The result of show is deliberately not awaited.
  return (
    <BasicInfoTile
      icon="description"
      header={`${t('Files')} (${numberOfFiles})`}
      onClick={numberOfFiles > 0 ? () => void bestandenModalRef.current?.show() : undefined}
    />
  );
};

interface LocationTileProps {
  latitude?: number | null;
  longitude?: number | null;
  /**
   * Must point to the accordion of the location section; while it is empty a click does nothing.
   */
  locationRef: RefObject<HTMLVoxAccordionElement | null>;
}

export const LocationTile = ({ latitude, longitude, locationRef }: LocationTileProps) => {
  const { t } = useTranslation();
  // The same test as in AdvertentieLocation, so the tile does not appear without its section.
  if (!latitude && !longitude) return null;
  return (
    <BasicInfoTile icon="location_on" header={t('Ligging')} onClick={() => reopenSection(locationRef)} />
  );
};

/** Films over the whole screen. */
export const VideoTile = ({ videos }: { videos: Video[] }) => {
  const { t } = useTranslation();
  const carousel = useRef<HTMLVoxCarouselElement>(null);
  // What the user asked for. It stays true while another page is in front, which is why the films
  // return afterwards.
  const [isOpen, setOpen] = useState(false);
  // Tells whether the films may be on screen now. The callback does not set the state itself: it
  // closes the carousel element, whose closed event then sets isOpen to false.
  const isShown = useFullScreen(isOpen, () => carousel.current?.toggleFullscreen(false));
  return (
    <>
      <BasicInfoTile icon="play_circle" header={t('Videos')} onClick={() => setOpen(true)} />
      {isShown &&
        createPortal(
          <VoxCarousel
            ref={carousel}
            fullscreen
            fullscreenAble
            pagination={false}
            style={{ '--vox-carousel-close-button-offset-top': 'env(safe-area-inset-top, 0px)' }}
            onVoxCarouselFullscreenClosed={() => setOpen(false)}
          >
            {videos.map(({ url, omschrijving }) => (
              <VoxVideo
                key={url}
                type="iframe"
                url={getVideoSource(url)}
                videoTitle={omschrijving ?? undefined}
                renderOnIntersection
              />
            ))}
          </VoxCarousel>,
          document.body,
        )}
    </>
  );
};
