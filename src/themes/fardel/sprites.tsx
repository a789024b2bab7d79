/*
 * Builds one emblem out of coloured feathers and a bird, then reuses it at three scales: in the
 * app icon, in the welcome picture and beside the lettering of the header logo. The other pictures
 * start from the shared set on discs, with the status badges replaced by this customer's own.
 * Within the emblem paint order matters, as the translucent feathers overlap and the bird has to
 * lie on top.
 */
import { badge, illustration } from '../base/frames';
import { bell, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { picturesOnDiscs } from '../base/onboardingPictures';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

const blue = '#2A358C';

/**
 * Fill and outline travel together because the same feather is drawn twice, by vane and by quill.
 */
type Feather = [fill: string, shape: string];
const green: Feather = ['#9DC41A', 'M17.5 25C9 24 3.5 17 3 7.5 11.5 8.5 17.5 15 17.5 25z'];
const orange: Feather = ['#F39200', 'M19 24c-6.5-7-7-16-3-24 6 5.5 8 15 3 24z'];
const lightBlue: Feather = ['#36A9E1', 'M20 24c-1.5-9 1-17.5 7-22 4 7.5 1.5 17-7 22z'];
const purple: Feather = ['#AD69A8', 'M18 28.5C12 31 3.5 29.5 0 22c6-3 14-1.5 18 6.5z'];

/**
 * The opacity lets overlapping feathers shine through one another.
 */
const vane = ([fill, shape]: Feather) => <path fill={fill} opacity=".56" d={shape} />;
/**
 * Shrinks the feather to .6 about the point (19, 26), near where the feathers meet, so the small
 * copy stays rooted there. The purple feather's point (0, 22) lands on (7.6, 23.6), as 19 − .6 ×
 * 19 and 26 − .6 × 4.
 */
const quill = ([fill, shape]: Feather) => (
  <path fill={fill} transform="translate(19 26) scale(.6) translate(-19 -26)" d={shape} />
);

/** The customer's emblem, 32.7 by 31: a bird before a fan of feathers. */
const emblem = (
  <>
    {vane(green)}
    {quill(green)}
    {vane(orange)}
    {vane(lightBlue)}
    {quill(orange)}
    {quill(lightBlue)}
    {vane(purple)}
    {quill(purple)}
    <path
      fill={blue}
      d="M7 31c9 0 14-3.5 15.5-10 1-4.5 0-12 4.5-13.5 2-.7 3.5.4 3.9 1.8l1.8 1.4-2.2.6c-2 .8-2.5 3-2.3 6.2C28.8 26 22 31 7 31z"
    />
  </>
);

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={32.7} height={31}>
    {emblem}
  </IconTile>
);

/**
 * The shared set is spread first so that the entries below it win on an equal key. In the welcome
 * picture the emblem grows to 73.6 by 69.75 and, moved by (43, 45), ends up centred close to (80,
 * 80). In the header it runs from 91.5 to 124.2, just inside the 125 given to onPlate; widen that
 * number if the emblem moves right.
 */
export const sprites: SpriteMap = {
  ...picturesOnDiscs({ line: blue, paper: '#FAFAFA' }),
  notification: badge(blue, bell('#FFF')),
  actionneeded: badge('#B93A00', warningSign('#FFF')),
  onboardinghallo: illustration(
    'onboarding-hallo',
    '#FAFAFA',
    <g transform="translate(43 45) scale(2.25)">{emblem}</g>,
  ),
  logoheader: sprite(
    188,
    36,
    <>
      <g transform="translate(91.5)">{emblem}</g>
      <path
        fill={blue}
        d="M0 35.6l2.6-12.8h-2.2l.7-3.3 2.2-.2 .2-1.1q.3-1.6 1.1-3 .8-1.4 2.1-2.2 1.3-.8 3.1-.8 1 0 1.9.2 .9.3 1.6.7l-1.4 3.1q-.3-.2-.7-.3-.5-.1-.9-.1-.9 0-1.5.5-.5.4-.8 1.8l-.2 1.2h2.8l-.7 3.5h-2.9l-2.5 12.8zM15.2 36q-2.1 0-3.4-1.6-1.2-1.5-1.2-4.4 0-2.3.7-4.3 .7-2 2-3.6 1.2-1.5 2.8-2.3 1.5-.9 3.2-.9 1.1 0 2.1.6 1 .6 1.5 1.6l.7-1.8h3.6l-3.2 16.3h-3.7l.1-2.1h-.1q-1.1 1.1-2.5 1.8-1.3.7-2.6.7zM17.2 32.3q.8 0 1.7-.5 1-.5 1.7-1.9l1.2-5.8q-.4-.8-1-1.1-.6-.4-1.2-.4-.8 0-1.6.5-.8.5-1.4 1.5-.7.9-1 2.1-.3 1.3-.3 2.7 0 1.5.5 2.2 .5.7 1.4.7zM28.2 35.6l3.3-16.3h3.6l-.2 3.2h.1q1-1.5 2.3-2.6 1.3-1 2.7-1 .6 0 1 .1 .4.1.7.3l-1.5 3.8q-.3-.2-.8-.2-.4 0-.8 0-1.1 0-2.1.8-1 .7-2 2.5l-1.8 9.4zM46 36q-2.2 0-3.4-1.6-1.2-1.5-1.2-4.4 0-2.3.7-4.3 .7-2 1.9-3.6 1.3-1.5 2.8-2.3 1.6-.9 3.3-.9 1.1 0 2 .6 .8.5 1.3 1.4h.1l.4-3.1 1-5.2h4.5l-4.7 23h-3.6l.1-2.1h-.1q-1.1 1.1-2.5 1.8-1.4.7-2.6.7zM47.9 32.3q.9 0 1.8-.5 .9-.5 1.7-1.9l1.2-5.8q-.4-.8-1-1.1-.6-.4-1.2-.4-.9 0-1.6.5-.8.6-1.5 1.5-.6.9-.9 2.1-.4 1.3-.4 2.8 0 1.4.5 2.1 .5.7 1.4.7zM66.2 36q-3.1 0-5-1.9-2-1.8-2-5.1 0-2.2.9-4.1 .8-1.8 2.1-3.2 1.3-1.3 2.9-2 1.6-.8 3.2-.8 2 0 3.1.9 1.2.8 1.7 2.1 .5 1.4.5 3.1 0 .8-.1 1.6-.1.7-.3 1.3-.2.6-.3.9h-9.4q.1 1.4.5 2.1 .5.9 1.3 1.3 .8.3 1.9.3 .8 0 1.6-.3 .9-.2 1.5-.7l1.5 2.7q-1 .8-2.4 1.3-1.5.5-3.2.5zM63.9 25.7h5.9q.1-.2.1-.4 .1-.2.1-.5 0-.7-.2-1.2-.3-.5-.7-.9-.5-.3-1.3-.3-.7 0-1.4.3-.7.4-1.4 1.1-.6.7-1.1 1.9zM79.4 36q-2 0-2.8-.9-.8-.8-.8-2.3 0-.4.1-.9 0-.5.1-1.1l3.7-18.2h4.5l-3.7 18.4q0 .2-.1.4 0 .2 0 .3 0 .7.6.7 .1 0 .2-.1 .1 0 .3 0l.2 3.2q-.5.2-1.1.3-.5.2-1.2.2z"
      />
    </>,
    onPlate(125),
  ),
};
