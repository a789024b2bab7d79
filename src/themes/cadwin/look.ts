import { customerLook } from '../base/customerLook';

/** Green, with a darker green for icons. */
export const look = customerLook({
  colours: {
    primary: '#2a8147',
    secondary: '#23452d',
    'accent-01': '#1d7585',
    'accent-02': '#3eb1c8',
    'accent-03': '#ef6e57',
  },
});
