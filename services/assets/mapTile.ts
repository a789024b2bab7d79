/*
 * Draws an invented piece of map as SVG. The random numbers are seeded with the tile's
 * coordinates, so the same tile looks the same at each request; adding or moving a draw changes
 * what is drawn after it. Layers go from the bottom up: ground, buildings, park, river and then
 * the roads.
 */
import { createRandom, seedOf } from '../data/random';
import { line, rect, repeat } from '../portal/pictures/draw';

/** Ways enter and leave each tile at the same place and straight, so that neighbours join; they bend in between. */
const across = (y: number, bend: number) =>
  `M0 ${y}C50 ${y} 80 ${y + bend} 128 ${y + bend}S206 ${y} 256 ${y}`;
/**
 * The same curve as across with x and y exchanged, so it runs from top to bottom.
 */
const down = (x: number, bend: number) => `M${x} 0C${x} 50 ${x + bend} 80 ${x + bend} 128S${x} 206 ${x} 256`;

/**
 * The darker line below is 3 units wider, which leaves an edge of 1.5 on either side.
 */
const road = (way: string, width: number, colour = '#fff') =>
  line(way, '#d3ccbe', width + 3) + line(way, colour, width);

export const drawMapTile = (x: string, y: string) => {
  const random = createRandom(seedOf(`${x}/${y}`));
  const main = across(84, random.between(-22, 22));
  const side = down(148, random.between(-26, 26));
  // River and highway depend on y alone, so they run on through a whole row of tiles. Row 1350 has
  // no river, as 1350 % 4 is 2, but has a highway, as 1350 % 3 is 0.
  const hasRiver = Number(y) % 4 === 1;
  const hasHighway = Number(y) % 3 === 0;
  const isPark = random.pick([true, false, false, false]);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256">${[
    rect(0, 0, 256, 256, '#f2efe8'),
    repeat(64, (index) => {
      const [left, top] = [
        (index % 8) * 32 + random.between(3, 9),
        Math.floor(index / 8) * 32 + random.between(3, 9),
      ];
      const [width, height] = [random.between(12, 20), random.between(9, 19)];
      return random.between(0, 3) ? rect(left, top, width, height, '#e2dbce') : '';
    }),
    isPark ? rect(14, 108, 112, 92, '#c9e2b8', 'rx="26"') : '',
    hasRiver ? line(across(216, random.between(-14, 14)), '#a9d0e2', 30) : '',
    road(
      `M60 84V${hasRiver ? 180 : 256}M60 0V84M148 ${random.between(150, 170)}H256M0 ${random.between(24, 40)}H60`,
      4,
    ),
    road(side, 6),
    road(main, hasHighway ? 10 : 7, hasHighway ? '#f8dc94' : '#fff'),
  ].join('')}</svg>`;
};
