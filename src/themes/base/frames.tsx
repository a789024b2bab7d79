import type { ReactNode } from 'react';
import { sprite } from './sprite';

interface Shadow {
  /** The filter's region, measured in the shape's own box. */
  x: string;
  y: string;
  width: string;
  height: string;
  down?: number;
  blur?: number;
}

const softShadow = { x: '-28.7%', y: '-18.5%', width: '157.5%', height: '157.5%' };
const disc = <circle cx="79.5" cy="79.5" r="63.5" />;

/** A shape over its own soft shadow. Both ids must be the picture's own. */
export const ground = (
  [shapeId, shadowId]: [string, string],
  fill: string,
  shape: ReactNode = disc,
  { down = 13, blur = 9, ...region }: Shadow = softShadow,
) => (
  <>
    <defs>
      <g id={shapeId}>{shape}</g>
      <filter id={shadowId} {...region}>
        <feMorphology in="SourceAlpha" operator="dilate" radius="1" />
        <feOffset dy={down} />
        <feGaussianBlur stdDeviation={blur} />
        <feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 0.0679023583 0" />
      </filter>
    </defs>
    <use href={`#${shapeId}`} filter={`url(#${shadowId})`} />
    <use href={`#${shapeId}`} fill={fill} />
  </>
);

/** An onboarding picture: a drawing on a disc, or another shape, with a soft shadow. The id must be the picture's own. */
export const illustration = (
  id: string,
  fill: string,
  drawing: ReactNode,
  shape?: ReactNode,
  shadow?: Shadow,
) =>
  sprite(
    160,
    160,
    <>
      {ground([`${id}-a`, `${id}-b`], fill, shape, shadow)}
      {drawing}
    </>,
  );

/** An onboarding picture on a white disc and a pale one over it, which doubles the shadow. */
export const onTwoDiscs = (id: string, drawing: ReactNode) =>
  sprite(
    160,
    160,
    <>
      {ground([`${id}-a`, `${id}-b`], '#FFF')}
      {ground([`${id}-c`, `${id}-d`], '#FAFAFA')}
      {drawing}
    </>,
  );

/** A drawing made for a disc of 160 by 160, at another size and place. */
export const scaled = (scale: number, drawing: ReactNode, [x, y]: [x: number, y: number] = [80, 80]) => (
  <g transform={`translate(${x} ${y}) scale(${scale}) translate(-79.5 -79.5)`}>{drawing}</g>
);

/** An onboarding picture on a small pale disc. */
export const medallion = (id: string, drawing: ReactNode) =>
  illustration(id, '#fafafa', scaled(0.68, drawing), <circle cx="80" cy="80" r="53" />, {
    x: '-29.2%',
    y: '-18.9%',
    width: '158.5%',
    height: '158.5%',
    down: 11,
    blur: 7.5,
  });

/** An onboarding picture on a tall tile with round corners. */
export const tile = (id: string, { x = 19, y = 17, radius = 51, fill = '#ffffff' }, drawing: ReactNode) =>
  illustration(id, fill, drawing, <rect x={x} y={y} width="123" height="125" rx={radius} />, {
    x: '-25.2%',
    y: '-16%',
    width: '150.4%',
    height: '149.6%',
    down: 11,
    blur: 7.5,
  });

const framedShapes = {
  disc: {
    shape: <circle cx="80" cy="80" r="63.5" />,
    shadow: { x: -3.5, y: 9.5, width: 167, height: 167 },
  },
  tile: {
    shape: <rect x="18.5" y="17.5" width="123" height="125" rx="32" />,
    shadow: { x: -1.5, y: 10.5, width: 163, height: 165 },
  },
};

/** An onboarding picture on a pale shape, cut off at its edges. The mark ends all its ids. */
export const framedIllustration = (
  mark: string,
  drawing: ReactNode,
  frame: keyof typeof framedShapes = 'disc',
) =>
  sprite(
    160,
    160,
    <>
      <defs>
        <clipPath id={`clip0_${mark}`}>
          <rect width="160" height="160" />
        </clipPath>
        <filter
          id={`filter0_d_${mark}`}
          {...framedShapes[frame].shadow}
          filterUnits="userSpaceOnUse"
          colorInterpolationFilters="sRGB"
        >
          <feMorphology in="SourceAlpha" operator="dilate" radius="2" />
          <feOffset dy="13" />
          <feGaussianBlur stdDeviation="9" />
          <feComposite in2="SourceAlpha" operator="out" />
          <feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 0.07 0" />
          <feBlend in="SourceGraphic" />
        </filter>
      </defs>
      <g clipPath={`url(#clip0_${mark})`}>
        <g fill="#FAFAFA" filter={`url(#filter0_d_${mark})`}>
          {framedShapes[frame].shape}
        </g>
        {drawing}
      </g>
    </>,
  );

/** A small picture: a drawing on a plain disc. */
export const badge = (
  fill: string,
  drawing: ReactNode,
  [x, y]: [x: number, y: number] = [40, 40],
  title?: string,
) =>
  sprite(
    80,
    80,
    <>
      {title && <title>{title}</title>}
      <g transform={`translate(${x - 40} ${y - 40})`}>
        <circle cx="40" cy="40" r="23.5" fill={fill} />
        {drawing}
      </g>
    </>,
  );
