/*
 * Draws a centred column of an optional icon, label and second label for a place without content.
 * Each part that is left out takes no room, as its wrapper goes with it.
 */
import type { ReactNode } from 'react';

interface EmptyStateProps {
  className?: string;
  label?: ReactNode;
  secondaryLabel?: ReactNode;
  icon?: ReactNode;
  /**
   * Replaces the default grey colours instead of adding to them; the round shape is an inline
   * style and stays.
   */
  iconClasses?: string;
}

/** What a list shows when there is nothing in it. */
export const EmptyState = ({
  className = '',
  label,
  secondaryLabel,
  icon,
  iconClasses = 'vox-color-grey-400 vox-bg-grey-50',
}: EmptyStateProps) => (
  <div className={`vox-flex vox-flex-col vox-items-center vox-text-center ${className}`.trimEnd()}>
    {icon && (
      <div className={iconClasses} style={{ display: 'flex', padding: '1.5rem', borderRadius: '50%' }}>
        {icon}
      </div>
    )}
    {label && <div className="vox-headline-xs vox-margin-top-3">{label}</div>}
    {secondaryLabel && <div className="vox-bold vox-margin-top-4">{secondaryLabel}</div>}
  </div>
);
