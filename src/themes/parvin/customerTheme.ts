/*
 * Sets headings, app bar and buttons in capitals, with coral for the smaller titles. Corners are
 * rounded by 32 in general, but paper is put back to square.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const coral = token('--vox-color-secondary');
  // Without "as const" the value would widen to string, which a type that lists the allowed text
  // transforms rejects once this is spread into a style.
  const capitals = { textTransform: 'uppercase' } as const;
  return {
    typography: {
      h1: { fontWeight: 400, ...capitals },
      h2: { fontWeight: 400, ...capitals },
      h5: { color: coral },
      subtitle1: { fontWeight: 'bold', color: coral, ...capitals },
      appBar: { default: capitals },
    },
    overrides: { MuiButton: { root: capitals } },
    shape: { borderRadius: 32 },
    components: {
      paper: { borderRadius: 0 },
      topTaskMenu: { background: token('--vox-color-accent-02') },
    },
  };
});
