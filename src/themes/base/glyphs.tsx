/*
 * Draws line pictures as SVG groups for discs of 80 or 160 units. Each drawing hands its shapes to
 * `lines`, which sets stroke and round ends once for the group. SVG paints in document order, so a
 * filled shape must come after what it is to cover; `twoVoices` and `hammerAndWrench`, which have
 * no fills, leave gaps in the farther outline instead. `houseAndFlats` calls `windows`, a constant
 * declared below it, so it cannot be called before this module has loaded.
 */
import type { ReactNode } from 'react';

export interface Ink {
  line: string;
  /** What lies behind the drawing; nearer shapes cover farther ones with it. */
  paper: string;
  /** Fills the one part that draws the eye. */
  accent?: string;
  /** Of the lines. */
  width?: number;
}

/**
 * Children inherit these values unless they set their own, so a closed shape without a fill stays
 * see-through. The round caps also turn a stroke of hardly any length, such as `v.1`, into a dot.
 */
export const lines = (width: number, color: string, children: ReactNode) => (
  <g fill="none" stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round">
    {children}
  </g>
);

/* For discs of 80 by 80. */

export const bell = (color: string) =>
  lines(
    2,
    color,
    <path d="M40 27.5v2.5M30 48c2.5-2.5 3-5.5 3-11a7 7 0 0 1 14 0c0 5.5.5 8.5 3 11zM37 52a3.2 3.2 0 0 0 6 0" />,
  );

export const warningSign = (color: string) =>
  lines(2.2, color, <path d="M40 27.5 53 49.5H27zM40 35.5v6M40 45.5v.1" />);

/* For discs of 160 by 160. */

const usual = 3.875;

/** A drawing 62 across, at 80. */
export const enlarged = (drawing: ReactNode) => (
  <g transform="translate(80 80) scale(1.29) translate(-80 -80)">{drawing}</g>
);

/**
 * The right bubble comes first, so that the fill of the left one hides its corner where they
 * overlap, from 74 to 94 across and 67 to 81 down.
 */
export const speechBubbles = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <path
        fill={accent}
        d="M82 67h28a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-1v10l-11-10H82a8 8 0 0 1-8-8V75a8 8 0 0 1 8-8z"
      />
      <path
        fill={paper}
        d="M50 47h36a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8H63L52 91V81h-2a8 8 0 0 1-8-8V55a8 8 0 0 1 8-8z"
      />
    </>,
  );

export const house = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <path d="M99 60V50h8v17" />
      <path fill={paper} d="M52 76v34h55V76L79.5 52z" />
      <path d="M44 82.5 79.5 51 115 82.5" />
      <path fill={accent} d="M71 110V92a8.5 8.5 0 0 1 17 0v18z" />
    </>,
  );

/** The flats show three windows on the right, and on the left those that the house leaves in sight. */
export const houseAndFlats = (
  { line, paper, accent = paper, width = usual }: Ink,
  windowsOnTheLeft: 1 | 2 = 1,
) =>
  lines(
    width,
    line,
    <>
      <path fill={paper} d="M75 110V54a4 4 0 0 1 4-4h33a4 4 0 0 1 4 4v56z" />
      <path
        strokeWidth={0.8 * width}
        d={windows(84.5, 60, 1, windowsOnTheLeft, 15, 6) + windows(100, 60, 1, 3, 15, 6)}
      />
      <path fill={paper} d="M48 88v22h38V88L67 72z" />
      <path d="M42 93 67 71l25 22" />
      <path fill={accent} d="M61.5 92h11v9h-11z" />
    </>,
  );

/**
 * Half the stroke lies outside the radius. Taking that half off keeps the coin 62 across at any
 * width: 3.875 gives a radius of 29.0625 and an outer edge at 31.
 */
export const euroCoin = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <circle fill={accent} cx="80" cy="80" r={31 - width / 2} />
      <path d="M92 67.5a16.5 16.5 0 1 0 0 24M61 76h22M61 84h19" />
    </>,
  );

/**
 * Both tools are drawn upright around 0,0, then moved and turned 45 degrees either way. The
 * screwdriver comes second, so its fills hide the wrench where they cross.
 */
export const tools = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <g transform="translate(79.5 79.5) rotate(45)">
        <path
          fill={paper}
          d="M-5.5-16V30a5.5 5.5 0 0 0 11 0V-16A13 13 0 0 0 6-39.5V-27H-6v-12.5A13 13 0 0 0-5.5-16zM0 30v.1"
        />
      </g>
      <g transform="translate(79.5 79.5) rotate(-45)">
        <path fill={paper} d="M-2.5 6v-30l-2-5 1-9h7l1 9-2 5V6z" />
        <path
          fill={accent}
          d="M-8 13a7 7 0 0 1 7-7h2a7 7 0 0 1 7 7v18a7 7 0 0 1-7 7h-2a7 7 0 0 1-7-7zM0 15v14"
        />
      </g>
    </>,
  );

/**
 * The handle is 8 wide whatever `width` says. It starts about 32.5 from the centre of the lens and
 * its round cap reaches back to 28.5, inside the rim at 29, so the circle must follow to cover
 * that end.
 */
export const houseUnderLens = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <path strokeWidth="8" d="M98 98l14 14" />
      <circle fill={paper} cx="75" cy="75" r="29" />
      <path fill={accent} d="M64 75v14h22V75l-11-9.5z" />
      <path d="M58.5 78.5 75 64.5l16.5 14" />
    </>,
  );

export const phoneWithMessage = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <rect fill={paper} x="52" y="45" width="40" height="70" rx="8" />
      <path d="M68 106h8" />
      <path
        fill={accent}
        d="M80 56h30a7 7 0 0 1 7 7v14a7 7 0 0 1-7 7H91l-9 8v-8h-2a7 7 0 0 1-7-7V63a7 7 0 0 1 7-7z"
      />
      <path d="M83 66h24M83 74h14" />
    </>,
  );

export const checkedList = ({ line, paper, accent = paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <rect fill={paper} x="51" y="50" width="57" height="64" rx="7" />
      <rect fill={accent} x="68" y="44" width="23" height="12" rx="4" />
      <path d="M60 70l3.5 3.5 6-6.5M60 85l3.5 3.5 6-6.5M78 71h21M78 86h21M78 101h14M62 101h5" />
    </>,
  );

/**
 * An `accent` in the ink has no effect here, nor in `ringingBell` and `route`.
 */
export const books = ({ line, paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <path fill={paper} d="M51 49.5h13V107H51zM64 56h14v51H64zM80.5 62l12.5-3.5L105.5 103 93 106.5z" />
      <path d="M48 110h63M56 59h3M69 66h4M87 71l3-.8" />
    </>,
  );

export const ringingBell = ({ line, paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <path fill={paper} d="M57 99c6-6 7-13 7-23a15.5 15.5 0 0 1 31 0c0 10 1 17 7 23z" />
      <path d="M79.5 50v10M72.5 105.5a7.5 7.5 0 0 0 14 0" />
      <path d="M53 63q-3.5 7-3.5 14M44.5 57Q39.5 67 39.5 77M106 63q3.5 7 3.5 14M114.5 57q5 10 5 20" />
    </>,
  );

/** From one point by way of another to the third. */
export const route = ({ line, paper, width = usual }: Ink) =>
  lines(
    width,
    line,
    <>
      <path d="M63 104h27M83 97l7 7-7 7M104 96c0-11-6-16-16-16H70c-14 0-14-25 0-25h20M83 48l7 7-7 7" />
      <path
        fill={paper}
        d="M48.5 104a7 7 0 1 0 14 0 7 7 0 1 0-14 0zM97 104a7 7 0 1 0 14 0 7 7 0 1 0-14 0zM97 55a7 7 0 1 0 14 0 7 7 0 1 0-14 0z"
      />
    </>,
  );

/** Rows of square windows, as part of a path. */
export const windows = (x: number, y: number, columns: number, rows: number, step: number, size = 5) =>
  Array.from({ length: columns * rows }, (_, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    // `step` runs from corner to corner, so the gap is `step - size`. With x 57, y 62, 3 columns,
    // step 9 and size 4, index 4 is column 1 of row 1: `M66 71h4v4h-4z`.
    return `M${x + column * step} ${y + row * step}h${size}v${size}h-${size}z`;
  }).join('');

/* The drawings below leave open what lies behind them, so that they stand on any ground. */

export const twoVoices = (color: string) =>
  lines(
    usual,
    color,
    <path d="M50 47h36a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8H63L52 91V81h-2a8 8 0 0 1-8-8V55a8 8 0 0 1 8-8zM54 59h28M54 69h18M101 67h9a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-1v10l-11-10H82a8 8 0 0 1-8-8v-5" />,
  );

/**
 * The windows are filled without a stroke: the inherited width of 3 would swell squares of 4 to 7
 * and leave a hole of 1.
 */
export const towerBlocks = (color: string) =>
  lines(
    3,
    color,
    <>
      <path d="M45 112h69M51 112V56l37-10v66M88 54l20 7v51" />
      <path stroke="none" fill={color} d={windows(57, 62, 3, 6, 9, 4) + windows(96, 62, 1, 6, 9, 4)} />
    </>,
  );

/**
 * The wrench's outline breaks off 4.5 before and after the middle, just where the hammer's handle,
 * 9 wide, crosses it at a right angle. Change the two together.
 */
export const hammerAndWrench = (color: string) =>
  lines(
    usual,
    color,
    <g transform="translate(79.5 84)">
      <path
        transform="rotate(-45)"
        d="M4.5-22V34a4.5 4.5 0 0 1-9 0V-22H-9v3h-9v-19h9v3H4c10 0 16 6 18 15-5-4-11-4-17.5-2z"
      />
      <path
        transform="rotate(45)"
        d="M-5.5-4.5V-16A13 13 0 0 1-6-39.5V-27H6v-12.5A13 13 0 0 1 5.5-16v11.5M-5.5 4.5V34a5.5 5.5 0 0 0 11 0V4.5"
      />
    </g>,
  );

/**
 * The tip and both chevrons share one slope, 19.5 across and 27.5 down, and start 18 apart, at 60,
 * 78 and 96.
 */
export const stepsToTheRight = (color: string) =>
  lines(
    usual,
    color,
    <path d="M44.5 52.5H96L115.5 80 96 107.5H44.5zM60 52.5 79.5 80 60 107.5M78 52.5 97.5 80 78 107.5" />,
  );
