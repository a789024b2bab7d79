import { execSync, spawnSync } from 'node:child_process';
import { chromiumPath } from './chromium';

/** The tests need a browser. Where this run may install one, it does. */
if (!chromiumPath()) {
  const mayInstall = process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0;
  if (mayInstall) execSync('apt-get update -qq && apt-get install -y -qq chromium', { stdio: 'inherit' });
  if (!chromiumPath()) {
    console.error('The tests need Chromium: install it, or name it in CHROMIUM_PATH.');
    process.exit(1);
  }
}
