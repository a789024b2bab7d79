/*
 * Sets the app on accent-02 with that colour's own foreground, gives papers square corners and
 * takes the app bar's text size from the medium headline.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  palette: {
    appBackground: token('--vox-color-accent-02'),
    appBackgroundContrast: token('--vox-color-accent-02-foreground'),
  },
  typography: { appBar: { default: { fontSize: 'var(--vox-typography-headline-md-font-size)' } } },
  components: { paper: { borderRadius: 0 } },
}));
