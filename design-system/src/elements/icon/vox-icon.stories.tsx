/*
 * Catalogue examples of the icon through its React wrapper: one set across libraries, one across
 * sizes.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxIcon } from '../../../react/elements';

export const stories: Stories = {
  Libraries: () => (
    <>
      <VoxIcon name="home" />
      <VoxIcon name="keyboard_arrow_up" />
      <VoxIcon library="fa-solid" name="magnifying-glass" />
      <VoxIcon library="fa-regular" name="chevron-left" />
      <VoxIcon library="fa-light" name="envelope" alt="Bericht" />
    </>
  ),
  // Numbers count steps of 4 px, so these run from 16 to 48 px; the last icon follows its
  // headline.
  Sizes: () => (
    <>
      {[4, 5, 6, 8, 12].map((size) => (
        <VoxIcon key={size} name="favorite" size={size} className="vox-color-danger" />
      ))}
      <span className="vox-headline-lg">
        Met de tekst mee <VoxIcon name="favorite" size="inherit" />
      </span>
    </>
  ),
};
