/*
 * Draws one task as a clickable card, with the picture in the media slot and the title and
 * description in the body slot. The look is set through the card's CSS variables. Without a radius
 * that variable is left out, so the card keeps its own corners; a radius "md" would give
 * var(--vox-shape-radius-md).
 */
import { VoxCard } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { PortalTitle } from './PortalTitle';
import type { TopTaskItem } from './topTask';

/** The card of a task, in the colour and with the corners that the portal chose. */
export const TileTopTaskCard = ({ task }: { task: TopTaskItem }) => {
  const { title, description, image, bkgcolor, radius, onClick } = task;
  return (
    <VoxCard
      alignment="center"
      clickable
      color={bkgcolor}
      style={{
        '--vox-card-border-width': 0,
        '--vox-card-body-inset': 'var(--vox-space-3) var(--vox-space-2)',
        ...(radius && { '--vox-card-border-radius': `var(--vox-shape-radius-${radius})` }),
      }}
      onVoxClick={onClick}
    >
      {image && (
        <img slot="media" className="vox-width-full" src={LinkService.forceExternal(image)} alt={title} />
      )}
      <div slot="body" className="vox-flex vox-flex-col">
        <PortalTitle html={title} />
        {description && <span className="vox-caption-sm">{description}</span>}
      </div>
    </VoxCard>
  );
};
