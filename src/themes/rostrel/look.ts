import { customerLook } from '../base/customerLook';

/** Dark petrol with the red of the house balloon. */
export const look = customerLook({
  colours: {
    primary: '#003d4f',
    secondary: '#c8303f',
    'accent-01': '#1d7186',
    'accent-02': '#ea5160',
  },
});
