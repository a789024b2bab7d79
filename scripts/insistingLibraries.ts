import type { Plugin } from 'vite';

/** The elements, the page frames and what stands in for the phone load their own parts when these are first needed. */
const libraries =
  /\/(design-system\/dist\/esm|@ionic\/core\/components|@capacitor\/\w+\/dist\/esm)\/[^/]+\.js$/;
const partImport = /\bimport\(\s*(?:\/\*.*?\*\/\s*)?((["'])\.\/[\w.-]+\2)\s*\)/g;

/** Such libraries ask for each part once: an element whose file got lost would stay empty. */
export const insistingLibraries = (): Plugin => {
  let hasElements = false;
  return {
    name: 'insisting-libraries',
    apply: 'build',
    enforce: 'pre',
    transform(code, id) {
      if (!libraries.test(id)) return;
      const insisting = code.replace(partImport, '(awaitedParts[$1] ??= untilLoaded(() => import($1)))');
      if (insisting === code) return;
      hasElements ||= code.includes('vox-button.entry.js');
      return {
        code: `import { untilLoaded } from 'vox-design-system';\nconst awaitedParts = {};\n${insisting}`,
        map: null,
      };
    },
    buildEnd(error) {
      if (!error && !hasElements) this.error('Nothing insists on the files of the elements any more');
    },
  };
};
