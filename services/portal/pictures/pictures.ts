/*
 * Turns the name of a file into a picture: findPicture splits off the requested size, draw chooses
 * the kind of scene from the rest, and the result is SVG with the size to deliver. The random
 * source is seeded with the name up to its first dot, so the same name gives the same drawing.
 * photo.ts depends on that, as it keeps one photo per name and resizes it for each request.
 */
import { findIcon } from '../../assets/icons';
import { createRandom, type Random, seedOf } from '../../data/random';
import { circle, gradient, rect, shape } from './draw';
import { drawFloorPlan, drawInside, type Room } from './inside';
import { type Building, drawOutside } from './outside';

const roomOrder: Room[] = ['livingRoom', 'kitchen', 'bedroom', 'bathroom'];

const logo = (random: Random, name: string) => {
  const colour = random.pick(['#2f6f62', '#33528c', '#a2452f', '#5b4a8a', '#1f6f8b']);
  const title = name.charAt(0).toUpperCase() + name.slice(1).replace(/-/g, ' ');
  // The width grows by 30 for each character, so a title of eight gets 360.
  return {
    width: 120 + title.length * 30,
    height: 100,
    drawing: `${shape('M14 52 50 16l36 36v32a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6z', colour)}${shape('M50 80V46m0 16c-18 0-20-14-20-18 16 0 20 8 20 18zm0-6c0-14 10-18 20-18 0 14-8 18-20 18z', '#fff', 'stroke="#fff" stroke-width="3"')}<text x="104" y="67" font-family="sans-serif" font-size="44" font-weight="700" fill="${colour}">${title}</text>`,
  };
};

const task = (random: Random, icon: string) => {
  const colour = random.pick(['#3f6f7f', '#b5694c', '#5c7d58', '#c7a04a', '#56617a']);
  // Placing attributes on the icon's own svg element nests it in the middle: 75 plus half of 150
  // is the centre, 150. Without an icon the text is empty and the circles remain.
  const image = (findIcon('mui', icon) ?? '').replace(
    '<svg ',
    `<svg x="75" y="75" width="150" height="150" style="color:#fff" `,
  );
  return {
    width: 300,
    height: 300,
    drawing: `${circle(150, 150, 140, colour)}${circle(150, 150, 112, '#fff', 'opacity=".14"')}${image}`,
  };
};

const missing = `<defs>${gradient('grey', '#eef1f2', '#d9dfe2')}</defs>${rect(0, 0, 900, 600, 'url(#grey)')}${shape('M450 190 290 320h44v110h82v-76h68v76h82V320h44z', '#a9b4ba')}`;

const buildingOf = (random: Random, name: string): Building => {
  // A name that does not start with a letter and digits leaves both parts undefined; the number
  // then becomes NaN, fails the range tests and ends at the last line. The order matters: "h205"
  // is a garage, since the numbers are tested before the "h".
  const [, kind, number] = /^([a-z])(\d+)/.exec(name) ?? [];
  if (kind === 'p' || kind === 'v') return random.pick(['apartments', 'apartments', 'villa']);
  if (Number(number) >= 201 && Number(number) <= 210) return 'garage';
  if (Number(number) >= 211 && Number(number) <= 220) return 'shop';
  if (kind === 'h') return random.pick(['rowHouses', 'rowHouses', 'villa']);
  return random.pick(['apartments', 'apartments', 'canalHouses']);
};

const draw = (name: string): { width: number; height: number; drawing: string } => {
  const [base = '', extension] = name.split('.');
  const random = createRandom(seedOf(base));
  const scene = (drawing: string) => ({ width: 900, height: 600, drawing });
  // The first match wins, so a plan that ends in ".svg" is still a floor plan and not a logo.
  if (base.startsWith('taak-')) return task(random, base.slice('taak-'.length));
  if (base === 'imageNotFound') return scene(missing);
  if (/plan|plattegrond/.test(base)) return scene(drawFloorPlan(random));
  if (extension === 'svg') return logo(random, base);
  if (base.startsWith('kamer-'))
    return scene(drawInside(random, base.endsWith('keuken') ? 'kitchen' : 'livingRoom'));
  // Without a number, or with 1, the building is shown from outside. From 2 on the rooms take
  // turns: 2 is the living room, 5 the bathroom and 6 the living room again.
  const picture = Number(/-(\d+)$/.exec(base)?.[1] ?? 1);
  return scene(
    picture > 1
      ? drawInside(random, roomOrder[(picture - 2) % roomOrder.length]!)
      : drawOutside(random, buildingOf(random, base)),
  );
};

/**
 * A picture of the portal, with the size that the end of its name asks for: ".582f388" fills that frame,
 * ".2000m2000" and ".210x999" fit into it.
 */
export const findPicture = (file: string) => {
  // Without a size at the end the pattern fails, name falls back to the whole file and the scale
  // stays 1.
  const [, name = file, wide, fit, high] = /^(.*)\.(\d+)([fmx])(\d+)$/.exec(file) ?? [];
  const { width, height, drawing } = draw(name);
  // The smaller ratio makes the picture fit: for ".2000m2000" it is 2000 / 900, which gives 2000
  // by 1333. With "f" the frame's own size is used and the scale is ignored.
  const scale = wide ? Math.min(Number(wide) / width, Number(high) / height) : 1;
  const [w = 0, h = 0] =
    fit === 'f' ? [Number(wide), Number(high)] : [width, height].map((side) => Math.round(side * scale));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  return { name, svg, width: w, height: h };
};
