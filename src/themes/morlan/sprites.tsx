/*
 * Draws three onboarding pictures by hand, as speech bubbles, a face and a book, and lets onTeal
 * set each on the same shaded disc. Three more come from shared glyphs drawn in the customer's ink
 * and framed by illustration. The drawings are plain constants in the 122 by 122 coordinates of
 * the disc, whose middle is 61 61, and may run past its rim because onTeal clips them.
 */
import type { ReactNode } from 'react';
import { badge, illustration } from '../base/frames';
import { bell, checkedList, houseUnderLens, phoneWithMessage, warningSign } from '../base/glyphs';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The accent-02 of look.ts, used for the discs, the notification badge and the lines of the
 * glyphs.
 */
const teal = '#3fb2a0';
const ink = { line: teal, paper: '#ffffff', accent: '#fbd323' };

/** A drawing on a teal disc with a light ring, shaded at the lower right. The id must be the picture's own. */
const onTeal = (id: string, title: string, drawing: ReactNode) =>
  sprite(
    122,
    122,
    <>
      <title>{title}</title>
      <clipPath id={id}>
        <circle cx="61" cy="61" r="58" />
      </clipPath>
      <circle cx="61" cy="61" r="61" fill="#fafafa" />
      <g clipPath={`url(#${id})`}>
        <path fill={teal} d="M0 0h122v122H0z" />
        <circle cx="78.5" cy="99.5" r="59.5" fill="#313131" opacity=".187" />
        {drawing}
      </g>
    </>,
  );

/**
 * The body runs from 19 to 90 across and 22 to 74 down, with the tip of the tail at 27 88. The two
 * paths below follow these numbers, so all three have to change together.
 */
const bubble = 'M25 22h59a6 6 0 0 1 6 6v40a6 6 0 0 1-6 6H41L27 88V74h-2a6 6 0 0 1-6-6V28a6 6 0 0 1 6-6z';
/**
 * Starts at 48, halfway between 22 and 74, and repeats the lower corners of the bubble so that the
 * shading does not stick out.
 */
const lowerHalf = 'M19 48h71v20a6 6 0 0 1-6 6H25a6 6 0 0 1-6-6z';
/**
 * A strip 2 units high along the bottom edge, joined to the whole tail, which makes the bubble
 * look thick.
 */
const tailAndRim = 'M19 66a6 6 0 0 0 6 6h59a6 6 0 0 0 6-6v2a6 6 0 0 1-6 6H41L27 88V74h-2a6 6 0 0 1-6-6z';

/**
 * The yellow bubble reuses the same three paths in mirror image: x becomes 126 - x, so 19 to 90
 * turns into 107 to 36, and everything moves down by 8. It comes first in order to lie behind the
 * white one. The shading goes over each body in black or grey at low opacity, so the same paths
 * suit both colours.
 */
const bubbles = (
  <>
    <g transform="translate(126 8) scale(-1 1)">
      <path fill="#fbd323" d={bubble} />
      <path fill="#343939" opacity=".103" d={lowerHalf} />
      <path opacity=".4" d={tailAndRim} />
    </g>
    <path fill="#ffffff" d={bubble} />
    <path fill="#ecf0f0" opacity=".83" d={lowerHalf} />
    <path opacity=".177" d={tailAndRim} />
    <path
      stroke="#000000"
      strokeWidth="4.4"
      strokeLinecap="round"
      d="M34.2 39h25.6M34.2 48h39.6M34.2 57h39.6"
    />
  </>
);

/**
 * The order of the shapes is the order of the layers: neck and shirt first, then ears, face and
 * hair, and the features last. Moving the face below the hair would cover the fringe. The strokes
 * of length .01 are dots, since round caps make them as wide as the stroke: 6.4 for the iris, 3
 * for the pupil and 1.4 for the glint. The shirt reaches the bottom edge at 122 and relies on the
 * clip of the disc to trim its corners.
 */
const youngMan = (
  <>
    <path fill="#e3976f" d="M49 84h24v22H49z" />
    <path fill="#bdf4ff" d="M16 122c2-16 14-21 33-24 3 8 21 8 24 0 19 3 31 8 33 24z" />
    <ellipse cx="35" cy="56" rx="5" ry="8" fill="#e3976f" />
    <ellipse cx="87" cy="56" rx="5" ry="8" fill="#e3976f" />
    <path fill="#f7b994" d="M36 40c0-14 50-14 50 0v20c0 18-13 32-25 32S36 78 36 60z" />
    <path
      fill="#583017"
      d="M34 52c-4-24 8-38 28-38 19 0 30 14 26 38l-4-2c0-10-4-15-9-17-10 4-24 4-31 0-4 4-6 8-6 17z"
    />
    <path
      stroke="#422512"
      strokeWidth="2.6"
      strokeLinecap="round"
      d="M42 46c3-2.5 8-2.5 11-.5M69 45.5c3-2 8-2 11 .5"
      fill="none"
    />
    <g fill="#ffffff">
      <ellipse cx="48" cy="53" rx="5.5" ry="3.8" />
      <ellipse cx="74" cy="53" rx="5.5" ry="3.8" />
    </g>
    <path stroke="#472f20" strokeWidth="6.4" strokeLinecap="round" d="M48 53h.01M74 53h.01" />
    <path stroke="#231f20" strokeWidth="3" strokeLinecap="round" d="M48 53h.01M74 53h.01" />
    <path stroke="#ffffff" strokeWidth="1.4" strokeLinecap="round" d="M49.2 51.8h.01M75.2 51.8h.01" />
    <path
      fill="#f6b08e"
      d="M38 63a6 5 0 0 0 12 0 6 5 0 0 0-12 0zM72 63a6 5 0 0 0 12 0 6 5 0 0 0-12 0zM57 65a4 3.5 0 0 0 8 0 4 3.5 0 0 0-8 0z"
    />
    <path
      stroke="#d18555"
      strokeWidth="1.4"
      strokeLinecap="round"
      fill="none"
      d="M56 66c1.5 2.5 8.5 2.5 10 0"
    />
    <path fill="#e0966e" d="M47 72.5c8 2 20 2 28 0-1 8-7 13-14 13s-13-5-14-13z" />
    <path fill="#473930" d="M49.5 74c7 1.5 16 1.5 23 0-1.5 6-6 9.5-11.5 9.5S51 80 49.5 74z" />
    <path fill="#ffffff" d="M50.5 74.2c7 1.3 14 1.3 21 0l-1.5 3.6c-6 1.2-12 1.2-18 0z" />
    <path fill="#edd6ff" opacity=".6" d="M51.5 76.5c6 1.2 13 1.2 19 0l-.5 1.3c-6 1.2-12 1.2-18 0z" />
  </>
);

/**
 * Both pages meet at the spine, x 62, and mirror each other around it. The lines of text come from
 * eight heights, each giving one stroke per page: 39 gives M29 38 on the left, ending at 57 41,
 * and M95 38 on the right, ending at 67 41. Each piece begins with an absolute M, so they can be
 * joined without a separator into one path of sixteen strokes.
 */
const openBook = (
  <>
    <path d="M22 37h80v54H22z" />
    <path
      fill="#c8cdd2"
      d="M24 84c14-4 28-3 38 4 10-7 24-8 38-4v3.5c-15-3-27-2-36 3.5a2.2 2.2 0 0 1-4 0c-9-5.5-21-6.5-36-3.5z"
    />
    <path
      fill="#ecf0f0"
      d="M24 32c14-4 28-3 38 4v52c-10-7-24-8-38-4zM100 32c-14-4-28-3-38 4v52c10-7 24-8 38-4z"
    />
    <path
      fill="none"
      stroke="#585c6e"
      strokeWidth="1.5"
      strokeLinecap="round"
      d={[39, 45, 51, 57, 63, 69, 75, 81]
        .map((y) => `M29 ${y - 1}c10-2 20-1 28 3M95 ${y - 1}c-10-2-20-1-28 3`)
        .join('')}
    />
    <path stroke="#c8cdd2" d="M62 36v52" />
  </>
);

/**
 * The first argument of onTeal becomes the id of a clip path, and url(#id) is looked up in the
 * whole page. Two inline pictures with the same id could therefore be clipped by each other's
 * circle, so a new picture needs an id of its own. The clip has radius 58 inside a disc of 61,
 * which leaves the light ring 3 units wide.
 */
export const sprites: SpriteMap = {
  notification: badge(teal, bell('#ffffff')),
  actionneeded: badge('#3c3c3c', warningSign('#ffffff')),
  onboardingcontact: onTeal('onboarding-contact', 'Onboarding-Contact', bubbles),
  onboardinghallo: onTeal('onboarding-hallo', 'Onboarding-Hallo', youngMan),
  onboardingnaslag: onTeal('onboarding-naslag', 'Onboarding-Naslag', openBook),
  customerlogo: sprite(
    164,
    50,
    <>
      <path fill="#3da2db" d="M26.5 0 53 22v10L26.5 10.5 0 32V22z" />
      <path fill="#3c3c3c" d="M26.5 17 41 31.5l-5 5-6-6V50h-7V30.5l-6 6-5-5z" />
      <path
        fill="#3c3c3c"
        d="M60 28.7h3.4v-12.1l4.9 10.9 4.9-10.9v12.1h3.4v-19.4h-3.4l-4.9 11-4.9-11h-3.4zM87.5 29c4.5 0 8.4-4.6 8.4-10 0-5.4-3.9-10-8.4-10-4.6 0-8.4 4.6-8.4 10 0 5.4 3.8 10 8.4 10zM87.5 25.2c-2.7 0-4.9-2.8-4.9-6.2 0-3.4 2.2-6.2 4.9-6.2 2.7 0 4.9 2.8 4.9 6.2 0 3.4-2.2 6.2-4.9 6.2zM111.5 15.9c0-3.9-2.6-6.6-6-6.6h-7.1v19.4h3.3v-6.3h2.1l3.6 6.3h3.9l-3.8-6.6c2.4-.9 4-3.2 4-6.2zM101.7 13.1h3.4c1.7 0 2.8 1.1 2.8 2.8 0 1.6-1.1 2.7-2.8 2.7h-3.4zM117.5 24.9v-15.6h-3.4v19.4h11.3v-3.8zM139.6 28.7h3.8l-6.5-19.4h-3.8l-6.4 19.4h3.8l1.1-3.4h6.8zM132.7 22.1l2.3-7 2.4 7zM145.6 28.7h3.4v-12.5l7.6 12.5h3.4v-19.4h-3.4v12.5l-7.6-12.5h-3.4zM140.6 49c.8 0 1.5-.6 1.5-1.3 0-.7-.7-1.3-1.5-1.3-.9 0-1.6.6-1.6 1.3 0 .7.7 1.3 1.6 1.3zM150.8 38.3c-1.7 0-3.2.8-3.9 1.8v-1.5h-2.2v10.2h2.2v-6.4c0-1.3 1.5-2.4 3.3-2.4 1.6 0 2.8 1.1 2.8 2.6v6.2h2.2v-6.5c0-2.4-1.8-4-4.4-4zM157.7 48.8h2.3v-13.8h-2.3z"
      />
      <path
        fill="#3da2db"
        d="M64.4 48.8h1.9l3.6-10.8 3.5 10.8h2l4.3-13.6h-2.1l-3.3 10.4-3.3-10.4h-2.2l-3.4 10.4-3.2-10.4h-2.2zM88.3 49c3.8 0 6.9-3.2 6.9-7 0-3.8-3.1-7-6.9-7-3.7 0-6.9 3.2-6.9 7 0 3.8 3.2 7 6.9 7zM88.3 47.2c-2.6 0-4.9-2.4-4.9-5.2 0-2.8 2.3-5.2 4.9-5.2 2.7 0 4.9 2.4 4.9 5.2 0 2.8-2.2 5.2-4.9 5.2zM97.6 48.8h2v-10.3l7.6 10.3h2v-13.6h-2v10.3l-7.6-10.3h-2zM121.9 37.1v-1.9h-9.8v13.6h9.8v-1.9h-7.8v-4.1h7.1v-1.9h-7.1v-3.8zM124.4 48.8h2v-10.3l7.6 10.3h2v-13.6h-2v10.3l-7.6-10.3h-2z"
      />
    </>,
  ),
  onboardingpassendaanbod: illustration('onboarding-passend-aanbod', '#fafafa', houseUnderLens(ink)),
  onboardingpushmeldingen: illustration('onboarding-pushmeldingen', '#fafafa', phoneWithMessage(ink)),
  onboardingvolgreacties: illustration('onboarding-volg-reacties', '#fafafa', checkedList(ink)),
};
