import { customerLook } from '../base/customerLook';

/** A blue on which both the black and the white of the logo read. */
export const look = customerLook({
  colours: { primary: '#007d99', secondary: '#1d1d1b', 'accent-01': '#00b4d5' },
  supports: ['#1d1d1b', '#5eb3d2', '#d6eff6', '#cfd8dc', '#eceff1', '#f5f7f8'],
});
