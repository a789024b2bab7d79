/*
 * Draws a warning badge while the hook's check says that the offer made still needs action, and
 * nothing at all otherwise.
 */
import { useTranslation } from 'react-i18next';
import { VoxBadge } from 'vox-design-system/react';
import { useAanbiedingenActies } from '../hooks/useAanbiedingenActies';
import type { Aanbieding } from '../records/aanbieding';

interface AanbiedingActieVereistProps {
  aanbieding: Aanbieding;
  className?: string;
  /**
   * Goes on to the badge with className, so that a parent with named slots can place it.
   */
  slot?: string;
}

/** Says that an offer made waits for an answer. */
export const AanbiedingActieVereist = ({ aanbieding, ...badge }: AanbiedingActieVereistProps) => {
  const { t } = useTranslation();
  const { isActieVereist } = useAanbiedingenActies();
  return isActieVereist(aanbieding) ? (
    <VoxBadge {...badge} color="warning" style={{ fontSize: 14, textTransform: 'uppercase' }}>
      {t('actionRequired')}
    </VoxBadge>
  ) : null;
};
