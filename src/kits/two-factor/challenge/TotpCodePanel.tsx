/*
 * Puts the code form under a notice about the authenticator app. There is no countdown and no link
 * for a new code here.
 */
import { VoxAlert } from 'vox-design-system/react';
import { Markup } from '../components/Markup';
import { StepLayout } from '../components/StepLayout';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import { SecurityCodeForm, type SecurityCodeFormProps } from './SecurityCodeForm';

interface Props extends SecurityCodeFormProps {
  onCancel?: () => void;
  /**
   * Changes only the title of the notice; the body stays the same.
   */
  previousMethodVerified?: boolean;
}

/** For a code that an authenticator app shows. */
export const TotpCodePanel = ({ onCancel, previousMethodVerified, ...form }: Props) => {
  const { t } = useTwoFactorTranslation();
  const notice = (
    <VoxAlert type="info">
      {t(previousMethodVerified ? 'verify.confirmMessageTitle' : 'verify.totp.confirmMessageTitle')}
      <Markup slot="body" html={t('verify.totp.confirmMessageBody')} />
    </VoxAlert>
  );
  return (
    <StepLayout notice={notice} onCancel={onCancel}>
      <SecurityCodeForm {...form} />
    </StepLayout>
  );
};
