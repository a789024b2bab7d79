/*
 * Puts one customer's look on the document at a time, through a single style element whose text
 * each change replaces.
 */
import { fontFaces } from '../../src/themes/base/fontFaces';
import type { Look } from '../../src/themes/base/lookForm';
import { stylesheetOf } from '../../src/themes/base/stylesheet';

const files = import.meta.glob<Look>('../../src/themes/*/look.ts', { import: 'look' });
/**
 * The folder gives the name: `themes/halvern/look.ts` becomes `halvern`. The value is a loader,
 * called when the theme is applied.
 */
const looks = new Map(Object.entries(files).map(([file, load]) => [file.split('/').at(-2)!, load]));
const style = document.head.appendChild(document.createElement('style'));

/** The elements' own look, and that of every customer. */
export const themes = ['default', ...looks.keys()];

export const applyTheme = async (theme: string) => {
  const look = await looks.get(theme)?.();
  // 'default' has no look, so the empty text takes the previous customer's rules away.
  style.textContent = look ? fontFaces(look.fonts.families) + stylesheetOf(look) : '';
};
