import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { settings } from './customer';
import { shellSettings } from './shellSettings';

// The native shell's tools read its settings where they run: beside the folder with the web app.
writeFileSync('capacitor.config.json', JSON.stringify(shellSettings(settings), null, 2));

const filesIn = (folder: string, extension: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith(extension))
    .map((file) => join(folder, file));

// The fonts of other customers stay out of the app.
const styles = filesIn('build/assets', '.css').map((file) => readFileSync(file, 'utf8'));
for (const font of filesIn('build/@norvo-design-system-assets', '.woff2')) {
  const address = font.replace('build', '');
  if (!styles.some((style) => style.includes(address))) rmSync(font);
}

// What each start needs is compiled while it comes in. Otherwise the browser reads each function anew when it is first
// called, and the user waits for it.
const hostPage = readFileSync('build/index.html', 'utf8');
for (const [file] of hostPage.matchAll(/assets\/[^"]+\.js/g)) {
  const code = readFileSync(`build/${file}`, 'utf8');
  writeFileSync(`build/${file}`, `//# allFunctionsCalledOnLoad\n${code}`);
}
