import { customerLook } from '../base/customerLook';

/** Slate, and the light blue-grey of the logo. */
export const look = customerLook({
  colours: {
    primary: '#2c3e4a',
    secondary: '#4a6475',
    'accent-01': '#92aebd',
  },
});
