// Plain JavaScript: runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const run = (command, ...args) => {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  // A command that never started or was ended by a signal has a null status, which becomes exit
  // code 1.
  if (status !== 0) process.exit(status ?? 1);
};

const filesBelow = (path) => {
  if (!existsSync(path)) return [];
  return statSync(path).isDirectory()
    ? readdirSync(path).flatMap((name) => filesBelow(join(path, name)))
    : [path];
};

/** Runs a step again only when what it is made from has changed. */
const whenChanged = (name, sources, result, step) => {
  const hash = createHash('sha1');
  for (const file of sources.flatMap(filesBelow)) {
    // The path is hashed along with the contents, so renaming a file also counts as a change. A
    // different components.d.ts alone does not run the step again.
    if (!file.endsWith('components.d.ts')) hash.update(file).update(readFileSync(file));
  }
  const digest = hash.digest('hex');
  const stamp = join('node_modules', '.cache', 'woningaanbod', name);
  // Both the result and the stamp have to be there: deleting either one makes the step run again.
  if (existsSync(result) && existsSync(stamp) && readFileSync(stamp, 'utf8') === digest) return;
  step();
  // The stamp is written last. A command that fails ends the process inside run, so its step gets
  // no new stamp and is tried again next time.
  mkdirSync(join(stamp, '..'), { recursive: true });
  writeFileSync(stamp, digest);
};

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Node 20.19 or newer is needed; this is ${process.versions.node}.`);
  process.exit(1);
}

// The install goes first, because the steps below use what it puts in node_modules. They count the
// lock file among their sources too, so a change there runs them again.
whenChanged('install', ['package-lock.json'], 'node_modules/.package-lock.json', () =>
  run('npm', 'ci', '--no-audit', '--no-fund'),
);
whenChanged(
  'design-system',
  [
    'design-system/src',
    'design-system/stencil.config.ts',
    'design-system/package.json',
    'scripts/oldestBrowsers.ts',
    'package-lock.json',
  ],
  'design-system/loader/index.js',
  () => run('npm', 'run', 'build', '--workspace', 'design-system'),
);
whenChanged(
  'assets',
  ['scripts/copyAssets.ts', 'services/assets', 'package-lock.json'],
  'public/@norvo-design-system-assets',
  () => run('npx', 'tsx', 'scripts/copyAssets.ts'),
);
