import { untilLoaded } from 'vox-design-system';
import type { KeyTable } from './staticResources';

const tables = import.meta.glob<KeyTable>('./resources/*/elements.json', { import: 'default' });

/** Texts for the design system's elements, which speak Dutch and English themselves. */
export const loadElementTexts = async (language: string): Promise<KeyTable> => {
  const load = tables[`./resources/${language}/elements.json`];
  return load ? untilLoaded(load) : {};
};
