import { parseAddress } from '@/app/browser/parseAddress';

/** A video's number, and the key without which an unlisted one doesn't play. */
const vimeo = /vimeo\.com\/(?:[a-z]+\/)*(\d{6,11})(?:\/(\w+))?\/?(?:[?#].*)?$/;

const toPlayer = (url: string) => {
  if (url.includes('youtube.com')) {
    const video = parseAddress(url)?.searchParams.get('v');
    // A link without a video may lead to the player already.
    return video ? `https://www.youtube.com/embed/${encodeURIComponent(video)}` : url;
  }
  if (url.includes('youtu.be')) return url.replace('youtu.be', 'www.youtube.com/embed');
  if (url.includes('vimeo.com')) {
    const [, video, key = parseAddress(url)?.searchParams.get('h')] = vimeo.exec(url) ?? [];
    return video && `https://player.vimeo.com/video/${video}${key ? `?h=${encodeURIComponent(key)}` : ''}`;
  }
  return url;
};

/** The address of a player that shows the video of a link, if it can be shown. */
export const getVideoSource = (url: string | undefined) => {
  const source = url && toPlayer(url);
  return source && /^https?:\/\//i.test(source) ? source : undefined;
};
