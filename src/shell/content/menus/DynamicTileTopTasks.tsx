import { TaskGrid } from './TaskGrid';
import { TileButton } from './TileButton';
import { TileMenuButtonIcon } from './TileMenuButtonIcon';
import type { TopTaskVariantProps } from './topTask';

/** Tasks as tiles. */
export const DynamicTileTopTasks = ({ isLoading, tasks }: TopTaskVariantProps) => (
  <TaskGrid isLoading={isLoading}>
    {tasks.map(({ title, description, icon, onClick }) => (
      <TileButton key={title} title={title} description={description} onClick={onClick}>
        <TileMenuButtonIcon icon={icon} />
      </TileButton>
    ))}
  </TaskGrid>
);
