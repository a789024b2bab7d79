import { type Plugin, runnerImport } from 'vite';
import type { Look } from './lookForm';

const stylesheet = 'customerTheme.css';
const form = new URL('stylesheet.ts', import.meta.url).pathname;

/** A look, and what makes a stylesheet of it. */
const read = async (lookFile: string) => {
  const [writer, customer] = await Promise.all([
    runnerImport<typeof import('./stylesheet')>(form),
    runnerImport<{ look: Look }>(lookFile),
  ]);
  return {
    ...writer.module,
    look: customer.module.look,
    sources: [...writer.dependencies, ...customer.dependencies],
  };
};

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
    const { stylesheetOf, look, sources } = await read(file.replace(stylesheet, 'look.ts'));
    for (const source of sources) this.addWatchFile(source);
    return stylesheetOf(look);
  },
});

/** What the design system looks like by itself stays out of a build whose customer has a value of its own for it. */
export const ownTokensOnly = (): Plugin => ({
  name: 'own-tokens-only',
  apply: 'build',
  enforce: 'pre',
  async transform(code, id) {
    if (!id.endsWith('/vox-design-system.css')) return;
    const lookFile = await this.resolve('@theme/look.ts', id);
    const { tokensOf, look } = await read(lookFile!.id);
    const own = tokensOf(look);
    const withoutOwn = (rule: string) =>
      rule.replace(/(--[\w-]+):[^;}]*;?/g, (token, name: string) => (name in own ? '' : token));
    return { code: code.replace(/:where\(:root\)\{[^}]*/g, withoutOwn), map: null };
  },
});
