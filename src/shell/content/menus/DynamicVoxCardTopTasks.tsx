import { LoadingReveal } from './LoadingReveal';
import { TaskGridSkeleton } from './TaskGridSkeleton';
import { TileTopTaskCard } from './TileTopTaskCard';
import type { TopTaskVariantProps } from './topTask';

/** Tasks as cards with a picture, three in a row. */
export const DynamicVoxCardTopTasks = ({ isLoading, tasks }: TopTaskVariantProps) => (
  <LoadingReveal isLoading={isLoading} skeleton={<TaskGridSkeleton />}>
    <div className="vox-grid vox-grid-cols-3 vox-auto-rows-fr vox-gap-2">
      {tasks.map((task) => (
        <TileTopTaskCard key={task.title} task={task} />
      ))}
    </div>
  </LoadingReveal>
);
