/*
 * Builds a theme that changes typography alone, with lighter headings and a larger main app bar,
 * so the callback needs no token.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, () => ({
  typography: {
    h1: { fontWeight: 400 },
    h2: { fontWeight: 400 },
    appBar: { main: { fontSize: 'var(--vox-font-size-xxl)' } },
  },
}));
