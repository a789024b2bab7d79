/*
 * Three placeholder blocks, each 128 high, side by side in a grid of three columns.
 */
import { VoxSkeletonRectangle } from 'vox-design-system/react';

const style = { height: 128 };

export const TaskGridSkeleton = () => (
  <div className="vox-grid vox-grid-cols-3 vox-gap-2">
    <VoxSkeletonRectangle style={style} />
    <VoxSkeletonRectangle style={style} />
    <VoxSkeletonRectangle style={style} />
  </div>
);
