/*
 * Shows the side menu expanded and collapsed in the catalogue, filled from one nested table. Both
 * stories render the same Menu and differ only in the collapsed prop.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxBadge, VoxIcon, VoxSideMenu, VoxSideMenuItem, VoxSideMenuSection } from '../../../react/elements';

/**
 * Section label to item title to icon name. Labels and titles double as React keys, so they must
 * be unique at their level.
 */
const sections = {
  Woningen: { Aanbod: 'home', Projecten: 'apartment', 'Bewaarde zoekopdrachten voor later': 'search' },
  Mij: { Reacties: 'mail', Profiel: 'person' },
};

/**
 * The active item and the badge are chosen by comparing titles, so renaming Aanbod or Reacties in
 * the table drops them.
 */
const Menu = ({ collapsed }: { collapsed?: boolean }) => (
  <VoxSideMenu collapsed={collapsed} style={{ height: 440 }}>
    {Object.entries(sections).map(([label, items]) => (
      <VoxSideMenuSection key={label}>
        <span slot="label">{label}</span>
        {Object.entries(items).map(([title, icon]) => (
          <VoxSideMenuItem key={title} slot="body" link="#vox-side-menu" active={title === 'Aanbod'}>
            <VoxIcon slot="icon" name={icon} size={5} />
            <span slot="title">{title}</span>
            {title === 'Reacties' && (
              <VoxBadge slot="badge" color="danger">
                3
              </VoxBadge>
            )}
          </VoxSideMenuItem>
        ))}
      </VoxSideMenuSection>
    ))}
  </VoxSideMenu>
);

export const stories: Stories = {
  Expanded: () => <Menu />,
  Collapsed: () => <Menu collapsed />,
};
