/*
 * Draws line pictures as SVG groups without a root element, so a caller can lay them on a disc
 * such as the ones in frames.tsx. The small drawings take one colour and suit a disc centred on
 * (40, 40). The large ones take an Ink and are laid out around (79.5, 79.5). SVG paints in
 * document order, so a shape filled with paper hides what was drawn before it, and swapping two
 * paths changes what lies in front.
 */
import type { ReactNode } from 'react';

/**
 * Without an accent the drawings fall back to paper, so the marked part looks like the rest.
 */
export interface Ink {
  line: string;
  /** What lies behind the drawing; nearer shapes cover farther ones with it. */
  paper: string;
  /** Fills the one part that draws the eye. */
  accent?: string;
}

/**
 * The group's fill and stroke are inherited, so a path stays hollow unless it sets its own fill,
 * and a strokeWidth on a child wins over the width given here.
 */
const lines = (width: number, color: string, children: ReactNode) => (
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

/**
 * The last stroke is a tenth of a unit long; its round caps turn it into a dot 2.2 wide.
 */
export const warningSign = (color: string) =>
  lines(2.2, color, <path d="M40 27.5 53 49.5H27zM40 35.5v6M40 45.5v.1" />);

/* For discs of 160 by 160. */

export const speechBubbles = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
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

/**
 * The roof line comes after the walls so that their fill does not cover it. The door is 17 wide
 * with an arch of radius 8.5, an exact half circle, and stands on the same ground line as the
 * walls: 76 + 34 = 110.
 */
export const house = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
    line,
    <>
      <path d="M99 60V50h8v17" />
      <path fill={paper} d="M52 76v34h55V76L79.5 52z" />
      <path d="M44 82.5 79.5 51 115 82.5" />
      <path fill={accent} d="M71 110V92a8.5 8.5 0 0 1 17 0v18z" />
    </>,
  );

/**
 * The flats come first and the house covers their lower left corner, from x 75 to 86. Both stand
 * on y 110.
 */
export const houseAndFlats = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
    line,
    <>
      <path fill={paper} d="M75 110V54a4 4 0 0 1 4-4h33a4 4 0 0 1 4 4v56z" />
      <path d="M86 61h5v5h-5zM101 61h5v5h-5zM101 76h5v5h-5zM101 91h5v5h-5z" />
      <path fill={paper} d="M48 88v22h38V88L67 72z" />
      <path d="M42 93 67 71l25 22" />
      <path fill={accent} d="M61.5 92h11v9h-11z" />
    </>,
  );

/**
 * The large-arc flag makes the curve go the long way round from (92, 67.5) to (92, 91.5), which
 * leaves the opening on the right.
 */
export const euroCoin = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
    line,
    <>
      <circle fill={accent} cx="79.5" cy="79.5" r="30" />
      <path strokeWidth="4" d="M92 67.5a16.5 16.5 0 1 0 0 24M61 76h22M61 84h19" />
    </>,
  );

/**
 * Each tool is drawn upright around the origin, then turned, then moved to the middle of the disc,
 * so the two cross there. Moving before turning would swing them off centre.
 */
export const tools = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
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
 * The handle must come before the glass: its round end reaches to about 28.5 from the centre of
 * the lens, and the filled circle of radius 29 hides that tip.
 */
export const houseUnderLens = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
    line,
    <>
      <path strokeWidth="8" d="M98 98l14 14" />
      <circle fill={paper} cx="75" cy="75" r="29" />
      <path fill={accent} d="M64 75v14h22V75l-11-9.5z" />
      <path d="M58.5 78.5 75 64.5l16.5 14" />
    </>,
  );

/**
 * The balloon starts at x 73 and so covers part of the phone, which ends at 92. Its text lines
 * follow it, or its fill would hide them.
 */
export const phoneWithMessage = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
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

/**
 * The clip lies over the top edge of the sheet, and both are centred on x 79.5. The third row
 * starts with a dash instead of a tick.
 */
export const checkedList = ({ line, paper, accent = paper }: Ink) =>
  lines(
    3,
    line,
    <>
      <rect fill={paper} x="51" y="50" width="57" height="64" rx="7" />
      <rect fill={accent} x="68" y="44" width="23" height="12" rx="4" />
      <path d="M60 70l3.5 3.5 6-6.5M60 85l3.5 3.5 6-6.5M78 71h21M78 86h21M78 101h14M62 101h5" />
    </>,
  );
