import { customerLook } from '../base/customerLook';

/** Deep green and red on a pale green. Its one font has no bold faces. */
export const look = customerLook({
  colours: { primary: '#00656a', secondary: '#52666c', 'accent-01': '#dcefef', 'accent-02': '#e2001a' },
  fonts: {
    body: 'opensans, sans-serif',
    headline: 'opensans, sans-serif',
    families: [
      {
        name: 'opensans',
        faces: [
          { file: 'opensans/opensans-light', weight: 300 },
          { file: 'opensans/opensans-light-italic', weight: 300, style: 'italic' },
          { file: 'opensans/opensans-regular', weight: 400 },
          { file: 'opensans/opensans-regular-italic', weight: 400, style: 'italic' },
        ],
      },
    ],
  },
});
