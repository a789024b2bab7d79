import type { Plugin } from 'vite';

type Rewrite = [pattern: RegExp, replacement: string];

const sxImports = /^import (styleFunctionSx|defaultSxConfig)\b.*$/gm;

const rewrites: Record<string, Rewrite[]> = {
  // The page framework makes a component of each of its elements. The bundler takes that for an effect and keeps
  // them all, with their icons, unless it is told otherwise.
  '@ionic/react/dist/index.js': [
    [/^(const \w+ = )(create\w+|React\.memo)\(/gm, '$1/*@__PURE__*/ $2('],
    [/ extends React\./g, ' extends Base'],
    [/^/, 'const BaseComponent = React.Component, BasePureComponent = React.PureComponent; '],
  ],
  // The short style notation: only text fields use it, and they bring it themselves.
  '@mui/system/createTheme/createTheme.mjs': [
    [sxImports, ''],
    [/^ {2}muiTheme\.unstable_sxConfig = [\s\S]*?(?=^ {2}muiTheme\.internal_cache = )/m, ''],
  ],
  '@mui/material/styles/createThemeNoVars.mjs': [
    [sxImports, ''],
    [/^ {2}muiTheme\.unstable_sxConfig = [\s\S]*?(?=^ {2}muiTheme\.applyFocusVisible = )/m, ''],
  ],
  // The app's theme has no CSS variables of the widget kit's own: "cssVariables" stays off.
  '@mui/material/styles/createTheme.mjs': [[/^import createThemeWithVars .*$/m, '']],
};

/** Keeps parts of the libraries out of the build that the app never reaches. */
export const unusedParts = (): Plugin => {
  const awaited = new Set(Object.keys(rewrites));
  return {
    name: 'unused-parts',
    apply: 'build',
    transform(code, id) {
      const file = Object.keys(rewrites).find((path) => id.endsWith(`node_modules/${path}`));
      if (!file) return;
      awaited.delete(file);
      return {
        code: rewrites[file]!.reduce((before, [pattern, replacement]) => {
          const after = before.replace(pattern, replacement);
          if (after === before) this.error(`${file} has nothing like ${pattern} any more`);
          return after;
        }, code),
        map: null,
      };
    },
    buildEnd(error) {
      if (!error && awaited.size) this.error(`The build has no ${[...awaited].join(', ')} any more`);
    },
  };
};
