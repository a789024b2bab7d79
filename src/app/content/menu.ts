import type { ContentItem } from './contentItem';

/** A picture by name: an icon of the design system or an image of the theme. */
export type IconDescriptor =
  | { type: 'vox'; name: string; library?: string; voxProps?: { size?: number } }
  | { type: 'svg'; name: string };

/** A content item with what a menu shows and does for it. A menu is such an item, its entries are the `items`. */
export interface MenuItem extends ContentItem {
  items: MenuItem[];
  leftIcon?: IconDescriptor;
  rightIconName?: 'arrowToRight' | 'externalLink';
  subtitle?: string;
  /** Links take the event of the tap, to keep the browser from following them too. */
  onClick?: (event?: { preventDefault(): void }) => void;
}

/** Changes each item at every depth; the children are always those of the item handed in. */
export const mapMenuItems = (items: MenuItem[], change: (item: MenuItem) => MenuItem): MenuItem[] =>
  items.map((item) => ({ ...change(item), items: mapMenuItems(item.items, change) }));

export const mapMenu = (menu: MenuItem, change: (item: MenuItem) => MenuItem): MenuItem => ({
  ...menu,
  items: mapMenuItems(menu.items, change),
});

/** Drops items at every depth, with their children. */
export const filterMenuItems = (items: MenuItem[], isKept: (item: MenuItem) => boolean): MenuItem[] =>
  items.filter(isKept).map((item) => ({ ...item, items: filterMenuItems(item.items, isKept) }));

export const filterMenu = (menu: MenuItem, isKept: (item: MenuItem) => boolean): MenuItem => ({
  ...menu,
  items: filterMenuItems(menu.items, isKept),
});
