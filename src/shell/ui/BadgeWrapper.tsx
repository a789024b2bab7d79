/*
 * Lays a small pill over its children on demand, and otherwise returns them without an extra
 * element.
 */
import type { ReactNode } from 'react';
import { VoxBadge } from 'vox-design-system/react';

interface BadgeWrapperProps {
  showBadge?: boolean;
  children?: ReactNode;
  badgeColor?: string;
}

/** Puts an empty badge on the corner of its children. */
export const BadgeWrapper = ({ showBadge = false, children, badgeColor }: BadgeWrapperProps) => {
  if (!children) return null;
  // Switching the badge changes the element at this place, so React mounts the children anew and
  // their state is lost.
  if (!showBadge) return children;
  return (
    <VoxBadge
      color={badgeColor}
      pill
      offsetX={-8}
      offsetY={-2}
      style={{ '--vox-badge-empty-size': 'var(--vox-space-2)' }}
    >
      <div slot="overlayed" className="vox-flex vox-flex-shrink-0">
        {children}
      </div>
    </VoxBadge>
  );
};
