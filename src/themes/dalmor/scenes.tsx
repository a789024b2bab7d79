/* Pictures in flat colours for discs of 122 by 122. */

const storeys = (x: number, width: number) =>
  [22, 32, 42, 52, 62, 72, 82].map((y) => `M${x} ${y}h${width}v5h-${width}z`).join('');

/**
 * Each storeys call gives one column of seven bars, 5 high and 10 apart, from y = 22 to 87. The
 * columns span 61 to 66, 69 to 82 and 85 to 90, which leaves 4 at either wall of the tower (57 to
 * 94) and 3 between columns.
 */
export const houseAndTower = (
  <>
    <path fill="#FBD323" d="M27 44h7v18h-7z" />
    <path fill="#F29C1F" d="M25 41h11v4H25z" />
    <path fill="#324A5E" d="M20 62 57 48v44H20z" />
    <path fill="#FBD323" d="M33.5 92v-9a5 5 0 0 1 10 0v9z" />
    <path fill="#E67365" d="M57 18h37v74H57z" />
    <path fill="#E6E9EE" d={`M25 65h6v6h-6zM35 65h6v6h-6zM45 65h6v6h-6z${storeys(61, 5)}${storeys(85, 5)}`} />
    <path fill="#54C0EB" d={storeys(69, 13)} />
  </>
);

/**
 * Light and dark halves meet at x = 61, the middle of the disc. The white bands must come before
 * the orange ones: 5.5 under 4 leaves a white edge of .75 on both sides.
 */
export const goldenBell = (
  <>
    <g fill="none" strokeWidth="4">
      <path stroke="#FFF200" d="M61 34a5 5 0 0 1 0-10" />
      <path stroke="#F1C40F" d="M61 24a5 5 0 0 1 0 10" />
    </g>
    <path fill="#FFF200" d="M61 88v12a11 11 0 0 1-11-11z" />
    <path fill="#F1C40F" d="M61 88v12a11 11 0 0 0 11-11z" />
    <path fill="#FFF200" d="M61 32c-16 0-24 12-24 28 0 14-3 20-10 26h34z" />
    <path fill="#F1C40F" d="M61 32c16 0 24 12 24 28 0 14 3 20 10 26H61z" />
    <g fill="none">
      <path stroke="#FFFFFF" strokeWidth="5.5" d="M36.5 67h49M35 76h52" />
      <path stroke="#E69411" strokeWidth="4" d="M36.5 67h49M35 76h52" />
      <path stroke="#FFFFFF" strokeWidth="3" strokeLinecap="round" d="M44 58c0-9 3-15 8-18M57.5 26.5l1-.7" />
    </g>
    <rect x="25" y="84" width="72" height="7" rx="3.5" fill="#F29C1F" />
  </>
);

const heartShape = 'M60 97C40 80 20 66 20 49a20.5 20.5 0 0 1 40-6.5A20.5 20.5 0 0 1 100 49c0 17-20 31-40 48z';

/**
 * The darker copy lies 5 lower and is drawn first, so just its bottom rim shows.
 */
export const heart = (
  <>
    <path fill="#C95345" transform="translate(0 5)" d={heartShape} />
    <path fill="#E67365" d={heartShape} />
  </>
);
