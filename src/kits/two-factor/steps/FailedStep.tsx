import { VoxAlert } from 'vox-design-system/react';
import { useKitDispatch } from '../../core/kitStore';
import { CancelButton } from '../CancelButton';
import { cancelStep } from '../mfaSlice';
import { useTwoFactorTranslation } from '../twoFactorTexts';

/** Nothing is sent again by itself: the user goes back and decides. */
export const FailedStep = () => {
  const { t } = useTwoFactorTranslation();
  const dispatch = useKitDispatch();
  return (
    <div className="two-factor">
      <VoxAlert type="error">{t('configure.failedToFetch')}</VoxAlert>
      <CancelButton onCancel={() => dispatch(cancelStep())} />
    </div>
  );
};
