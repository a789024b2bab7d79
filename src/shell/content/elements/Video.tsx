import { memo, useEffect, useState } from 'react';
import { useFullScreen } from '@/app/device/useFullScreen';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { getVideoSource } from './videoSource';
import './Video.css';

interface VendorDocument extends Document {
  webkitFullscreenElement?: Element | null;
}

const fullScreenEvents = ['fullscreenchange', 'webkitfullscreenchange'];

interface VideoProps {
  /** A link to the video as users share it. */
  url?: string;
  hasMarginTop?: boolean;
}

export const Video = memo(({ url, hasMarginTop = false }: VideoProps) => {
  const isInView = usePageIsInView();
  const [isFullScreen, setFullScreen] = useState(false);
  useFullScreen(isFullScreen, () => document.exitFullscreen());
  useEffect(() => {
    const follow = () =>
      setFullScreen(
        Boolean(document.fullscreenElement ?? (document as VendorDocument).webkitFullscreenElement),
      );
    for (const event of fullScreenEvents) document.addEventListener(event, follow);
    return () => {
      for (const event of fullScreenEvents) document.removeEventListener(event, follow);
    };
  }, []);

  const className = `content-video ${hasMarginTop ? 'content-video--margin' : ''}`.trimEnd();
  // Behind another page it would sound on, and could take the focus there.
  if (!isInView) return <div className={className} />;
  return (
    <iframe
      className={className}
      title="Uitleg-video"
      src={getVideoSource(url)}
      // Whatever page it is, it can't take the app's place.
      sandbox="allow-forms allow-scripts allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      allowFullScreen
    />
  );
});
