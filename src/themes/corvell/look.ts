import { customerLook } from '../base/customerLook';

/** Deep water. */
export const look = customerLook({
  colours: { primary: '#0f6e6e', secondary: '#123c45', 'accent-01': '#d9722f' },
});
