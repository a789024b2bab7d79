import { customerLook } from '../form/customerLook';
import { openSans, ptRootUi } from '../form/fontFamilies';
import type { Tokens } from '../form/lookForm';

const red = { base: '#e3000b', subtle: '#fbd9da', dark: '#7b2428', light: '#ff131f', headline: '#e3000b' };
const blue = { base: '#0084b5', subtle: '#d9edf4', dark: '#1d4f62', light: '#00b6ff', headline: '#0084b5' };
const green = { base: '#6fbc85', subtle: '#e9f5ed', dark: '#547e60', light: '#a8ddb7', headline: '#4B8F5E' };
const slate = '#4b5358';
const ink = '#263238';

/** Headlines on tints have the colour of the text; the tint's own colour comes under the pointer. */
const headlinesOnTints = Object.fromEntries(
  ['primary', 'accent-01', 'accent-02', 'accent-03', 'accent-04']
    .concat('danger', 'info', 'success', 'warning', 'highlight')
    .map((colour) => [`--vox-typography-headline-color-${colour}-subtle-foreground`, ink]),
);
const headlineLevels = Object.fromEntries(
  ['xs', 'sm', 'md', 'lg', 'xl'].map((level) => [`--vox-typography-headline-${level}-color`, slate]),
);

const markerRing = '0px 0px 0px 4px #e3000b70';
const clusterRing = '0px 0px 0px 4px #e3000bA8';

const elements: Tokens = {
  '--vox-accordion-divider-background': '#3a3e4133',
  '--vox-accordion-icon-color': ink,
  '--vox-accordion-icon-color-hover': 'var(--vox-color-primary)',
  '--vox-button-inset-y': '6px',
  '--vox-button-preset-neutral-outlined-border-color': 'var(--vox-color-grey-100)',
  '--vox-button-preset-neutral-outlined-border-color-hover': 'var(--vox-color-grey-200)',
  '--vox-calendar-button-color-hover': 'var(--vox-color-primary-dark)',
  '--vox-card-border-radius': 'var(--vox-shape-radius-md)',
  '--vox-drawer-border-radius': 'var(--vox-shape-radius-lg)',
  '--vox-input-background-on': 'var(--vox-color-accent-01)',
  '--vox-input-border-color-focus': 'var(--vox-color-accent-01)',
  '--vox-input-box-shadow-focus': '0 0 0 .25rem color-mix(in srgb, #0084b5 20%, transparent)',
  '--vox-item-label-color': 'var(--vox-color-primary)',
  '--vox-map-marker-box-shadow-active': markerRing,
  '--vox-map-marker-box-shadow-hover': markerRing,
  '--vox-map-marker-cluster-box-shadow': clusterRing,
  '--vox-map-marker-cluster-box-shadow-active': clusterRing,
  '--vox-map-marker-cluster-box-shadow-hover': clusterRing,
  '--vox-range-slider-selected-background': 'var(--vox-color-accent-01)',
  '--vox-toast-border-radius': 'var(--vox-shape-radius-sm)',
};

export const look = customerLook({
  colours: {
    primary: red,
    secondary: {
      base: slate,
      subtle: '#e4e5e6',
      dark: '#000000',
      light: '#606c74',
      headline: '#4B5358',
    },
    'accent-01': blue,
    'accent-02': {
      base: '#b0def1',
      subtle: '#f3fafd',
      dark: '#68a3bc',
      light: '#def1f9',
      headline: '#3686A6',
    },
    'accent-03': green,
    'accent-04': {
      base: '#b9d478',
      subtle: '#f5f9eb',
      dark: '#829553',
      light: '#e2f0bf',
      headline: '#72893C',
    },
    danger: red,
    info: blue,
    success: green,
    warning: {
      base: '#f59d25',
      subtle: '#fef0de',
      dark: '#c7731c',
      light: '#ffc369',
      headline: '#B77316',
    },
    highlight: {
      base: '#ffe054',
      subtle: '#fffae5',
      dark: '#edb515',
      light: '#ffe880',
      headline: '#9D8417',
    },
    neutral: {
      base: '#607d8b',
      subtle: '#dfe5e8',
      dark: '#4a555b',
      light: '#82a1af',
      headline: '#607d8b',
    },
  },
  supports: ['#ffe054', '#fffae6', '#f59d25', '#fef0df', '#f3fbfc', '#f5f7f8'],
  lightTextOn: [
    ...['primary', 'secondary', 'accent-01', 'danger', 'info', 'neutral', 'black', 'grey'],
    ...[300, 400, 500, 600, 700, 800, 900].map((step) => `grey-${step}`),
  ],
  controlRadius: 'sm',
  fonts: { body: 'opensans, sans-serif', headline: 'opensans, sans-serif', families: [openSans, ptRootUi] },
  tokens: {
    '--vox-text-color-contrast-hover': '#ffffffb0',
    '--vox-text-color-muted': '#78909c',
    '--vox-text-color-danger': '#e3000b',
    '--vox-text-color-info': '#0084b5',
    '--vox-text-color-success': '#4B8F5E',
    '--vox-text-color-warning': '#B77316',
    '--vox-gradient-01-foreground-hover': '#ffffffb0',
    '--vox-typography-uniwidth-font-family': 'pt-root-ui, sans-serif',
    ...headlineLevels,
    ...headlinesOnTints,
    ...elements,
  },
});
