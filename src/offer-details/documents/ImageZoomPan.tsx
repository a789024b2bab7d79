import { loadPicture } from '@/housing/advert/loadPicture';
import { Answer } from '@/shell/ui/Answer';
import './documents.css';
import { useFile } from './useFile';
import { ZoomPan } from './ZoomPan';

/** A picture that can be looked at closely. */
export const ImageZoomPan = ({ src, alt }: { src: string; alt: string }) => (
  <Answer query={useFile(loadPicture, src)}>
    {(address) => (
      <ZoomPan>
        <img src={address} alt={alt} className="documents__page" />
      </ZoomPan>
    )}
  </Answer>
);
