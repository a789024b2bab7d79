import { customerLook } from '../base/customerLook';

/** Blue on the palest grey, with the green and red of the chevrons. */
export const look = customerLook({
  colours: {
    primary: '#006ec7',
    secondary: '#2b6e56',
    'accent-01': '#59ba96',
    'accent-02': '#c7c7c7',
  },
  supports: ['#eaf1f7', '#dff1ea', '#f9ddd8', '#cfd8dc', '#eceff1', '#f5f7f8'],
});
