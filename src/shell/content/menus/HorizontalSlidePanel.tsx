/*
 * Lays round buttons out in one or more rows, and offers a skeleton of three for the time of
 * loading. The panel works out how many rows it needs and sets them on the grid; each item draws
 * its icon in a circle, with the title and an optional description after it.
 */
import { VoxSkeletonRectangle } from 'vox-design-system/react';
import type { IconDescriptor } from '@/app/content/menu';
import { useAppTheme } from '@/app/theme/themeContext';
import { ButtonBase } from '@/shell/ui/ButtonBase';
import { Icon } from '@/shell/ui/Icon';
import { PortalTitle } from './PortalTitle';
import type { TapEvent } from './topTask';
import './HorizontalSlidePanel.css';

/** The buttons that a row holds before another one begins. */
const maxColumns = 8;

interface SlidePanelItem {
  title: string;
  description?: string;
  icon?: IconDescriptor;
  onClick: (event: TapEvent) => void;
}

export const HorizontalSlidePanelItem = ({ title, description, icon, onClick }: SlidePanelItem) => {
  // The theme gives the icon's colour, with the primary colour to fall back on; the size is set
  // for "vox" icons alone.
  const { components, palette } = useAppTheme();
  return (
    <ButtonBase className="slide-panel__item" onClick={onClick}>
      <span className="slide-panel__circle vox-shadow-light-lg">
        {icon && (
          <Icon
            {...icon}
            {...(icon.type === 'vox' && { voxProps: { size: 8 } })}
            color={components.topTaskMenu.iconColor || palette.primary.main}
          />
        )}
      </span>
      <PortalTitle html={title} />
      {description && <span className="vox-caption-sm vox-text-center">{description}</span>}
    </ButtonBase>
  );
};

interface HorizontalSlidePanelProps {
  /**
   * Titles serve as React keys, so they must be unique within one panel.
   */
  items: SlidePanelItem[];
  maxRows?: number;
}

/** Round buttons that scroll sideways. */
export const HorizontalSlidePanel = ({ items, maxRows = 1 }: HorizontalSlidePanelProps) => {
  // With maxRows 2, 8 items give 1 row and 9 give 2, while 20 would need 3 and are held to 2. No
  // items would give 0, which CSS repeat() does not accept, hence the minimum of 1.
  const rows = Math.max(1, Math.min(Math.ceil(items.length / maxColumns), maxRows));
  return (
    <div className="slide-panel" style={{ gridTemplateRows: `repeat(${rows}, auto)` }}>
      {items.map((item) => (
        <HorizontalSlidePanelItem key={item.title} {...item} />
      ))}
    </div>
  );
};

/**
 * Sets no number of rows, which leaves the layout to the stylesheet.
 */
export const HorizontalSlidePanelSkeleton = () => (
  <div className="slide-panel">
    <VoxSkeletonRectangle className="slide-panel__skeleton" />
    <VoxSkeletonRectangle className="slide-panel__skeleton" />
    <VoxSkeletonRectangle className="slide-panel__skeleton" />
  </div>
);
