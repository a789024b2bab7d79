import type { Plugin } from 'vite';

const rewrites: Record<string, (code: string) => string> = {
  // The page framework makes a component of each of its elements. The bundler takes that for an effect and keeps
  // them all, with their icons, unless it is told otherwise.
  '@ionic/react/dist/index.js': (code) =>
    `const BaseComponent = React.Component, BasePureComponent = React.PureComponent; ${code
      .replace(/^(const \w+ = )(create\w+|React\.memo)\(/gm, '$1/*@__PURE__*/ $2(')
      .replace(/ extends React\./g, ' extends Base')}`,
  // The app's theme has no CSS variables of the widget kit's own: "cssVariables" stays off.
  '@mui/material/styles/createTheme.mjs': (code) => code.replace(/^import createThemeWithVars .*$/m, ''),
};

/** Keeps parts of the libraries out of the build that the app never reaches. */
export const unusedParts: Plugin = {
  name: 'unused-parts',
  apply: 'build',
  transform(code, id) {
    const file = Object.keys(rewrites).find((path) => id.endsWith(`node_modules/${path}`));
    return file ? { code: rewrites[file]!(code), map: null } : undefined;
  },
};
