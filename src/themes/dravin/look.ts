import { customerLook } from '../base/customerLook';
import { metropolis, openSans } from '../base/fontFamilies';

/** Near black with sky blue. */
export const look = customerLook({
  colours: {
    primary: '#16171e',
    secondary: '#1f6f8b',
    'accent-01': '#c81717',
    'accent-02': '#7cdaf7',
  },
  fonts: {
    body: 'opensans, sans-serif',
    headline: 'metropolis, opensans, sans-serif',
    families: [openSans, metropolis],
  },
});
