import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fontFaces } from '../src/themes/base/fontFaces';
import { customer, look, settings } from './customer';
import { shellSettings } from './shellSettings';

// The native shell's tools read its settings where they run: beside the folder with the web app.
writeFileSync('capacitor.config.json', JSON.stringify(shellSettings(customer, settings), null, 2));

// The fonts of other customers stay out of the app.
const assets = 'build/@norvo-design-system-assets';
const ownFonts = fontFaces(look.fonts.families);
for (const file of readdirSync(assets, { recursive: true, encoding: 'utf8' })) {
  if (file.endsWith('.woff2') && !ownFonts.includes(file)) rmSync(join(assets, file));
}

// Servers know the scripts in the host page by their hashes: customers take these from the README.
const hostPage = readFileSync('build/index.html', 'utf8');
const readme = readFileSync('README.md', 'utf8');
for (const [, script = ''] of hostPage.matchAll(/<script(?![^>]* src=)[^>]*>(.*?)<\/script>/gs)) {
  const hash = `'sha256-${createHash('sha256').update(script).digest('base64')}'`;
  if (!readme.includes(hash)) {
    throw new Error(`A script in the host page has changed: the policy in README.md needs its hash, ${hash}`);
  }
}

// What each start needs is compiled while it comes in. Otherwise the browser reads each function anew when it is first
// called, and the user waits for it.
for (const [file] of hostPage.matchAll(/assets\/[^"]+\.js/g)) {
  const code = readFileSync(`build/${file}`, 'utf8');
  writeFileSync(`build/${file}`, `//# allFunctionsCalledOnLoad\n${code}`);
}
