import { LoadingReveal } from './LoadingReveal';
import { TaskGridSkeleton } from './TaskGridSkeleton';
import { TileButton } from './TileButton';
import { TileMenuButtonIcon } from './TileMenuButtonIcon';
import type { TopTaskVariantProps } from './topTask';

/** Tasks as tiles, three in a row. */
export const DynamicTileTopTasks = ({ isLoading, tasks }: TopTaskVariantProps) => (
  <LoadingReveal isLoading={isLoading} skeleton={<TaskGridSkeleton />}>
    <div className="vox-grid vox-grid-cols-3 vox-auto-rows-fr vox-gap-2">
      {tasks.map(({ title, description, icon, onClick }) => (
        <TileButton key={title} title={title} description={description} onClick={onClick}>
          <TileMenuButtonIcon icon={icon} />
        </TileButton>
      ))}
    </div>
  </LoadingReveal>
);
