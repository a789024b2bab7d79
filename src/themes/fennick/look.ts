import { customerLook } from '../base/customerLook';

/** The red and blue of the five figures in the logo; the blue is dark enough for icons on white. */
export const look = customerLook({
  colours: { primary: '#e5110c', secondary: '#0079ae', 'accent-01': '#007fb8', danger: '#b80d09' },
});
