export type * from './components';
export { untilLoaded } from './helpers/untilLoaded';
