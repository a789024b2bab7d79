import { customerLook } from '../base/customerLook';

/** Brick red and black. */
export const look = customerLook({
  colours: { primary: '#b5391d', secondary: '#231f20', 'accent-01': '#ffcfc2', 'accent-02': '#fe5e41' },
});
