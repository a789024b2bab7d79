import { customerLook } from '../base/customerLook';

/** The purple of the name, with the blue of the pictures. */
export const look = customerLook({
  colours: {
    primary: '#853376',
    secondary: '#2a6db0',
    'accent-01': '#b84a0f',
    'accent-02': '#4dbbb8',
    'accent-03': '#fdc42d',
    'accent-04': '#37803a',
  },
});
