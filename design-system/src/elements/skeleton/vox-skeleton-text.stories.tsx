/*
 * Shows the text and block placeholders in the catalogue, with both animations.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxSkeletonRectangle, VoxSkeletonText } from '../../../react/elements';

export const stories: Stories = {
  // The three lines end in a shorter one; the two with a width of their own do not.
  Text: () => (
    <>
      <VoxSkeletonText width="35%" />
      <VoxSkeletonText lines={3} className="vox-width-full" />
      <VoxSkeletonText lines={2} animation="pulsate" width="200" />
    </>
  ),
  Blocks: () => (
    <>
      <VoxSkeletonRectangle width="160px" borderRadius="lg" />
      <VoxSkeletonRectangle width="100px" animation="pulsate" />
    </>
  ),
};
