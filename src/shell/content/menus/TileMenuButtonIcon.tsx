/*
 * Draws a tile's icon centred in a square box, in the theme's own tile colour or else its primary
 * colour. Without an icon it draws nothing, but only after the theme hook has run, since hooks
 * must run on every render.
 */
import type { IconDescriptor } from '@/app/content/menu';
import { useAppTheme } from '@/app/theme/themeContext';
import { Icon } from '@/shell/ui/Icon';

const size = 'var(--vox-space-20)';

export const TileMenuButtonIcon = ({ icon }: { icon?: IconDescriptor }) => {
  const { components, palette } = useAppTheme();
  if (!icon) return null;
  return (
    <span
      className="vox-flex vox-items-center vox-justify-center"
      style={{ width: size, height: size, lineHeight: size }}
    >
      <Icon
        {...icon}
        {...(icon.type === 'vox' && { voxProps: { size: 12 } })}
        color={components.tileButtonsPanel?.iconColor || palette.primary.main}
      />
    </span>
  );
};
