/*
 * Draws a button with its children first, then the title as markup, then the description if there
 * is one. The title is taken out of the props that are passed on, so its markup never becomes an
 * attribute of the button.
 */
import { memo, type ReactNode } from 'react';
import { ButtonBase, type ButtonBaseProps } from '@/shell/ui/ButtonBase';
import { PortalTitle } from './PortalTitle';
import './TileButton.css';

interface TileButtonProps extends Omit<ButtonBaseProps, 'title'> {
  /** May hold markup. */
  title?: string;
  description?: ReactNode;
}

/** A card that is a button. */
export const TileButton = memo(
  ({ title = '', description, children, className = '', ...button }: TileButtonProps) => (
    <ButtonBase className={`tile-button ${className}`.trimEnd()} {...button}>
      {children}
      <PortalTitle html={title} />
      {description && <span className="vox-caption-sm vox-text-center">{description}</span>}
    </ButtonBase>
  ),
);
