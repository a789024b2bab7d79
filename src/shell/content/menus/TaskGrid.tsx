import type { ReactNode } from 'react';
import { VoxSkeletonRectangle } from 'vox-design-system/react';
import { LoadingReveal } from './LoadingReveal';
import './TaskGrid.css';

const style = { height: 128 };

const TaskGridSkeleton = () => (
  <div className="task-grid">
    <VoxSkeletonRectangle style={style} />
    <VoxSkeletonRectangle style={style} />
    <VoxSkeletonRectangle style={style} />
  </div>
);

/** Tasks beside each other: three in a row, fewer where the text is large. */
export const TaskGrid = ({ isLoading, children }: { isLoading: boolean; children: ReactNode }) => (
  <LoadingReveal isLoading={isLoading} skeleton={<TaskGridSkeleton />}>
    <div className="task-grid">{children}</div>
  </LoadingReveal>
);
