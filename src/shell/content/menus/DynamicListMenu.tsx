import type { MenuItem } from '@/app/content/menu';
import { ListMenu } from './ListMenu';

interface DynamicListMenuProps {
  /** Of the page that holds the menu. */
  id: number;
  options?: {
    /** The item whose entries are listed, in place of the page itself. */
    menuContentId?: string | number;
    withSections?: boolean;
    withIcons?: boolean;
  };
  useMenuById: (id: number) => MenuItem;
}

export const DynamicListMenu = ({ id, options = {}, useMenuById }: DynamicListMenuProps) => {
  const { menuContentId, withSections = false, withIcons = false } = options;
  const menu = useMenuById(menuContentId ? Number.parseInt(String(menuContentId), 10) : id);
  return menu.items.length ? (
    <ListMenu menu={menu} withSections={withSections} withIcons={withIcons} />
  ) : null;
};
