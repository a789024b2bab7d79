// Plain JavaScript: runs before the tests, on a machine that may have no browser yet.
import { execSync, spawnSync } from 'node:child_process';

const found = () => {
  if (process.env.CHROMIUM_PATH) return true;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];
  return names.some((name) => spawnSync('which', [name]).status === 0);
};

if (!found()) {
  const mayInstall = process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0;
  if (mayInstall) execSync('apt-get update -qq && apt-get install -y -qq chromium', { stdio: 'inherit' });
  if (!found()) {
    console.error('The tests need Chromium: install it, or name it in CHROMIUM_PATH.');
    process.exit(1);
  }
}
