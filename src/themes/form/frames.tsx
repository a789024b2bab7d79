import type { ReactNode } from 'react';
import { sprite } from './sprite';

/** An onboarding picture: a drawing on a disc with a soft shadow. The id must be the picture's own. */
export const illustration = (id: string, disc: string, drawing: ReactNode) =>
  sprite(
    160,
    160,
    <>
      <defs>
        <circle id={`${id}-a`} cx="79.5" cy="79.5" r="63.5" />
        <filter id={`${id}-b`} x="-28.7%" y="-18.5%" width="157.5%" height="157.5%">
          <feMorphology in="SourceAlpha" operator="dilate" radius="1" />
          <feOffset dy="13" />
          <feGaussianBlur stdDeviation="9" />
          <feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 0.0679023583 0" />
        </filter>
      </defs>
      <use href={`#${id}-a`} filter={`url(#${id}-b)`} />
      <use href={`#${id}-a`} fill={disc} />
      {drawing}
    </>,
  );

/** A small picture: a drawing on a plain disc. */
export const badge = (disc: string, drawing: ReactNode) =>
  sprite(
    80,
    80,
    <>
      <circle cx="40" cy="40" r="23.5" fill={disc} />
      {drawing}
    </>,
  );
