/*
 * Labels an advert by its publication date; the clock supplies the present time, so the label can
 * change while the card is open.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useClock } from '@/app/hooks/useClock';
import './ActionLabelSlot.css';

/** Published later, or on the present day. */
export const getPublicationLabel = (date: Date | null | undefined, now: number) => {
  if (!date) return undefined;
  // Checked before the day, because a moment later today also falls on the present day: at 12:00,
  // a date of 12:01 gives 'Binnenkort'.
  if (date.getTime() > now) return 'Binnenkort';
  return date.toDateString() === new Date(now).toDateString() ? 'Nieuw' : undefined;
};

/**
 * Keyed by the labels, which are the translation keys too.
 */
const colors = { Binnenkort: 'grey-600', Nieuw: 'success' };

export const ActionLabelSlot = memo(({ date }: { date?: Date | null }) => {
  const { t } = useTranslation();
  const label = useClock((now) => getPublicationLabel(date, now));
  if (!label) return null;
  const color = colors[label];
  return (
    <div
      slot="status"
      className={`publication-label publication-label--${color}`}
      style={{ background: `var(--vox-color-${color})`, color: `var(--vox-color-${color}-foreground)` }}
    >
      {t(label)}
    </div>
  );
});
