import './customerTheme.css';

export { getBaseTheme as default } from '../form/_base';
