/*
 * Gives the steps a common frame: a notice on top, the content in a card and a cancel button
 * below. It keeps no state; the caller decides what cancelling does.
 */
import type { ReactNode } from 'react';
import { VoxButton, VoxCard } from 'vox-design-system/react';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import './twoFactor.css';

interface Props {
  /** Stands above the card. */
  notice?: ReactNode;
  /** The width of a form, centred. */
  isNarrow?: boolean;
  /**
   * Without it the whole button row is left out.
   */
  onCancel?: () => void;
  children: ReactNode;
}

/**
 * Narrow unless told otherwise; `isNarrow={false}` switches to the `two-factor__sections` class.
 */
export const StepLayout = ({ notice, isNarrow = true, onCancel, children }: Props) => {
  const { t } = useTwoFactorTranslation();
  return (
    <div className="two-factor">
      {notice}
      <VoxCard>
        <div slot="body" className={isNarrow ? 'two-factor__form' : 'two-factor__sections'}>
          {children}
        </div>
      </VoxCard>
      {onCancel && (
        <div className="two-factor__buttons">
          <VoxButton variant="outlined" preset="muted" onVoxClick={onCancel}>
            {t('cancel')}
          </VoxButton>
        </div>
      )}
    </div>
  );
};
