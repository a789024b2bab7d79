/*
 * Takes the shared theme as it is, but sizes the app bar's text by the medium headline token.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  typography: { appBar: { default: { fontSize: token('--vox-typography-headline-md-font-size') } } },
}));
