import { customerLook } from '../form/customerLook';

/** Dark red with lime, and navy for text and icons. */
export const look = customerLook({
  colours: { primary: '#a60000', secondary: '#cad506', 'accent-01': '#1b3255' },
  text: '#1b3255',
});
