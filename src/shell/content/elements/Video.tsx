import { memo, useEffect } from 'react';
import { ScreenOrientationService } from '@/app/device/screenOrientationService';
import { isNative } from '@/app/platform/shell';
import { getVideoSource } from './videoSource';
import './Video.css';

interface VendorDocument extends Document {
  webkitFullscreenElement?: Element | null;
}

const fullScreenEvents = ['fullscreenchange', 'webkitfullscreenchange'];

/** A video that fills the screen may turn with the phone; the app itself stays upright. */
const handleFullscreenchange = () => {
  const isFullScreen = document.fullscreenElement ?? (document as VendorDocument).webkitFullscreenElement;
  if (isFullScreen) ScreenOrientationService.unlock();
  else ScreenOrientationService.lock();
};

interface VideoProps {
  /** A link to the video as users share it. */
  url?: string;
  hasMarginTop?: boolean;
}

export const Video = memo(({ url, hasMarginTop = false }: VideoProps) => {
  useEffect(() => {
    if (!isNative()) return;
    for (const event of fullScreenEvents) document.addEventListener(event, handleFullscreenchange);
    return () => {
      for (const event of fullScreenEvents) document.removeEventListener(event, handleFullscreenchange);
      ScreenOrientationService.lock();
    };
  }, []);

  return (
    <iframe
      className={`content-video ${hasMarginTop ? 'content-video--margin' : ''}`.trimEnd()}
      title="Uitleg-video"
      src={getVideoSource(url)}
      allowFullScreen
    />
  );
});
