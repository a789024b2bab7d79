import { spawnSync } from 'node:child_process';
import { chromiumPath } from './chromium';
import { hasWebKit } from './webkit';

/** Where this run may install programs, it does. */
const install = (...packages: string[]) => {
  if (process.getuid?.() !== 0 || spawnSync('which', ['apt-get']).status !== 0) return;
  for (const command of [['update'], ['install', '-y', ...packages]]) {
    spawnSync('apt-get', ['-qq', ...command], { stdio: 'inherit' });
  }
};

if (!chromiumPath()) install('chromium');
if (!chromiumPath()) {
  console.error('The tests need Chromium: install it, or name it in CHROMIUM_PATH.');
  process.exit(1);
}
// The journey in WebKit is left out without it.
if (!hasWebKit()) install('webkit2gtk-driver', 'xvfb', '--no-install-recommends');
