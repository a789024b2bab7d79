import { customerLook } from '../base/customerLook';

/** Dark blue with the green and light blue of the logo. */
export const look = customerLook({
  colours: {
    primary: '#15375d',
    secondary: '#47731c',
    'accent-01': '#60c3d6',
    'accent-02': '#7eb644',
  },
});
