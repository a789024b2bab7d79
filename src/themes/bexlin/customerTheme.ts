/*
 * Joins the stylesheet made from the look with the pictures.
 */
import './customerTheme.css';
import { customerThemeBuilder } from '../form/customerThemeBuilder';
import { sprites } from './sprites';

export default customerThemeBuilder(sprites, () => ({}));
