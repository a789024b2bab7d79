import { customerPictures } from '../base/customerPictures';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

const blue = '#17647f';
const sky = '#d3eaf3';
const sun = '#f2b84b';
const ink = { line: blue, paper: '#ffffff', accent: sun };

/** An H that is a house, 36 by 36: the app's icon too. */
export const icon = (
  <>
    <rect width="36" height="36" rx="9" fill={blue} />
    <g fill="none" strokeWidth="3.2" strokeLinecap="round" strokeLinejoin="round">
      <path stroke={sun} d="M12 21.5h12" />
      <path stroke="#ffffff" d="M7 16.5 18 7.5l11 9M12 13.5V28M24 13.5V28" />
    </g>
  </>
);

/** The name in lines, 109 wide, on a base line at 27. It takes the colour of the text around it. */
const wordMark = (
  <path
    fill="none"
    stroke="currentColor"
    strokeWidth="3"
    strokeLinecap="round"
    strokeLinejoin="round"
    d="M0 6v21M0 19a6 6 0 0 1 12 0v8M33 13v14M33 20a7 7 0 1 1-14 0 7 7 0 0 1 14 0M40 6v21M46 13l6.5 14L59 13M64 20h14a7 7 0 1 0-2.6 5.4M85 13v14M85 19a6 6 0 0 1 7-6M98 13v14M98 19a6 6 0 0 1 12 0v8"
  />
);

export const sprites: SpriteMap = {
  ...customerPictures(ink, sky, '#b4442a'),
  customerlogo: sprite(
    160,
    160,
    <>
      <g transform="translate(35 8) scale(2.5)">{icon}</g>
      <g transform="translate(14 108) scale(1.2)">{wordMark}</g>
    </>,
  ),
  logoheader: sprite(
    160,
    36,
    <>
      {icon}
      <g transform="translate(47 0)">{wordMark}</g>
    </>,
  ),
};
