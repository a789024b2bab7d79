import type { ContentItemType } from '@/app/content/contentTypes';
import type { IconDescriptor } from '@/app/content/menu';

/** Of an element of the page or of the design system. */
export interface TapEvent {
  preventDefault(): void;
}

/** A task as the portal sends it. */
export interface TopTask {
  /** May hold markup. */
  title: string;
  description?: string;
  icon?: { iconName?: string; iconLibrary?: string };
  /** Picture, colour and corners of the card variant. */
  image?: string;
  bkgcolor?: string;
  radius?: string;
  link?: {
    type?: ContentItemType;
    /** The page that it leads to. */
    uid?: number;
    url?: string;
    isSatelliteLink?: boolean;
    loginRequired?: boolean;
  };
}

export interface TopTaskItem extends Omit<TopTask, 'icon'> {
  icon?: IconDescriptor;
  onClick: (event: TapEvent) => void;
}

export interface TopTaskVariantProps {
  isLoading: boolean;
  tasks: TopTaskItem[];
}
