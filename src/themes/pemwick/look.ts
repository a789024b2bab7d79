import { customerLook } from '../base/customerLook';

/** Heather. */
export const look = customerLook({
  colours: { primary: '#6a3d7c', secondary: '#3f2350', 'accent-01': '#d99a2b' },
});
