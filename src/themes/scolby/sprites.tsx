/*
 * Draws the pictures of this theme and exports an icon for the app. Most onboarding pictures go
 * through onTile, which stacks a disc, a rounded tile with shadows and then the glyph. The glyph
 * stays outside the filtered group, so it casts no shadow from that filter. The id given to onTile
 * becomes the stem of five ids, from -a to -e; url(#…) looks ids up in the whole page, so two
 * pictures with the same stem could pick up each other's filter.
 */
import type { ReactNode } from 'react';
import { badge, ground } from '../base/frames';
import { bell, euroCoin, hammerAndWrench, speechBubbles, towerBlocks, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The line colour of the onboarding glyphs; the emblem and the badges have their own values.
 */
const blue = '#0092DA';
/**
 * Only glyphs with a filled inside take this pair; towerBlocks and hammerAndWrench get just the
 * blue.
 */
const ink = { line: blue, paper: '#FFF' };

/** The disc below the tile shows in its shadow only; the tile casts a close and a wide one. */
const onTile = (id: string, drawing: ReactNode) =>
  sprite(
    160,
    160,
    <>
      {ground([`${id}-a`, `${id}-b`], '#FAFAFA')}
      <defs>
        <filter id={`${id}-e`} x="-10%" y="-10%" width="120%" height="120%">
          <feDropShadow dx="0" dy="2" stdDeviation="2" floodOpacity=".5" />
        </filter>
      </defs>
      <g filter={`url(#${id}-e)`}>
        {ground([`${id}-c`, `${id}-d`], '#FFF', <rect x="16" y="16" width="127" height="127" rx="40" />)}
      </g>
      {drawing}
    </>,
  );

/** The customer's emblem, 34 by 34. */
const emblem = (
  <>
    <path fill="#1D4591" d="M0 0h34v34H0z" />
    <path fill="#FDDD10" d="M19 2.5c6.5 1.5 11 6 12 12.5H19zM3 27.5h28V31H3z" />
    <path
      fill="#FFF"
      d="M5.1 23.78c1.14 0 1.89-.67 1.89-1.71 0-1.16-.89-1.46-1.7-1.7-.62-.19-.88-.28-.88-.56 0-.3.27-.49.62-.49 .43 0 .94.23 1.35.54l.49-.96c-.52-.39-1.17-.66-1.84-.66-1.09 0-1.81.72-1.81 1.72 0 1.05.73 1.34 1.7 1.61 .5.14.88.28.88.62 0 .31-.24.49-.68.49-.49 0-1.1-.25-1.59-.64l-.53.94c.57.51 1.36.8 2.1.8zM9.98 23.78c.77 0 1.41-.36 1.86-.93l-.87-.84c-.23.31-.61.51-.98.51-.68 0-1.26-.7-1.26-1.53 0-.8.58-1.49 1.26-1.49 .36 0 .73.19.95.49l.87-.85c-.44-.55-1.07-.9-1.81-.9-1.39 0-2.55 1.26-2.55 2.77 0 1.5 1.16 2.77 2.53 2.77zM14.76 23.78c1.39 0 2.53-1.25 2.53-2.77 0-1.53-1.14-2.77-2.53-2.77-1.4 0-2.54 1.24-2.54 2.77 0 1.52 1.14 2.77 2.54 2.77zM14.76 22.52c-.71 0-1.28-.69-1.28-1.51 0-.83.57-1.51 1.28-1.51 .7 0 1.27.68 1.27 1.51 0 .82-.57 1.51-1.27 1.51zM18.07 23.66h1.32v-7.16h-1.32zM23.38 18.24c-.65 0-1.19.33-1.56.87v-2.61h-1.32v7.16h1.32v-.75c.37.54.91.87 1.56.87 1.24 0 2.13-1.15 2.13-2.77 0-1.62-.89-2.77-2.13-2.77zM23 22.52c-.7 0-1.18-.62-1.18-1.51 0-.89.48-1.51 1.18-1.51 .72 0 1.24.62 1.24 1.51 0 .89-.52 1.51-1.24 1.51zM27.42 25.5c.74 0 1.32-.54 1.68-1.58l1.9-5.56h-1.34l-1.15 3.72-1.22-3.72h-1.36l1.93 5.35-.13.31c-.12.24-.34.36-.58.36-.15 0-.4-.09-.61-.23l-.28 1.02c.31.2.77.33 1.16.33z"
    />
  </>
);

/** For the app itself. */
export const icon = (
  <IconTile ground="#1D4591" width={34} height={34}>
    {emblem}
  </IconTile>
);

/**
 * The emblem is one element reused at several sizes, which works because it holds no ids that
 * would repeat. On the welcome picture, 34 times 4.588 is 156, and the shift of 2 leaves an equal
 * margin on each side of 160. In the header it keeps its own size: a shift of 1 centres 34 in the
 * white square of 36. A change to the emblem's box therefore means new numbers in both places, and
 * in the width and height of the icon. The header name is white and has no plate of its own, so it
 * needs a darker ground behind it.
 */
export const sprites: SpriteMap = {
  notification: badge('#003D8D', bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge('#F07D00', warningSign('#3A3A3A'), [38.5, 42.5]),
  onboardingcontact: onTile('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: sprite(
    160,
    160,
    <>
      <path fill="#FFF" d="M0 0h160v160H0z" />
      <g transform="translate(2 2) scale(4.588)">{emblem}</g>
    </>,
    { background: '#fff' },
  ),
  onboardingnaslag: onTile('onboarding-woonzaken', towerBlocks(blue)),
  logoheader: sprite(
    188,
    36,
    <>
      <path fill="#FFF" d="M0 0h36v36H0z" />
      <g transform="translate(1 1)">{emblem}</g>
      <path
        fill="#FFF"
        d="M51.9 27c3.7 0 6.2-1.9 6.2-4.9 0-3.4-2.9-4.2-5.6-4.9-2-.6-2.9-.8-2.9-1.6 0-.9.9-1.5 2.1-1.5 1.4 0 3.1.7 4.4 1.6l1.6-2.8c-1.7-1.1-3.8-1.9-6-1.9-3.6 0-6 2.1-6 5 0 3 2.4 3.9 5.6 4.6 1.6.5 2.9.9 2.9 1.8 0 .9-.8 1.5-2.2 1.5-1.7 0-3.7-.8-5.3-1.9l-1.7 2.7c1.9 1.5 4.5 2.3 6.9 2.3zM67.9 27c2.6 0 4.7-1 6.2-2.7l-2.9-2.4c-.8.9-2 1.5-3.2 1.5-2.3 0-4.2-2-4.2-4.4 0-2.4 1.9-4.3 4.2-4.3 1.1 0 2.4.5 3.1 1.4l2.9-2.5c-1.5-1.6-3.6-2.6-6-2.6-4.6 0-8.4 3.7-8.4 8 0 4.4 3.8 8 8.3 8zM83.6 27c4.6 0 8.4-3.6 8.4-8 0-4.4-3.8-8-8.4-8-4.6 0-8.3 3.6-8.3 8 0 4.4 3.7 8 8.3 8zM83.6 23.4c-2.3 0-4.2-2-4.2-4.4 0-2.4 1.9-4.3 4.2-4.3 2.3 0 4.2 1.9 4.2 4.3 0 2.4-1.9 4.4-4.2 4.4zM94.5 26.7h4.3v-20.7h-4.3zM112 11c-2.2 0-4 1-5.2 2.5v-7.5h-4.3v20.7h4.3v-2.2c1.2 1.6 3 2.5 5.2 2.5 4 0 7-3.3 7-8 0-4.7-3-8-7-8zM110.7 23.4c-2.3 0-3.9-1.8-3.9-4.4 0-2.5 1.6-4.3 3.9-4.3 2.4 0 4.1 1.8 4.1 4.3 0 2.6-1.7 4.4-4.1 4.4zM125.2 32c2.5 0 4.4-1.6 5.6-4.6l6.2-16h-4.4l-3.8 10.7-4-10.7h-4.5l6.4 15.4-.4.9c-.4.7-1.2 1.1-1.9 1.1-.6 0-1.3-.3-2.1-.7l-.9 3c1.1.5 2.6.9 3.8.9z"
      />
    </>,
  ),
  onboardinghuur: onTile('onboarding-geldzaken', euroCoin(ink)),
  onboardingreparatie: onTile('onboarding-reparatie', hammerAndWrench(blue)),
};
