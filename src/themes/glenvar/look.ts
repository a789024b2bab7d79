import { customerLook } from '../base/customerLook';

/** The green of a valley. */
export const look = customerLook({
  colours: { primary: '#2f6b3c', secondary: '#21452b', 'accent-01': '#d9a441' },
});
