import { customerLook } from '../base/customerLook';

/** The purple of the logo and black. */
export const look = customerLook({
  colours: {
    primary: '#a61f7d',
    secondary: '#2f2f2f',
    'accent-01': '#d28fbe',
  },
});
