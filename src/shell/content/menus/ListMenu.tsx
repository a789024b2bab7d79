/*
 * Draws a menu as list buttons, either as one untitled section or, with sections asked for, as a
 * titled section for each top-level entry. A section draws only the direct items of the menu it
 * receives, so the flat form shows the first level and the sectioned form the second; nothing
 * deeper appears. Left icons are dropped unless asked for, while the right icon and the click
 * handler pass through as they are.
 */
import { memo } from 'react';
import type { MenuItem } from '@/app/content/menu';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { List } from '@/shell/ui/List';
import { Paper } from '@/shell/ui/Paper';
import { ListButton } from './ListButton';

interface MenuSectionProps {
  menu: MenuItem;
  withTitle?: boolean;
  withIcons?: boolean;
}

export const MenuSection = ({ menu, withTitle, withIcons }: MenuSectionProps) => (
  <Paper.Section breakout title={withTitle ? menu.title : undefined}>
    <List>
      {menu.items
        // Without a title in this language an entry can only head a section.
        .filter(({ title }) => title)
        .map(({ id, title, subtitle, leftIcon, rightIconName, onClick }) => (
          <ListButton
            key={id}
            title={title}
            subtitle={subtitle}
            leftIcon={withIcons ? leftIcon : undefined}
            rightIconName={rightIconName}
            onClick={onClick}
          />
        ))}
    </List>
  </Paper.Section>
);

/** Each entry of the menu as a section with the entries below it. */
export const MenuSections = ({ menu, withIcons }: Omit<MenuSectionProps, 'withTitle'>) =>
  joinWithDivider(
    menu.items.map((item) => <MenuSection key={item.id} menu={item} withTitle withIcons={withIcons} />),
    2,
  );

interface ListMenuProps {
  menu: MenuItem;
  withSections?: boolean;
  withIcons?: boolean;
}

/**
 * The memo compares props by identity, so a menu that is changed in place would not be drawn
 * again.
 */
export const ListMenu = memo(({ menu, withSections, withIcons = false }: ListMenuProps) =>
  withSections ? (
    <MenuSections menu={menu} withIcons={withIcons} />
  ) : (
    <MenuSection menu={menu} withIcons={withIcons} />
  ),
);
