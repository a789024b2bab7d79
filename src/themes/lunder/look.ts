import { customerLook } from '../base/customerLook';

/** Water blue with one warm colour, and square corners. */
export const look = customerLook({
  colours: { primary: '#0b77b0', secondary: '#b3430f', 'accent-01': '#179fe3' },
  controlRadius: 'sm',
});
