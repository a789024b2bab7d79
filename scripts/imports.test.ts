import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { expect, it } from 'vitest';

/** Each folder imports only from itself and from those below it: what it needs of a higher one is handed in. */
const order = [
  'bench',
  'e2e',
  'design-system/catalogue',
  'scripts',
  'services',
  'src/root',
  'src/reactions',
  'src/offer-details',
  'src/offers',
  'src/access',
  'src/housing',
  'src/shell',
  'src/kits',
  'src/translations',
  'customers',
  'src/app',
  'src/themes',
  'design-system',
];

const isTest = (file: string) => /\.test\.tsx?$|\/testing\//.test(file);
/** Plugins of the phone; only the layer that hides them knows them. */
const isPlugin = (name: string) => /^(@capacitor|capacitor-|cordova-)/.test(name);

const roomOf = (path: string) => order.findIndex((room) => `${path}/`.startsWith(`${room}/`));

const importsOf = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(/\b(?:from|import)\s*\(?\s*(?:\/\*.*?\*\/\s*)?'([^']+)'/g)].map(
    ([, name]) => name!,
  );

const pathOf = (file: string, name: string) => {
  if (name.startsWith('@/')) return `src/${name.slice(2)}`;
  if (name.startsWith('.')) return normalize(join(dirname(file), name));
  return name === 'vox-design-system' || name.startsWith('vox-design-system/') ? 'design-system' : undefined;
};

const files = order
  .flatMap((room) => readdirSync(room, { recursive: true }).map((file) => `${room}/${file}`))
  .filter(
    (file) => /\.tsx?$/.test(file) && !/\/(node_modules|dist|loader)\/|\.(config|stories)\./.test(file),
  );

it('keeps imports pointing downwards', () => {
  expect(files.length).toBeGreaterThan(1000);
  const wrong = files.flatMap((file) =>
    importsOf(file).flatMap((name) => {
      if (isPlugin(name)) return file.startsWith('src/app/platform/') ? [] : [`${file}: ${name}`];
      const path = pathOf(file, name);
      // What belongs to no room is a setting of the build.
      if (!path || roomOf(path) < 0) return [];
      const isUpwards = roomOf(path) < roomOf(file);
      // Tests run against the stand-in services, and look at what customers set.
      const isAllowed = isTest(file) && /^(services|customers)\//.test(path);
      return isUpwards && !isAllowed ? [`${file}: ${name}`] : [];
    }),
  );
  expect(wrong).toEqual([]);
});

it('keeps no file of the app that nothing imports', () => {
  const imported = new Set(
    files.flatMap((file) => importsOf(file).map((name) => pathOf(file, name)?.replace(/\.tsx?$/, ''))),
  );
  // A build takes the theme of its customer.
  const own = files.filter((file) => /^src\/(?!themes\/)/.test(file) && !/\.(test|d)\.tsx?$/.test(file));
  expect(own.filter((file) => !imported.has(file.replace(/\.tsx?$/, '')))).toEqual([
    // What the host page starts with.
    'src/root/hostPage.ts',
    'src/root/main.ts',
    // For screens of other apps.
    'src/shell/languages/useLanguageSwitch.ts',
    'src/app/hooks/useDevice.ts',
  ]);
});

it("names each setting that it takes from the builder's shell: all that is there would come into the app", () => {
  const own = files.filter((file) => /^(src|customers)\//.test(file));
  expect(own.filter((file) => /import\.meta\.env(?!\.VITE_)/.test(readFileSync(file, 'utf8')))).toEqual([]);
});
