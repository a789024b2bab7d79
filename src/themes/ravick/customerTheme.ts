/*
 * Lays a picture behind the app: appBackground holds a complete CSS background value, position
 * before the slash and size after it, not a plain colour. The ?no-inline suffix makes Vite give
 * the address of a separate file instead of a data URI.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import picture from './ravick_background.svg?no-inline';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => {
  const secondary = token('--vox-color-secondary');
  return {
    palette: { appBackground: `url('${picture}') center center/cover`, usePageBackground: false },
    typography: {
      appBar: { default: { color: token('--vox-color-accent-01-subtle') } },
      h1: { fontWeight: 400 },
      h2: { fontWeight: 400 },
      subtitle1: { fontWeight: 'bold', textTransform: 'uppercase', color: secondary },
    },
    components: { footerMenu: { activeItemColor: secondary } },
  };
});
