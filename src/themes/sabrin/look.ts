import { customerLook } from '../base/customerLook';

/** The navy and lime of the logo, with dark red for icons. */
export const look = customerLook({
  colours: { primary: '#1b3255', secondary: '#cad506', 'accent-01': '#a60000', 'accent-02': '#4d6fa3' },
});
