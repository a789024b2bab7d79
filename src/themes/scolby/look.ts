import { customerLook } from '../base/customerLook';

/** From dark to bright blue, with yellow and orange. */
export const look = customerLook({
  colours: {
    primary: '#1d4591',
    secondary: '#0077b3',
    'accent-01': '#fddd10',
    'accent-02': '#b35c00',
  },
});
