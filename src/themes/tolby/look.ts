import { customerLook } from '../base/customerLook';

/** Black and amber on pale sand. */
export const look = customerLook({
  colours: {
    primary: '#1a1919',
    secondary: '#8a5b00',
    'accent-01': '#eda50f',
  },
  supports: ['#f3f0ea', '#f6e3ba', '#e4e0d8', '#efece6', '#f7f5f1', '#fbfaf8'],
});
