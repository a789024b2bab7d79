import { customerLook } from '../base/customerLook';

/** A clear blue with navy and coral. */
export const look = customerLook({
  colours: { primary: '#3e74d0', secondary: '#0c1f32', 'accent-01': '#ff7f66', 'accent-02': '#3fb2a0' },
});
