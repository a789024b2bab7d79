/*
 * Shows the time until an offer closes, with text and colour both worked out by `getRemainingTime`
 * from the clock.
 */
import { useTranslation } from 'react-i18next';
import { VoxBadge } from 'vox-design-system/react';
import { useClock, useHasPassed } from '@/app/hooks/useClock';
import { getRemainingTime } from './remainingTime';

interface RemainingTimeBadgeProps {
  closingDate?: Date | null;
  hideIfNoTimeRemaining?: boolean;
}

export const RemainingTimeBadge = ({
  closingDate,
  hideIfNoTimeRemaining = false,
}: RemainingTimeBadgeProps) => {
  const { t } = useTranslation();
  const isOver = useHasPassed(closingDate);
  const color = useClock((now) => getRemainingTime(closingDate, now).color);
  const text = useClock((now) => {
    const { key, options } = getRemainingTime(closingDate, now);
    return t(key, options);
  });
  // Stands after the hooks, so that closing doesn't change which of them run. By default the badge
  // stays, with the text for a time in the past.
  if (isOver && hideIfNoTimeRemaining) return null;
  return (
    <VoxBadge color="grey-50">
      <span style={{ color: `var(--vox-color-${color})`, whiteSpace: 'nowrap' }}>{text}</span>
    </VoxBadge>
  );
};
