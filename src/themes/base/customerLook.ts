/*
 * Fills a customer's partial look up to a complete one. A field the customer gives replaces the
 * shared one whole, except for colours, which are merged name by name. Greys and fonts that are
 * not replaced remain the same objects in all looks, so they must not be changed in place.
 */
import { openSans } from './fontFamilies';
import type { Look } from './lookForm';

type Colours = Look['colours'];

const shared = {
  colours: {
    'accent-02': '#5cb2d2',
    'accent-03': '#f2b84b',
    'accent-04': '#4c7a43',
    danger: '#c62828',
    info: '#1d6fa5',
    success: '#2e7d46',
    warning: '#a85b00',
    highlight: '#ffe054',
    neutral: '#546e7a',
  },
  greys: {
    25: '#f5f7f8',
    50: '#eceff1',
    100: '#cfd8dc',
    200: '#b0bec5',
    300: '#90a4ae',
    400: '#78909c',
    500: '#607d8b',
    600: '#546e7a',
    700: '#455a64',
    800: '#37474f',
    900: '#263238',
  },
  supports: ['#78909c', '#90a4ae', '#b0bec5', '#cfd8dc', '#eceff1', '#f5f7f8'],
  text: '#263238',
  lightTextHover: 'rgba(255, 255, 255, .69)',
  fonts: { body: 'opensans, sans-serif', headline: 'opensans, sans-serif', families: [openSans] },
} satisfies Partial<Record<keyof Look, unknown>>;

/**
 * These three colours are required because the shared set has no value for them.
 */
type OwnLook = Partial<Omit<Look, 'colours'>> & {
  colours: Partial<Colours> & Pick<Colours, 'primary' | 'secondary' | 'accent-01'>;
};

/** A look that names only what is the customer's own; the rest is what customers share. */
export const customerLook = ({ colours, ...own }: OwnLook): Look => ({
  ...shared,
  supports: [...shared.supports] as Look['supports'],
  ...own,
  colours: { ...shared.colours, ...colours },
});
