import { customerLook } from '../base/customerLook';

/** The red of berries. */
export const look = customerLook({
  colours: { primary: '#8a2f55', secondary: '#4b1f36', 'accent-01': '#d9a32b' },
});
