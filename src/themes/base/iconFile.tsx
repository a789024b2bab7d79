import type { ReactNode } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { IconTile } from './IconTile';

/** The app's icon as a file of its own. */
export const iconFile = (icon: ReactNode) =>
  renderToStaticMarkup(
    // biome-ignore lint/a11y/noSvgWithoutTitle: a picture file, named where it is shown
    <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36">
      {icon}
    </svg>,
  );

/** The first letter of a name, for a customer without a mark. */
export const letterIcon = (name: string, ground: string, colour: string) => (
  <IconTile ground={ground} width={32} height={32}>
    <text
      x="16"
      y="27"
      fill={colour}
      fontFamily="sans-serif"
      fontSize="31"
      fontWeight="700"
      textAnchor="middle"
    >
      {name.charAt(0)}
    </text>
  </IconTile>
);
