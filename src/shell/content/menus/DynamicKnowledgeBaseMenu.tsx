/*
 * Shows a menu from an element's fields: an optional heading above a list of rows.
 * DynamicKnowledgeBaseMenu reads the fields and gives each entry to MenuItem, where the entry's
 * type decides whether a click goes to openAppPath or to the handler for external links.
 */
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { List } from '@/shell/ui/List';
import type { ElementFields } from '../elements/DynamicHeader';
import { openAppPath } from '../openAppPath';
import { ListButton } from './ListButton';

export interface MenuItemData {
  text?: string;
  url: string;
  type: string;
  iconName?: string;
  iconLibrary?: string;
  loginRequired?: boolean;
}

export const MenuItem = ({ menuItem }: { menuItem: MenuItemData }) => {
  const { text, url, type, iconName, iconLibrary, loginRequired } = menuItem;
  const openLink = useOnExternalLinkClick();
  // Without a text the address itself is the label; the link handler gets the same value as from.
  const title = text || url;
  // An icon needs both a name and a library; with only one of them the row has none.
  const leftIcon =
    iconName && iconLibrary ? ({ type: 'vox', name: iconName, library: iconLibrary } as const) : undefined;

  switch (type) {
    case 'internal':
    case 'app':
      return (
        <ListButton
          title={title}
          leftIcon={leftIcon}
          rightIconName="arrowToRight"
          onClick={() => openAppPath(url, { direction: 'forward' })}
        />
      );
    case 'inAppBrowser':
    case 'external': {
      // Both types share one handler; this flag chooses the browser and the icon that goes with
      // it.
      const showInAppBrowser = type === 'inAppBrowser';
      return (
        <ListButton
          title={title}
          leftIcon={leftIcon}
          rightIconName={showInAppBrowser ? 'arrowToRight' : 'externalLink'}
          onClick={(event) => openLink({ showInAppBrowser, url, login: loginRequired, from: title, event })}
        />
      );
    }
    // A type that is not listed gives no row, rather than one that does nothing.
    default:
      return null;
  }
};

/** A menu that an editor put between the other content of a page. */
export const DynamicKnowledgeBaseMenu = ({ fields }: { fields: ElementFields }) => {
  // An element without form data gives no heading and an empty list.
  const { header, menuItems = [] } = (fields.pi_flexform ?? {}) as {
    header?: string;
    menuItems?: MenuItemData[];
  };
  return (
    <>
      {header && <h2 className="vox-headline-xs">{header}</h2>}
      <List>
        {menuItems.map((menuItem) => (
          <MenuItem key={`${menuItem.text} ${menuItem.url}`} menuItem={menuItem} />
        ))}
      </List>
    </>
  );
};
