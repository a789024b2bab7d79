import { customerLook } from '../base/customerLook';

/** The blue of the logo, dark enough for text, on a pale tint of it. */
export const look = customerLook({
  colours: { primary: '#00789d', secondary: '#004f68', 'accent-01': '#c4313a', 'accent-02': '#0091be' },
});
