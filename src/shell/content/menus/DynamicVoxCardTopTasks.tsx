import { TaskGrid } from './TaskGrid';
import { TileTopTaskCard } from './TileTopTaskCard';
import type { TopTaskVariantProps } from './topTask';

/** Tasks as cards with a picture. */
export const DynamicVoxCardTopTasks = ({ isLoading, tasks }: TopTaskVariantProps) => (
  <TaskGrid isLoading={isLoading}>
    {tasks.map((task) => (
      <TileTopTaskCard key={task.title} task={task} />
    ))}
  </TaskGrid>
);
