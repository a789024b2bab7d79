/*
 * Renders a muted, outlined button with the translated cancel text, or nothing at all when no
 * handler is given.
 */
import { VoxButton } from 'vox-design-system/react';
import { useTwoFactorTranslation } from './twoFactorTexts';

export const CancelButton = ({ onCancel }: { onCancel?: () => void }) => {
  const { t } = useTwoFactorTranslation();
  if (!onCancel) return null;
  return (
    <VoxButton variant="outlined" preset="muted" onVoxClick={() => onCancel()}>
      {t('cancel')}
    </VoxButton>
  );
};
