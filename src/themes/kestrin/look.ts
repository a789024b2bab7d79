import { customerLook } from '../base/customerLook';

/** The blue of dusk. */
export const look = customerLook({
  colours: { primary: '#3d5a80', secondary: '#293241', 'accent-01': '#d9572f' },
});
