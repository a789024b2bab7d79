/*
 * Draws one clickable list row with optional icons and subtitle. memo skips a render only if each
 * prop is the same as before, so a new onClick function renders it again; bdi keeps the title's
 * text direction apart from its surroundings.
 */
import { memo } from 'react';
import type { IconDescriptor, MenuItem } from '@/app/content/menu';
import { Icon } from '@/shell/ui/Icon';
import { List } from '@/shell/ui/List';

type ListButtonProps = Pick<MenuItem, 'title' | 'subtitle' | 'leftIcon' | 'rightIconName' | 'onClick'>;

/**
 * Works on a copy and replaces voxProps as a whole; other types of icon pass unchanged.
 */
const toSize = (icon: IconDescriptor): IconDescriptor =>
  icon.type === 'vox' ? { ...icon, voxProps: { size: 6 } } : icon;

/** A row that leads somewhere. */
export const ListButton = memo(({ title, subtitle, leftIcon, rightIconName, onClick }: ListButtonProps) => (
  <List.Item
    iconLeft={leftIcon && <Icon {...toSize(leftIcon)} />}
    contentRight={subtitle && <span className="vox-caption vox-color-grey-600">{subtitle}</span>}
    iconRight={rightIconName && <Icon name={rightIconName} />}
    onClick={onClick}
  >
    <bdi>{title}</bdi>
  </List.Item>
));
