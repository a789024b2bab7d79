/*
 * Composes SVG markup for furnished rooms and a floor plan on a 900 by 600 canvas, without the
 * surrounding svg element. A room name selects a function that lays down wall and floor first,
 * then adds windows, furniture and lamps as strings. SVG paints in document order, so an entry's
 * place in an array decides what covers what. Colours and some positions come from the passed
 * `random`, and entries evaluate top to bottom, so an inserted draw shifts the place of those
 * after it.
 */
import type { Random } from '../../data/random';
import { circle, gradient, line, rect, repeat, shape } from './draw';

const walls = ['#efe9df', '#e6ecea', '#f3ebe0', '#e9e6ee', '#dfe7e0'] as const;
const floors = ['#c99f73', '#b98a5e', '#d8b78c', '#a67c57'] as const;
const fabrics = ['#3f6f7f', '#7c8f6c', '#b5694c', '#56617a', '#c7a04a', '#8b7a70'] as const;

/**
 * Has to be part of any scene that uses `daylight`, because it defines the `light` gradient which
 * the window glass refers to. The floor is painted after the skirting board and covers its lowest
 * 2 units. Multiplying by 173 modulo 900 scatters the short plank joints: indexes 0 and 6 share a
 * row but land at x 0 and 138.
 */
const shell = (random: Random) => [
  `<defs>${gradient('light', '#bfe0f2', '#f1f8fb')}</defs>`,
  rect(0, 0, 900, 420, random.pick(walls)),
  rect(0, 408, 900, 14, '#fff'),
  rect(0, 420, 900, 180, random.pick(floors)),
  `<g opacity=".13">${repeat(6, (row) => rect(0, 440 + row * 30, 900, 2, '#000'))}${repeat(16, (index) => rect((index * 173) % 900, 420 + (index % 6) * 30, 2, 30, '#000'))}</g>`,
];

/**
 * `x` and `y` mark the glass; the frame extends 12 units beyond it. The hill outline climbs 0.3 of
 * the height, ends another 0.05 higher, then drops 0.35 to close on the bottom edge: 78, 13 and 91
 * for a height of 260. The last shape is the light on the floor, slanting 90 units right on its
 * way down to y 600.
 */
const daylight = (x: number, y: number, width: number, height: number) => [
  rect(x - 12, y - 12, width + 24, height + 24, '#fff'),
  rect(x, y, width, height, 'url(#light)'),
  shape(
    `M${x} ${y + height}v-${height * 0.3}q${width * 0.25}-${height * 0.2} ${width * 0.5} 0t${width * 0.5}-${height * 0.05}v${height * 0.35}z`,
    '#8fb57f',
  ),
  rect(x + width / 2 - 4, y, 8, height, '#fff'),
  rect(x - 22, y + height + 10, width + 44, 12, '#f7f4ee'),
  shape(`M${x} 424h${width}l90 176h-${width}z`, '#fff', 'opacity=".13"'),
];

/**
 * `ground` is the underside of the pot. Leaves start 0.02 of `size` below the pot's rim, and the
 * pot is drawn after them to hide their ends.
 */
const plant = (x: number, ground: number, size: number) => [
  repeat(7, (leaf) => {
    // Leaf 3 stands upright and the outer ones lean 0.6 of `size` either way, 114 units for size
    // 190. Height falls from 0.95 of `size` in the middle to 0.59 at the edges.
    const lean = (leaf - 3) * size * 0.2;
    return line(
      `M${x} ${ground - size * 0.4}q${lean * 0.3}-${size * 0.5} ${lean}-${size * (0.95 - Math.abs(leaf - 3) * 0.12)}`,
      leaf % 2 ? '#4c7f52' : '#6b9b5c',
      size * 0.09,
      'stroke-linecap="round"',
    );
  }),
  shape(
    `M${x - size * 0.22} ${ground - size * 0.42}h${size * 0.44}l-${size * 0.07} ${size * 0.42}h-${size * 0.3}z`,
    '#d9cdbb',
  ),
];

/**
 * The cord hangs from the top of the canvas, and the shade begins 2 units above its end so no gap
 * shows.
 */
const lamp = (x: number, drop: number, colour: string) => [
  rect(x - 1, 0, 3, drop, '#555'),
  shape(`M${x - 34} ${drop + 34}q4-36 34-36t34 36z`, colour),
  circle(x, drop + 36, 9, '#fff1c4'),
];

/**
 * Makes two separate picks, so both shapes can get the same colour.
 */
const painting = (random: Random, x: number, y: number) => [
  rect(x, y, 96, 122, '#fff', 'stroke="#4b4038" stroke-width="5"'),
  circle(x + 48, y + 48, 22, random.pick(fabrics)),
  shape(`M${x + 10} ${y + 112}q30-46 76-6v6z`, random.pick(fabrics)),
];

const livingRoom = (random: Random) => {
  const fabric = random.pick(fabrics);
  // Sofa, paintings, rug and table are placed relative to this value and move together, while
  // window and plant stay put.
  const x = random.between(300, 380);
  return [
    ...shell(random),
    ...daylight(60, 70, 210, 260),
    ...painting(random, x + 70, 90),
    ...painting(random, x + 190, 90),
    ...lamp(random.between(760, 810), 110, '#d8a13a'),
    `<ellipse cx="${x + 160}" cy="530" rx="290" ry="46" fill="#f5efe4"/>`,
    rect(x, 290, 340, 120, fabric, 'rx="22"'),
    rect(x + 14, 372, 312, 74, fabric, 'rx="14"'),
    rect(x + 14, 372, 312, 74, '#fff', 'rx="14" opacity=".12"'),
    rect(x - 26, 340, 50, 116, fabric, 'rx="18"') + rect(x + 316, 340, 50, 116, fabric, 'rx="18"'),
    rect(x + 40, 318, 72, 62, '#f3e6cf', 'rx="12" transform="rotate(-6 376 350)"') +
      rect(x + 236, 322, 66, 58, '#d8a13a', 'rx="12"'),
    rect(x + 8, 452, 10, 22, '#4b4038') + rect(x + 322, 452, 10, 22, '#4b4038'),
    `<ellipse cx="${x + 160}" cy="506" rx="92" ry="17" fill="#8b6a4a"/>`,
    rect(x + 96, 508, 7, 42, '#5f4733') + rect(x + 216, 508, 7, 42, '#5f4733'),
    circle(x + 140, 493, 12, '#fff') + rect(x + 170, 490, 44, 9, '#b5694c'),
    ...plant(846, 480, 190),
  ];
};

const kitchen = (random: Random) => {
  const front = random.pick(['#3f5f66', '#f7f4ee', '#7c8f6c', '#4a5568', '#d9cdbb']);
  // The two pale fronts get dark handles, the others light ones, so that handles stand out.
  const handle = front === '#f7f4ee' || front === '#d9cdbb' ? '#8b6a4a' : '#e6cf9b';
  // Cupboards are 136 wide at a step of 142, leaving gaps of 6; the fourth runs from 760 to 896.
  // The oven at 476 is painted over the second lower cupboard, so it must follow that row.
  return [
    ...shell(random),
    rect(330, 210, 570, 96, '#f4f7f6'),
    `<g opacity=".5">${repeat(19, (index) => rect(330 + index * 30, 210, 2, 96, '#cdd6d4'))}${repeat(3, (row) => rect(330, 234 + row * 24, 570, 2, '#cdd6d4'))}</g>`,
    ...daylight(70, 80, 190, 210),
    repeat(
      4,
      (index) =>
        rect(334 + index * 142, 60, 136, 150, front, 'rx="3"') +
        rect(334 + index * 142 + 58, 194, 22, 5, handle),
    ),
    repeat(
      4,
      (index) =>
        rect(334 + index * 142, 326, 136, 130, front, 'rx="3"') +
        rect(334 + index * 142 + 52, 342, 32, 5, handle),
    ),
    rect(476, 326, 136, 130, '#2f3b44', 'rx="3"') + rect(490, 356, 108, 78, '#55656f', 'rx="4"'),
    rect(322, 306, 578, 20, '#e9e1d4'),
    rect(334, 456, 566, 16, '#3b3b3b'),
    line('M720 306v-44q0-16 16-16t16 16v8', '#9aa4a8', 7),
    circle(560, 292, 14, '#b5694c') + rect(640, 262, 26, 44, '#d8a13a', 'rx="5"'),
    ...lamp(130, 60, '#33415c'),
    ...lamp(220, 60, '#33415c'),
    rect(50, 428, 240, 14, '#a9794f', 'rx="5"') +
      rect(70, 442, 10, 128, '#7a5a3c') +
      rect(260, 442, 10, 128, '#7a5a3c'),
    circle(160, 414, 17, '#f3e6cf') + circle(154, 406, 8, '#d8734a') + circle(168, 406, 8, '#7ba052'),
  ];
};

const bedroom = (random: Random) => {
  const fabric = random.pick(fabrics);
  const x = random.between(250, 320);
  // Headboard, mattress, pillows and cover are stacked from back to front. The bedside table, lamp
  // stand and shade share the centre `x - 78`, so shift them together.
  return [
    ...shell(random),
    ...daylight(650, 80, 180, 230),
    ...painting(random, x + 110, 66),
    rect(x - 14, 236, 348, 190, '#a9794f', 'rx="16"'),
    rect(x, 326, 320, 190, '#fff', 'rx="14"'),
    rect(x + 26, 300, 120, 66, '#f7f4ee', 'rx="18" stroke="#e0d8ca"') +
      rect(x + 174, 300, 120, 66, '#f7f4ee', 'rx="18" stroke="#e0d8ca"'),
    rect(x - 6, 384, 332, 146, fabric, 'rx="14"') +
      rect(x - 6, 384, 332, 28, '#fff', 'rx="12" opacity=".45"'),
    rect(x - 120, 382, 84, 84, '#d9c3a6', 'rx="5"') + circle(x - 78, 424, 4, '#7a5a3c'),
    rect(x - 82, 338, 8, 44, '#7a5a3c') + shape(`M${x - 110} 342l12-44h40l12 44z`, '#ffe6a8'),
    ...plant(600, 470, 130),
  ];
};

const bathroom = (random: Random) => {
  const tile = random.pick(['#cfe0e2', '#dfe7e0', '#e8e2d6']);
  // Tiles end at y 408, where the skirting board begins. The towel comes after the bath because it
  // hangs over the rim.
  return [
    ...shell(random),
    rect(0, 180, 900, 228, tile),
    `<g opacity=".5">${repeat(23, (index) => rect(index * 40, 180, 2, 228, '#fff'))}${repeat(6, (row) => rect(0, 180 + row * 40, 900, 2, '#fff'))}</g>`,
    ...daylight(650, 40, 150, 110),
    rect(70, 70, 190, 200, '#fff', 'rx="95"') + rect(80, 80, 170, 180, '#bcd8e2', 'rx="85"'),
    rect(50, 344, 230, 24, '#fff', 'rx="8"') +
      rect(64, 368, 202, 96, '#a9794f', 'rx="4"') +
      rect(163, 368, 3, 96, '#7a5a3c'),
    line('M165 344v-34q0-10 12-10h12', '#8e999d', 7),
    rect(380, 360, 450, 130, '#fff', 'rx="46"') +
      rect(366, 350, 478, 24, '#fff', 'rx="12"') +
      rect(366, 370, 478, 4, '#dfe3e2'),
    line('M800 350v-80q0-14-16-14h-16', '#8e999d', 7),
    rect(470, 300, 70, 92, random.pick(fabrics), 'rx="4"'),
    ...plant(330, 470, 110),
  ];
};

/**
 * `Room` is derived from these keys, so adding a function here also makes its name valid for
 * `drawInside`.
 */
const rooms = { livingRoom, kitchen, bedroom, bathroom };
export type Room = keyof typeof rooms;

export const drawInside = (random: Random, room: Room) => rooms[room](random).flat().join('');

/** The rooms of a dwelling from above, with walls, doors and names. */
export const drawFloorPlan = (random: Random) => {
  const split = random.between(420, 520);
  // Must stay at or below 330: the second bedroom's door starts at that height and has to open
  // into the hall, not the living room.
  const cross = random.between(270, 330);
  // The rooms fill the area from 110 to 790 and 70 to 530 without gaps; on the right, heights 200,
  // 150 and 110 add up to 460.
  const rooms: [name: string, x: number, y: number, width: number, height: number, fill: string][] = [
    ['Woonkamer', 110, 70, split - 110, cross - 70, '#f3e6cf'],
    ['Keuken', 110, cross, 190, 530 - cross, '#dfe7e0'],
    ['Hal', 300, cross, split - 300, 530 - cross, '#f4f1ea'],
    ['Slaapkamer 1', split, 70, 790 - split, 200, '#e3ebf0'],
    ['Slaapkamer 2', split, 270, 790 - split, 150, '#e3ebf0'],
    ['Badkamer', split, 420, 790 - split, 110, '#cfe0e2'],
  ];
  // Door gaps and windows come after the rooms because they cover the 9-unit wall strokes.
  // Dividing by 3400 turns drawn area into the printed figure: with `split` 460 and `cross` 300,
  // the living room is 350 by 230 and reads 23,7 m².
  return [
    rect(0, 0, 900, 600, '#fff'),
    ...rooms.map(([name, x, y, width, height, fill]) =>
      [
        rect(x, y, width, height, fill, 'stroke="#33415c" stroke-width="9"'),
        `<text x="${x + width / 2}" y="${y + height / 2}" font-family="sans-serif" font-size="19" font-weight="600" fill="#33415c" text-anchor="middle">${name}</text>`,
        `<text x="${x + width / 2}" y="${y + height / 2 + 24}" font-family="sans-serif" font-size="16" fill="#607d8b" text-anchor="middle">${((width * height) / 3400).toFixed(1).replace('.', ',')} m²</text>`,
      ].join(''),
    ),
    ...[
      [split, 140],
      [split, 330],
      [split, 455],
      [300, 440],
    ].map(([x, y]) => rect(x! - 6, y!, 12, 52, '#fff') + line(`M${x} ${y}h-50q2 48 50 52`, '#33415c', 2)),
    rect(200, 64, 150, 12, '#a7cfe8') + rect(600, 64, 110, 12, '#a7cfe8') + rect(784, 310, 12, 70, '#a7cfe8'),
  ].join('');
};
