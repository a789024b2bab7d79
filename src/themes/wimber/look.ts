import { customerLook } from '../base/customerLook';

/** Deep blue with ochre. */
export const look = customerLook({
  colours: {
    primary: '#001771',
    secondary: '#8a6400',
    'accent-01': '#eaaa00',
  },
});
