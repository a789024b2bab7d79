import type { FontFamily } from './lookForm';

/**
 * The keys are parts of file names, the values CSS weights.
 */
const weights = { light: 300, regular: 400, medium: 500, semibold: 600, bold: 700, extrabold: 800 };

export const openSans: FontFamily = {
  name: 'opensans',
  faces: Object.entries(weights).flatMap(([name, weight]) => [
    { file: `opensans/opensans-${name}`, weight },
    { file: `opensans/opensans-${name}-italic`, weight, style: 'italic' },
  ]),
};

/**
 * Names its four weights itself, without italics.
 */
export const ptRootUi: FontFamily = {
  name: 'pt-root-ui',
  faces: (['light', 'regular', 'medium', 'bold'] as const).map((name) => ({
    file: `pt-root-ui/pt-root-ui-${name}`,
    weight: weights[name],
  })),
};

/**
 * Italic files here have no hyphen before "italic", unlike those of opensans.
 */
export const metropolis: FontFamily = {
  name: 'metropolis',
  faces: Object.entries(weights).flatMap(([name, weight]) => [
    { file: `metropolis/metropolis-${name}`, weight },
    { file: `metropolis/metropolis-${name}italic`, weight, style: 'italic' },
  ]),
};
