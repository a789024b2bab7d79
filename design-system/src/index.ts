export type * from './components';
export { untilLoaded } from './helpers/untilLoaded';
export { bringToFront } from './helpers/windows';
