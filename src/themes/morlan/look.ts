import { customerLook } from '../base/customerLook';

/** The blue of the logo, dark enough for text, with teal and yellow. */
export const look = customerLook({
  colours: {
    primary: '#1d72a3',
    secondary: '#3c3c3c',
    'accent-01': '#1f7d6f',
    'accent-02': '#3fb2a0',
    'accent-03': '#fbd323',
  },
});
