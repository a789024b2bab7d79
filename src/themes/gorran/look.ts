import { customerLook } from '../base/customerLook';

/** Purple with turquoise and the yellow of the banner. */
export const look = customerLook({
  colours: { primary: '#007a86', secondary: '#55477f', 'accent-01': '#eeeb66', 'accent-02': '#55477f' },
});
