import type { ReactNode } from 'react';
import { VoxIcon } from 'vox-design-system/react';
import type { IconDescriptor } from '@/app/content/menu';
import { findImage } from '@/app/theme/images';
import { useAppTheme } from '@/app/theme/themeContext';
import './Icon.css';

export type IconProps = (IconDescriptor | { type?: undefined; name: string }) & {
  color?: string;
  className?: string;
  containerClassName?: string;
  /** Shown when there is no such picture. */
  fallback?: ReactNode;
  /** What a picture says where no text does. */
  label?: string;
};

const Picture = ({ name, color, className, fallback, label }: IconProps) => {
  const Sprite = findImage(name, useAppTheme().sprites);
  if (!Sprite) return fallback;
  const classes = [className, /^(arrow|externalLink)/.test(name) && 'picture--arrow']
    .filter(Boolean)
    .join(' ');
  return (
    <Sprite
      className={classes || undefined}
      style={color ? { color, fill: color } : undefined}
      {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    />
  );
};

/** An icon of the design system, or a picture of the customer's theme or of the app itself. */
export const Icon = (props: IconProps) => {
  const { type, name, color, className, containerClassName } = props;
  const icon =
    type === 'vox' ? (
      <VoxIcon
        name={name}
        library={props.library || undefined}
        {...props.voxProps}
        className={className}
        style={color ? { color } : undefined}
      />
    ) : (
      <Picture {...props} />
    );
  return containerClassName ? <span className={containerClassName}>{icon}</span> : icon;
};
