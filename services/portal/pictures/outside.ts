/*
 * Draws a street scene as SVG markup for a 900 by 600 canvas, joined together from strings.
 * drawOutside chooses sky, trees and foreground, and hands the random source and the ground height
 * to one entry of buildings, which composes its front with shared helpers such as pane and door.
 * Later elements cover earlier ones, so the order of the strings is the depth of the scene. The
 * choices come from one random source in sequence, so adding, removing or moving a draw alters the
 * choices that follow it.
 */
import type { Random } from '../../data/random';
import { circle, gradient, line, rect, repeat, shape } from './draw';

/**
 * Pairs of upper and lower sky colour, unpacked in that order by drawOutside; "as const" keeps
 * them tuples of exactly two.
 */
const skies = [
  ['#8ec5ea', '#e9f5fb'],
  ['#a7cfe8', '#fdf1dd'],
  ['#7fb4dc', '#dcecf5'],
  ['#b9d3e6', '#f6f3ee'],
] as const;

const bricks = ['#a9573f', '#b86b4b', '#8d4a3a', '#c08a5f', '#9c6a55', '#cbb296'] as const;
const roofs = ['#5b4a45', '#6e4b3f', '#4c5258', '#7a5546'] as const;
/**
 * Also used for the awning and entrance of the shop, so a change here reaches further than the
 * doors.
 */
const doors = ['#23566b', '#2f5d45', '#7b2d2d', '#33415c', '#d8a13a', '#3b3b3b'] as const;
const leaves = ['#5f9151', '#78a75c', '#4c7f52', '#8fae55'] as const;

/**
 * The point x, y is the centre of the largest puff. With size 20 the cloud runs from x - 33 to x +
 * 36, and its parts end at or just above y + 20, which gives it a flat base. The opacity sits on
 * the group and not on the circles, as otherwise the overlaps would show up as brighter patches.
 */
const cloud = (x: number, y: number, size: number) =>
  `<g fill="#fff" opacity=".75">${circle(x, y, size, '#fff')}${circle(x + size, y + size * 0.2, size * 0.8, '#fff')}${circle(x - size, y + size * 0.3, size * 0.65, '#fff')}${rect(x - size * 1.6, y + size * 0.3, size * 3.4, size * 0.65, '#fff', `rx="${size * 0.3}"`)}</g>`;

const tree = (random: Random, x: number, ground: number, height: number) => {
  const green = random.pick(leaves);
  // Since top is the centre of the main circle, the crown's radius is added back, so that the tree
  // reaches exactly its height. With height 250 and ground 506 the crown is 90 and top is 346, so
  // the highest leaf is at 256. The trunk starts at that centre and is drawn first, so the crown
  // hides its upper end.
  const crown = height * 0.36;
  const top = ground - height + crown;
  return [
    rect(x - 5, top, 10, ground - top, '#6d5442'),
    circle(x, top, crown, green),
    circle(x - crown * 0.6, top + crown * 0.45, crown * 0.7, green),
    circle(x + crown * 0.62, top + crown * 0.4, crown * 0.66, green),
    circle(x - crown * 0.25, top - crown * 0.3, crown * 0.45, '#fff', 'opacity=".12"'),
  ].join('');
};

const hedge = (random: Random, x: number, width: number, ground: number) =>
  rect(x, ground - 30, width, 30, random.pick(leaves), 'rx="9"');

/** A window with its frame, panes, reflection and now and then a curtain or a plant. */
const pane = (random: Random, x: number, y: number, width: number, height: number) => {
  // One number decides the extra, so a window has at most one kind: 0 gives a pair of curtains, 1
  // a lit room, 2 a plant, and other values leave it plain. The middle bar comes after these, so
  // it stays visible in front of them. Position and size are those of the glass; frame and sill
  // stick out by up to 8 at the sides and 10 below, which callers must leave free.
  const extra = random.between(0, 5);
  return [
    rect(x - 5, y - 5, width + 10, height + 10, '#fbf9f4'),
    rect(x, y, width, height, random.pick(['#5d7f95', '#6d8fa3', '#4f7188'])),
    shape(
      `M${x} ${y + height * 0.7}L${x + width * 0.7} ${y}h${width * 0.2}L${x} ${y + height * 0.92}z`,
      '#fff',
      'opacity=".2"',
    ),
    extra === 0 ? rect(x, y, width * 0.24, height, '#f3e6cf', 'opacity=".85"') : '',
    extra === 0 ? rect(x + width * 0.76, y, width * 0.24, height, '#f3e6cf', 'opacity=".85"') : '',
    extra === 1 ? rect(x, y, width, height, '#ffd98a', 'opacity=".45"') : '',
    extra === 2 ? circle(x + width * 0.3, y + height - 9, 9, '#5f9151') : '',
    rect(x + width / 2 - 2, y, 4, height, '#fbf9f4'),
    rect(x - 8, y + height + 4, width + 16, 6, '#e3ddd0'),
  ].join('');
};

/**
 * Here x is the left edge of the door leaf, which is 50 wide. The frame starts 6 before it and the
 * doorstep 12 before it, so the whole takes from x - 12 to x + 62 and stands 128 high.
 */
const door = (random: Random, x: number, ground: number) => {
  const colour = random.pick(doors);
  return [
    rect(x - 6, ground - 128, 62, 128, '#fbf9f4'),
    rect(x, ground - 96, 50, 96, colour),
    rect(x, ground - 122, 50, 20, '#6d8fa3'),
    rect(x + 12, ground - 84, 26, 34, '#fff', 'opacity=".25"'),
    circle(x + 42, ground - 44, 3, '#f2d27a'),
    rect(x - 12, ground - 6, 74, 6, '#c9c3b7'),
  ].join('');
};

/**
 * Lines lie 14 apart from the top down, and rounding down keeps the last one inside the wall: a
 * height of 290 gives 20 lines, the last at 266.
 */
const joints = (x: number, y: number, width: number, height: number) =>
  `<g opacity=".1">${repeat(Math.floor(height / 14), (row) => rect(x, y + row * 14, width, 2, '#000'))}</g>`;

const rowHouses = (random: Random, ground: number) => {
  // Picked once, outside the repeat, so the four houses share brick, roof and width and read as
  // one row, while their windows and doors still differ.
  const brick = random.pick(bricks);
  const roof = random.pick(roofs);
  const width = random.pick([250, 290]);
  const start = random.between(-130, -30);
  const eaves = ground - 290;
  // Both the roof and its chimney stand above the eaves: the roof is 118 high and the chimney runs
  // from 152 to 100 above them, so it overlaps the roof by 18 and has to be drawn after it. The
  // remainder of index by 2 puts a chimney on the second and fourth house.
  return repeat(4, (index) => {
    const x = start + index * width;
    return [
      rect(x, eaves, width, 290, brick),
      joints(x, eaves, width, 290),
      shape(`M${x - 6} ${eaves}h${width + 12}v-118h-${width + 12}z`, roof),
      `<g opacity=".16">${repeat(8, (row) => rect(x, eaves - 14 - row * 14, width, 2, '#000'))}</g>`,
      rect(x - 6, eaves - 4, width + 12, 12, '#fbf9f4'),
      index % 2 ? rect(x + width - 42, eaves - 152, 32, 52, brick) : '',
      rect(x + width * 0.42, eaves - 86, 56, 44, '#fbf9f4') +
        rect(x + width * 0.42 + 5, eaves - 81, 46, 34, '#5d7f95'),
      pane(random, x + 26, eaves + 36, 74, 78),
      pane(random, x + width - 96, eaves + 36, 66, 78),
      pane(random, x + 26, ground - 128, 104, 92),
      door(random, x + width - 84, ground),
      rect(x + width - 2, eaves, 3, 290, '#000', 'opacity=".14"'),
    ].join('');
  });
};

const canalHouses = (random: Random, ground: number) => {
  let x = random.between(-60, -10);
  let houses = '';
  // Houses are added until one reaches the right edge, and as the first starts left of zero, the
  // row has no gaps at either side. The loop ends because x grows by a positive width in each
  // turn.
  while (x < 900) {
    const width = random.between(148, 190);
    // The height must leave room for two rows of windows over the door: at the lowest, 330, the
    // glass of the second row ends 136 above the ground and the door frame begins at 128.
    const top = ground - random.between(330, 390);
    const brick = random.pick(bricks);
    const steps = random.pick([true, false]);
    const middle = x + width / 2;
    // A gable is either four blocks or one curved shape. The blocks rise by 22 but are 26 high, so
    // they overlap by 4 and show no seam; each is 36 narrower than the last, so a house of 160
    // gets 160, 124, 88 and 52. The curved shape ends 4 below the top of the wall for the same
    // reason.
    houses += [
      steps
        ? repeat(4, (step) => rect(x + step * 18, top - step * 22, width - step * 36, 26, brick))
        : shape(
            `M${x} ${top + 4}C${x + 14} ${top - 30} ${middle - 34} ${top - 26} ${middle - 26} ${top - 74}h52C${middle + 34} ${top - 26} ${x + width - 14} ${top - 30} ${x + width} ${top + 4}z`,
            brick,
          ),
      steps ? '' : rect(middle - 32, top - 82, 64, 10, '#fbf9f4', 'rx="4"'),
      rect(x, top, width, ground - top, brick),
      joints(x, top, width, ground - top),
      circle(middle, top - 24, 11, '#fbf9f4') + circle(middle, top - 24, 7, '#4f7188'),
      repeat(
        2,
        (floor) =>
          pane(random, x + 24, top + 26 + floor * 100, 44, 68) +
          pane(random, x + width - 68, top + 26 + floor * 100, 44, 68),
      ),
      door(random, x + 22, ground),
      pane(random, x + width - 68, ground - 104, 46, 70),
      rect(x + width - 2, top, 2, ground - top, '#000', 'opacity=".2"'),
    ].join('');
    x += width;
  }
  return houses;
};

const apartments = (random: Random, ground: number) => {
  const wall = random.pick(['#e9e1d4', '#d9c3a6', '#c99a78', '#dfe3e2', '#b9735a']);
  const accent = random.pick(['#3f6f7f', '#8a5a3c', '#5c7d58', '#3d4a57']);
  const floors = random.pick([4, 5]);
  // Each floor takes 82, with 14 to spare: four floors make 342 and five make 424, so on a ground
  // of 500 the roof stays inside the picture.
  const height = floors * 82 + 14;
  const x = random.between(70, 130);
  const width = 690;
  const top = ground - height;
  return [
    rect(x, top, width, height, wall),
    rect(x - 10, top - 12, width + 20, 16, '#4c5258'),
    rect(x + width / 2 - 46, top, 92, height, accent),
    repeat(floors, (floor) => {
      // Floors count from the top down, so floor 0 is the highest.
      const y = top + 18 + floor * 82;
      return repeat(4, (flat) => {
        // The extra 62 moves the last two flats past the coloured strip in the middle, which runs
        // from x + 299 to x + 391: the glass of the second flat ends at x + 290 and that of the
        // third starts at x + 392.
        const left = x + 26 + flat * 152 + (flat > 1 ? 62 : 0);
        return [
          pane(random, left, y, 112, 50),
          rect(left - 12, y + 34, 136, 26, '#fff', 'opacity=".5"'),
          rect(left - 12, y + 32, 136, 4, accent),
          rect(left - 12, y + 60, 136, 6, '#8f8a80'),
          random.between(0, 3) === 0 ? circle(left + 108, y + 30, 11, '#5f9151') : '',
        ].join('');
      });
    }),
    repeat(floors - 1, (floor) => rect(x + width / 2 - 26, top + 22 + floor * 82, 52, 44, '#cfe3ec')),
    rect(x + width / 2 - 36, ground - 84, 72, 84, '#2f3b44') +
      rect(x + width / 2 - 30, ground - 76, 28, 76, '#9fc0cf') +
      rect(x + width / 2 + 2, ground - 76, 28, 76, '#9fc0cf'),
    rect(x + width / 2 - 60, ground - 96, 120, 10, '#fbf9f4'),
  ].join('');
};

const villa = (random: Random, ground: number) => {
  const wall = random.pick(['#f4efe6', '#e7ded0', '#dfe6e6']);
  const wood = random.pick(['#a9794f', '#8b6a4a', '#6f5845']);
  const x = random.between(150, 220);
  // The solar panels lie between 386 and 340 above the ground, within the roof that spans 404 to
  // 300, so they must come after the roof in the list below.
  const panels = repeat(5, (index) =>
    rect(
      x + 40 + index * 42,
      ground - 386 + index * 0,
      36,
      46,
      '#2b4257',
      'stroke="#7fa0b8" stroke-width="2"',
    ),
  );
  return [
    shape(`M${x - 24} ${ground - 300}L${x + 40} ${ground - 404}h250l64 104z`, random.pick(roofs)),
    panels,
    rect(x, ground - 300, 330, 300, wall),
    rect(x + 330, ground - 178, 210, 178, wood),
    `<g opacity=".18">${repeat(10, (index) => rect(x + 350 + index * 20, ground - 178, 2, 178, '#000'))}</g>`,
    rect(x + 322, ground - 190, 228, 14, '#4c5258'),
    pane(random, x + 34, ground - 262, 96, 82),
    pane(random, x + 196, ground - 262, 96, 82),
    pane(random, x + 34, ground - 128, 136, 92),
    door(random, x + 232, ground),
    rect(x + 372, ground - 122, 134, 122, '#e9e5dc') +
      repeat(5, (index) => rect(x + 372, ground - 100 + index * 22, 134, 2, '#b8b2a5')),
  ].join('');
};

const garage = (random: Random, ground: number) => {
  const wall = random.pick(bricks);
  const colour = random.pick(['#e9e5dc', '#7d8f99', '#3f6f7f']);
  return [
    rect(60, ground - 230, 780, 230, wall),
    joints(60, ground - 230, 780, 230),
    rect(48, ground - 246, 804, 20, '#4c5258'),
    repeat(4, (index) => {
      // Doors of 148 stand 184 apart, from 92 to 792, which keeps their frames within the wall of
      // 60 to 840. The number is centred over the door at x + 74, half its width.
      const x = 92 + index * 184;
      return [
        rect(x - 8, ground - 172, 164, 172, '#fbf9f4'),
        rect(x, ground - 164, 148, 164, colour),
        repeat(6, (row) => rect(x, ground - 140 + row * 24, 148, 2, '#000', 'opacity=".18"')),
        rect(x + 64, ground - 30, 20, 5, '#4c5258'),
        `<text x="${x + 74}" y="${ground - 186}" font-family="sans-serif" font-size="24" font-weight="700" fill="#fff" text-anchor="middle">${index + 1}</text>`,
      ].join('');
    }),
  ].join('');
};

const shop = (random: Random, ground: number) => {
  const colour = random.pick(doors);
  // The awning has 16 strips of 40, exactly the 640 of the shop front from 130 on. It comes last
  // so that it hangs over the front; changing one of these sizes means changing the other.
  return [
    rect(110, ground - 350, 680, 350, random.pick(bricks)),
    joints(110, ground - 350, 680, 350),
    rect(98, ground - 364, 704, 18, '#fbf9f4'),
    repeat(5, (index) => pane(random, 146 + index * 126, ground - 320, 84, 92)),
    rect(130, ground - 186, 640, 186, '#2f3b44'),
    rect(142, ground - 150, 250, 128, '#a9c7d4') + rect(508, ground - 150, 250, 128, '#a9c7d4'),
    rect(408, ground - 150, 84, 150, colour) + rect(420, ground - 136, 60, 84, '#a9c7d4'),
    repeat(16, (index) =>
      shape(`M${130 + index * 40} ${ground - 190}h40v34q-20 16-40 0z`, index % 2 ? '#fbf9f4' : colour),
    ),
  ].join('');
};

/**
 * The keys of this object make up the Building type, so a new entry can be asked for at once. An
 * entry has to accept the random source and the ground height, as drawOutside calls whichever one
 * it is given in the same way.
 */
const buildings = { rowHouses, canalHouses, apartments, villa, garage, shop };
export type Building = keyof typeof buildings;

/** A street with sky, building, trees and pavement, or a canal in front. */
export const drawOutside = (random: Random, building: Building) => {
  const [high, low] = random.pick(skies);
  const ground = 500;
  // Canal houses stand at the water, and apartments do so in about one case in three. The pick
  // happens for apartments alone, so the other buildings use up no random number here.
  const quay = building === 'canalHouses' || (building === 'apartments' && random.pick([true, false, false]));
  // Along a canal one tree may stand anywhere; elsewhere two trees keep to the sides, so that they
  // leave the building in view.
  const trees =
    building === 'canalHouses'
      ? [random.between(60, 840)]
      : [random.between(10, 60), random.between(840, 890)];
  // From back to front: sky, clouds, hills, building, hedges, trees, pavement and then water or
  // road. The trees' ground lies 6 lower than that of the building, but the pavement is drawn
  // later and covers the foot of the trunks.
  return [
    `<defs>${gradient('sky', high, low)}${gradient('water', '#7da3ae', '#4f7c8c')}</defs>`,
    rect(0, 0, 900, 600, 'url(#sky)'),
    cloud(random.between(80, 360), random.between(50, 100), random.between(20, 32)),
    cloud(random.between(520, 840), random.between(40, 120), random.between(16, 28)),
    shape(
      `M0 ${ground - 60}Q220 ${ground - 120} 450 ${ground - 70}T900 ${ground - 90}V${ground}H0z`,
      '#9dbb93',
    ),
    buildings[building](random, ground),
    building === 'canalHouses'
      ? ''
      : hedge(random, random.between(-20, 10), 74, ground) +
        hedge(random, random.between(800, 826), 110, ground),
    trees.map((x) => tree(random, x, ground + 6, random.between(220, 300))).join(''),
    rect(0, ground, 900, 34, '#cfc8bb'),
    rect(0, ground + 30, 900, 6, '#a8a194'),
    quay
      ? rect(0, ground + 36, 900, 64, 'url(#water)') +
        repeat(7, (index) =>
          line(
            `M${index * 140 - random.between(0, 60)} ${ground + 52 + (index % 3) * 14}h${random.between(50, 110)}`,
            '#fff',
            3,
            'opacity=".3" stroke-linecap="round"',
          ),
        )
      : rect(0, ground + 36, 900, 64, '#7f8487') +
        repeat(6, (index) => rect(30 + index * 160, ground + 66, 80, 5, '#fff', 'opacity=".6"')),
  ].join('');
};
