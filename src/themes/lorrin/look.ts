import { customerLook } from '../base/customerLook';

/** The blue of the logo, dark enough for text, with its red and lime. */
export const look = customerLook({
  colours: {
    primary: '#00739f',
    secondary: '#4b4b4a',
    'accent-01': '#c20e20',
    'accent-02': '#009de0',
    'accent-03': '#c9d238',
  },
});
