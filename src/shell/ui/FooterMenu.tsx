/*
 * Draws the bottom navigation and keeps the store informed of whether it stands on the current
 * page. The location decides whether a menu belongs there, an effect dispatches that to the store,
 * and the open flag read back from the store decides what is drawn. The same effect publishes the
 * height of the bar as a CSS variable on the root element, so that other styles can leave room for
 * it.
 */
import { Children, type ReactNode, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import type { NavItem } from '@/app/content/useFooterMenuNavItems';
import { useCurrentLocation } from '@/app/navigation/pageLocation';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { footerMenuClose, footerMenuOpen } from '@/app/store/sections/footerMenu';
import { useAppTheme } from '@/app/theme/themeContext';
import { BadgeWrapper } from './BadgeWrapper';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import { holdTaps } from './heldTaps';
import { Icon } from './Icon';
import './FooterMenu.css';

/** In px, without the phone's own margin at the bottom. */
export const FOOTER_MENU_HEIGHT = 56;

interface FooterMenuItemProps extends Omit<ButtonBaseProps, 'children'> {
  label: string;
  icon: ReactNode;
  showBadge?: boolean;
  badgeColor?: string;
}

/**
 * The rest props come after the class names, so a `className` or `activeClassName` among them
 * replaces the one set here.
 */
const FooterMenuItem = ({
  label,
  icon,
  showBadge,
  badgeColor = 'warning',
  ...button
}: FooterMenuItemProps) => (
  <li>
    <BadgeWrapper showBadge={showBadge} badgeColor={badgeColor}>
      <ButtonBase className="footer-menu__button" activeClassName="footer-menu__button--active" {...button}>
        <span className="footer-menu__content">
          <span className="footer-menu__icon">{icon}</span>
          <span className="footer-menu__label">{label}</span>
        </span>
      </ButtonBase>
    </BadgeWrapper>
  </li>
);

/** The bar at the bottom of the screen. */
export const FooterMenuBar = ({ children }: { children?: ReactNode }) => {
  const { t } = useTranslation();
  const { components, palette, typography } = useAppTheme();
  // The styles get the number of items and the active colour as CSS variables. `Children.count`
  // counts `null` and `false` as well, so leave an item out of the children instead of passing an
  // empty one. An empty theme colour falls back to the secondary colour, because of `||`.
  return (
    <nav
      className="footer-menu"
      aria-label={t('footerMenu.label')}
      style={{
        ...typography.caption,
        '--footer-menu-items': Children.count(children),
        '--footer-menu-active': components.footerMenu?.activeItemColor || palette.secondary.main,
      }}
    >
      <ul>{children}</ul>
    </nav>
  );
};

FooterMenuBar.Item = FooterMenuItem;

interface FooterMenuProps {
  navItems: NavItem[];
  /** Where it stands; without them on the pages that it leads to. */
  paths?: string[];
}

/** The app's main ways. */
export const FooterMenu = ({ navItems, paths = navItems.map(({ path }) => path) }: FooterMenuProps) => {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ footerMenu }) => footerMenu.open);
  const location = useCurrentLocation();
  // Compares whole paths: with "/a" in the list, "/a/1" has no menu.
  const hasMenu = paths.includes(location.pathname);

  // Runs when the bar appears, not when it goes, and as a layout effect before the browser paints
  // the bar.
  useLayoutEffect(() => {
    if (isOpen) holdTaps();
  }, [isOpen]);

  // Each change of location clears the room that footers take.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    // Between two pages that both have the menu `hasMenu` stays true, so only `location` among the
    // dependencies makes this run again and set the space anew.
    dispatch(hasMenu ? footerMenuOpen() : footerMenuClose());
    if (hasMenu) document.documentElement.style.setProperty('--footer-space', `${FOOTER_MENU_HEIGHT}px`);
  }, [location, hasMenu, dispatch]);

  // Follows the store and not `hasMenu`, so an open or close dispatched elsewhere counts as well.
  // The hooks have to stay above this return.
  if (!isOpen) return null;
  // Titles serve as keys, so two items must not share one.
  return (
    <FooterMenuBar>
      {navItems.map(({ title, icon, path, showBadge, badgeColor }) => (
        <FooterMenuBar.Item
          key={`FooterMenuItem-${title}`}
          label={title}
          href={path}
          icon={<Icon {...icon} />}
          showBadge={showBadge}
          badgeColor={badgeColor}
        />
      ))}
    </FooterMenuBar>
  );
};
