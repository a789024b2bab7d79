import { customerLook } from '../base/customerLook';

/** Purple and cream, over a picture of the town at dusk. */
export const look = customerLook({
  colours: { primary: '#6a2c70', secondary: '#952d98', 'accent-01': '#e31719', 'accent-02': '#f2b84b' },
});
