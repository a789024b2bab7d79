/*
 * Shows vox-video in three states: a film that its poster counts as loaded, a framed page, and a
 * film without an address, whose loading overlay therefore stays.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxVideo } from '../../../react/elements';

const picture = new URL('../../../catalogue/film.svg?no-inline', import.meta.url).href;
const style = { maxWidth: 480 };

export const stories: Stories = {
  'A film with a title': () => (
    <VoxVideo type="video" videoTitle="Rondleiding door de woning" poster={picture} style={style} />
  ),
  'The page of a player': () => <VoxVideo url={picture} videoTitle="Rondleiding" style={style} />,
  'Still loading': () => <VoxVideo type="video" videoTitle="Rondleiding" style={style} />,
};
