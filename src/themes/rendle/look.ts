import { customerLook } from '../base/customerLook';

/** Navy with the teal, slate blue and amber of the logo. */
export const look = customerLook({
  colours: {
    primary: '#007a87',
    secondary: '#1d2748',
    'accent-01': '#5f6fae',
    'accent-02': '#00a2b0',
    'accent-03': '#f9b500',
  },
});
