import { customerLook } from '../base/customerLook';

/** Blue with the red of the logo. */
export const look = customerLook({
  colours: {
    primary: '#125a95',
    secondary: '#c20511',
    'accent-01': '#f1c40f',
  },
});
