import { existsSync, readFileSync } from 'node:fs';
import { drawnIcons } from './drawnIcons';
import { packageFile } from './packageFile';

const material = (name: string) => packageFile(`@material-design-icons/svg/round/${name}.svg`);
const awesome = (style: string, name: string) =>
  packageFile(`@fortawesome/fontawesome-free/svgs/${style}/${name}.svg`);

const own = <T>(record: Record<string, T>, key: string) =>
  Object.hasOwn(record, key) ? record[key] : undefined;

/** The free set has few regular icons and no light ones, and some names only the other maker knows. */
const regular = (name: string) => [awesome('regular', name), awesome('solid', name), material(name)];

const sources: Record<string, (name: string) => string[]> = {
  mui: (name) => [material(name), awesome('solid', name)],
  'fa-solid': (name) => [awesome('solid', name), material(name)],
  'fa-regular': regular,
  'fa-light': regular,
};

/** The image takes its size and colour from the text around it. */
const inheritLook = (svg: string) =>
  svg
    .replace(/<!--.*?-->/gs, '')
    .replace(/<svg [^>]*>/, (tag) =>
      tag.replace(/ (width|height|fill)="[^"]*"/g, '').replace('<svg', '<svg fill="currentColor"'),
    )
    .trim();

/** An icon's markup, or nothing when there is none of that name. A theme's own icons are its library `theme-…`. */
export const findIcon = (library: string, name: string): string | undefined => {
  if (!/^[a-z0-9_-]+$/i.test(name)) return undefined;
  const drawn = own(drawnIcons, name);
  if (drawn) return drawn.startsWith('<') ? drawn : findIcon('mui', drawn);
  const find = own(sources, library.startsWith('theme-') ? 'mui' : library);
  const file = find?.(name).find((path) => existsSync(path));
  return file && inheritLook(readFileSync(file, 'utf8'));
};
