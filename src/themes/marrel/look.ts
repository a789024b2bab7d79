import { customerLook } from '../base/customerLook';

/** Deep green on its palest tint, with the orange and pink of the tiles. */
export const look = customerLook({
  colours: {
    primary: { base: '#00723f', subtle: '#e3f0e9' },
    secondary: '#b04a0c',
    'accent-01': '#f37021',
    'accent-02': '#f6978f',
    'accent-03': '#d7df23',
  },
});
