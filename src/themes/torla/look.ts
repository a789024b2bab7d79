import { customerLook } from '../base/customerLook';

/** A green on which both white text and the near-black logo read. */
export const look = customerLook({
  colours: { primary: '#4b806d', secondary: '#1a1919', 'accent-01': '#b02238', 'accent-02': '#b0cec2' },
});
