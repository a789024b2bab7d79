/*
 * Builds a theme with square paper corners, headings in the secondary colour and an app bar set in
 * the body font.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  // One object serves h1 to h6, so a change here moves all six.
  const heading = { color: token('--vox-color-secondary') };
  return {
    typography: {
      appBar: { default: { fontFamily: token('--vox-typography-body-font-family') } },
      h1: heading,
      h2: heading,
      h3: heading,
      h4: heading,
      h5: heading,
      h6: heading,
    },
    components: {
      paper: { borderRadius: 0 },
      topTaskMenu: { background: token('--vox-color-accent-01') },
    },
  };
});
