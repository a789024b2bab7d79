import { customerLook } from '../base/customerLook';

/** The orange of the logo, dark enough for text, with yellow. */
export const look = customerLook({
  colours: {
    primary: '#a8540c',
    secondary: '#5c4326',
    'accent-01': '#fbbc33',
  },
});
