/*
 * Builds a theme that changes components only: a pale support colour behind the task menu,
 * accented tile icons and square paper corners.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../base/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, (token) => ({
  components: {
    topTaskMenu: { background: token('--vox-color-support-04') },
    footerMenu: { activeItemColor: token('--vox-color-primary') },
    tileButtonsPanel: { iconColor: token('--vox-color-accent-01') },
    paper: { borderRadius: 0 },
  },
}));
