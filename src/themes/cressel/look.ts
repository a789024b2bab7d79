import { customerLook } from '../base/customerLook';

/** Blue on the palest green. */
export const look = customerLook({
  colours: {
    primary: '#0065bd',
    secondary: '#007a2e',
    'accent-01': '#009fda',
  },
  supports: ['#dcf0e2', '#cfe5f5', '#e8e4da', '#cfd8dc', '#eceff1', '#f5f7f8'],
});
