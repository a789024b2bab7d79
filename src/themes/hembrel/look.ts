import { customerLook } from '../base/customerLook';

/** Pink with olive green. */
export const look = customerLook({
  colours: { primary: '#c92f6e', secondary: '#65703a', 'accent-01': '#e73081', 'accent-02': '#da3d7e' },
});
