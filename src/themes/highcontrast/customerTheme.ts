import './customerTheme.css';

export { getBaseTheme as default } from '../base/_base';
