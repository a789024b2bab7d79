import { type Plugin, runnerImport } from 'vite';
import type { Look } from './lookForm';

const stylesheet = 'customerTheme.css';
const form = new URL('stylesheet.ts', import.meta.url).pathname;

/** Makes the `customerTheme.css` that a theme imports: no such file exists, only the look beside it. */
export const themeStylesheets = (): Plugin => ({
  name: 'theme-stylesheets',
  enforce: 'pre',
  async resolveId(source, importer) {
    if (!source.includes(`/${stylesheet}`)) return;
    const look = await this.resolve(source.replace(stylesheet, 'look.ts'), importer);
    return look?.id.replace('look.ts', stylesheet);
  },
  async load(id) {
    const [file = ''] = id.split('?');
    if (!file.endsWith(`/${stylesheet}`)) return;
    const [writer, customer] = await Promise.all([
      runnerImport<typeof import('./stylesheet')>(form),
      runnerImport<{ look: Look }>(file.replace(stylesheet, 'look.ts')),
    ]);
    for (const source of [...writer.dependencies, ...customer.dependencies]) this.addWatchFile(source);
    return writer.module.stylesheetOf(customer.module.look);
  },
});
