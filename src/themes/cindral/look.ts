import { customerLook } from '../base/customerLook';

/** Ember on slate. */
export const look = customerLook({
  colours: { primary: '#a63c1f', secondary: '#2b3a42', 'accent-01': '#e8a13a' },
});
