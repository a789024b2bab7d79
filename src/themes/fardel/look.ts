import { customerLook } from '../base/customerLook';

/** Blue on pale lilac, with the green and orange of the feathers. */
export const look = customerLook({
  colours: {
    primary: '#2a358c',
    secondary: '#55700a',
    'accent-01': '#8f4f8a',
    'accent-02': '#36a9e1',
    'accent-03': '#f39200',
  },
});
