import { customerLook } from '../base/customerLook';

/** Night blue with the teal of the logo, dark enough for text. */
export const look = customerLook({
  colours: {
    primary: '#181e35',
    secondary: '#4b5472',
    'accent-01': '#037780',
  },
});
