import { customerLook } from '../base/customerLook';

/** Blue with sea green. */
export const look = customerLook({
  colours: {
    primary: '#0069b4',
    secondary: '#1d1d1b',
    'accent-01': '#007887',
    'accent-02': '#60beb1',
  },
  supports: ['#cfe3f2', '#d3ebe8', '#e4eef0', '#def1ee', '#eceff1', '#f5f7f8'],
});
