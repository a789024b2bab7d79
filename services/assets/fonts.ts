/*
 * Ties the font files that the themes ask for to woff2 files in the installed Fontsource packages.
 * Each family names the package it takes its look from, and gives a weight and style for each of
 * its files. When the module loads, fontFiles flattens this into one map from the requested path
 * to the path on disk: "pt-root-ui/pt-root-ui-bold.woff2" leads to
 * source-sans-3-latin-700-normal.woff2. Nothing here checks that those files exist, so a weight
 * that the package lacks shows only when it is read.
 */
import { packageFile } from './packageFile';

/**
 * The package in "from" may differ from the family's own name. The keys of "files" are names
 * without their extension, and a file that is not marked italic gets the normal style.
 */
type Family = { from: string; files: Record<string, [weight: number, italic?: 'italic']> };

/**
 * Makes two files of each weight, upright and italic, and lets the caller spell their names, as
 * the families do that differently. From light and 300 come "opensans-light" and
 * "opensans-light-italic", both with weight 300.
 */
const files = (names: Record<string, number>, name: (weight: string, italic: boolean) => string) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([weight, value]) => [
      [name(weight, false), [value]],
      [name(weight, true), [value, 'italic']],
    ]),
  ) as Family['files'];

/**
 * Shared by the families that write weights in lower case. A weight added here gives each of them
 * two more files, which their packages must then have.
 */
const weights = { light: 300, regular: 400, medium: 500, semibold: 600, bold: 700, extrabold: 800 };

/** Folder and files as the themes name them. Families that are not free are lent the look of a free one. */
const families: Record<string, Family> = {
  opensans: {
    from: 'open-sans',
    files: files(weights, (weight, italic) => `opensans-${weight}${italic ? '-italic' : ''}`),
  },
  'source-sans-3': {
    from: 'source-sans-3',
    files: files(
      {
        ExtraLight: 200,
        Light: 300,
        Regular: 400,
        Medium: 500,
        SemiBold: 600,
        Bold: 700,
        ExtraBold: 800,
        Black: 900,
      },
      (weight, italic) =>
        `SourceSans3-${italic ? `${weight}Italic`.replace('RegularItalic', 'Italic') : weight}`,
    ),
  },
  metropolis: {
    from: 'metropolis',
    files: files(weights, (weight, italic) => `metropolis-${weight}${italic ? 'italic' : ''}`),
  },
  'yanone-kaffeesatz': {
    from: 'yanone-kaffeesatz',
    files: { 'yanone-kaffeesatz-latin-regular': [400], 'yanone-kaffeesatz-latin-bold': [700] },
  },
  staatliches: { from: 'staatliches', files: { 'Staatliches-Regular': [400] } },
  'pt-root-ui': {
    from: 'source-sans-3',
    files: {
      'pt-root-ui-light': [300],
      'pt-root-ui-regular': [400],
      'pt-root-ui-medium': [500],
      'pt-root-ui-bold': [700],
    },
  },
  graphik: {
    from: 'metropolis',
    files: {
      'Graphik-Regular-Web': [400],
      'Graphik-RegularItalic-Web': [400, 'italic'],
      'Graphik-Semibold-Web': [600],
      'Graphik-Bold-Web': [700],
    },
  },
  'good-sans': { from: 'metropolis', files: { 'GoodSans-Regular': [400], 'GoodSans-Medium': [500] } },
  aachen: { from: 'metropolis', files: { 'AachenTL-Roman': [800] } },
  'officina-sans': {
    from: 'source-sans-3',
    files: {
      'OfficinaSansStd-Book': [400],
      'OfficinaSansStd-BookItalic': [400, 'italic'],
      'OfficinaSansStd-Bold': [700],
      'OfficinaSansStd-BoldItalic': [700, 'italic'],
    },
  },
  'officina-serif': {
    from: 'open-sans',
    files: {
      'OfficinaSerifStd-Book': [400],
      'OfficinaSerifStd-BookItalic': [400, 'italic'],
      'OfficinaSerifStd-Bold': [700],
      'OfficinaSerifStd-BoldItalic': [700, 'italic'],
    },
  },
};

/** Every font file of the themes ("opensans/opensans-light.woff2"), with the package file that it comes from. */
export const fontFiles = new Map(
  Object.entries(families).flatMap(([folder, { from, files }]) =>
    Object.entries(files).map(([name, [weight, style = 'normal']]): [string, string] => [
      `${folder}/${name}.woff2`,
      packageFile(`@fontsource/${from}/files/${from}-latin-${weight}-${style}.woff2`),
    ]),
  ),
);
