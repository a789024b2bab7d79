import { customerLook } from '../base/customerLook';

/** Plum that runs into orange. */
export const look = customerLook({
  colours: { primary: '#9c0f48', secondary: '#b84a0f', 'accent-01': '#f08217', 'accent-02': '#fc8300' },
  tokens: { '--vox-gradient-01-to': 'var(--vox-color-secondary)' },
});
