/*
 * Shows portal pictures without their fixed size, handing margin and ratio to the stylesheet as
 * custom properties. The ratio is read from the original html, before the size attributes are
 * removed.
 */
import { LinkService } from '@/app/browser/linkService';
import { ImageOrient } from '@/app/content/contentTypes';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import './DynamicImage.css';

/**
 * An auto margin takes the free room: on the left it pushes the picture right, on both sides it
 * centers it.
 */
const getImgMarginFromImageOrient = (imageorient: ImageOrient) => {
  switch (imageorient) {
    case ImageOrient.Right:
      return '0 0 0 auto';
    case ImageOrient.Left:
      return undefined;
    default:
      return '0 auto';
  }
};

const sizeAttribute = /\s(?:width|height)=(?:"[^"]*"|'[^']*')/gi;

/** The room of a picture that is still to come. */
const getRatio = (html: string) => {
  // For width="640" height="480" the result is "auto 640 / 480"; if either is missing there is no
  // ratio.
  const width = html.match(/\swidth=["'](\d+)/i)?.[1];
  const height = html.match(/\sheight=["'](\d+)/i)?.[1];
  return width && height && `auto ${width} / ${height}`;
};

interface DynamicImageProps {
  html?: string;
  imageorient?: ImageOrient;
}

/** Pictures of the portal, as wide as their place allows. */
export const DynamicImage = ({ html = '', imageorient = ImageOrient.Center }: DynamicImageProps) => (
  <div
    className="content-picture"
    style={{
      '--picture-margin': getImgMarginFromImageOrient(imageorient),
      '--picture-ratio': getRatio(html),
    }}
  >
    <SafeHtml html={LinkService.forceExternalInHtml(html.replace(sizeAttribute, ''))} />
  </div>
);
