import { memo, type ReactNode, type SVGProps } from 'react';
import type { SpriteComponent } from './themeRecord';

type Length = number | `${number}px`;

/** A picture of fixed size; its artwork is drawn in a view box of the same size, unless told otherwise. */
export const sprite = (
  width: Length,
  height: Length,
  artwork: ReactNode,
  own?: SVGProps<SVGSVGElement>,
): SpriteComponent =>
  memo((props: SVGProps<SVGSVGElement>) => (
    // biome-ignore lint/a11y/noSvgWithoutTitle: whoever shows the picture names or hides it
    <svg
      xmlns="http://www.w3.org/2000/svg"
      width={width}
      height={height}
      viewBox={`0 0 ${Number.parseFloat(`${width}`)} ${Number.parseFloat(`${height}`)}`}
      overflow="visible"
      {...own}
      {...props}
    >
      {artwork}
    </svg>
  ));
