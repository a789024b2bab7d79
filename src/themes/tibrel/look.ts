import { customerLook } from '../base/customerLook';

/** Two blues on the colour of a clear morning. */
export const look = customerLook({
  colours: { primary: '#03506b', secondary: '#0079a1', 'accent-01': '#d7ecf5', 'accent-02': '#0085b0' },
  tokens: {
    '--vox-gradient-02-from': 'var(--vox-color-primary)',
    '--vox-gradient-02-to': 'var(--vox-color-secondary)',
    '--vox-gradient-02-foreground': '#ffffff',
    '--vox-gradient-02-foreground-hover': '#ffffff',
  },
});
