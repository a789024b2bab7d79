/*
 * Offers one error panel with an optional link to go on, and two variants with fixed titles: one
 * for used-up tries, one for a failed request. Both variants translate their title and leave the
 * layout, the loading state and the wording of the link to the general panel.
 */
import { VoxAlert, VoxLink } from 'vox-design-system/react';
import { CentredSpinner } from '../components/CentredSpinner';
import { StepLayout } from '../components/StepLayout';
import type { MfaMethod } from '../model';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';

interface RetryPanelProps {
  title: string;
  description?: string;
  /** Decides what the link says: a new code, or another try. */
  method?: MfaMethod;
  /**
   * Replaces the whole panel, the link and the cancel option included, so a retry cannot be
   * started twice from here.
   */
  loading?: boolean;
  /**
   * Without a handler the panel shows the error but no link.
   */
  onRetry?: () => void;
  onCancel?: () => void;
}

/** Says what went wrong, with a way on. */
export const RetryPanel = ({ title, description, method, loading, onRetry, onCancel }: RetryPanelProps) => {
  const { t } = useTwoFactorTranslation();
  if (loading) return <CentredSpinner />;
  // For sms and email the link offers a new code; any other method, or none, gets "try again".
  const isSent = method === 'sms' || method === 'email';
  return (
    <StepLayout onCancel={onCancel}>
      <VoxAlert type="error" className="vox-width-full">
        {title}
        {description && <div slot="body">{description}</div>}
      </VoxAlert>
      {onRetry && (
        <VoxLink loud onVoxClick={onRetry}>
          {t(isSent ? 'verify.sendNewCode' : 'verify.tryAgain')}
        </VoxLink>
      )}
    </StepLayout>
  );
};

interface TooManyAttemptsProps {
  method: MfaMethod;
  loading?: boolean;
  onResend?: () => void;
  onCancel?: () => void;
  /** For an authenticator app that needs no new set-up. */
  hideDescription?: boolean;
}

/**
 * The description depends on the method: sms reads
 * errors.sms.TwoFactorTooManyAttempts-description. It is left out when there is no way to resend,
 * or when the caller hides it.
 */
export const TooManyAttemptsPanel = ({
  method,
  onResend,
  hideDescription,
  ...rest
}: TooManyAttemptsProps) => {
  const { t } = useTwoFactorTranslation();
  return (
    <RetryPanel
      {...rest}
      method={method}
      title={t('errors.TwoFactorTooManyAttempts')}
      description={
        onResend && !hideDescription ? t(`errors.${method}.TwoFactorTooManyAttempts-description`) : undefined
      }
      onRetry={onResend}
    />
  );
};

/** The request behind a step has failed. */
export const RequestFailedPanel = (props: Omit<RetryPanelProps, 'title' | 'description'>) => {
  const { t } = useTwoFactorTranslation();
  return <RetryPanel {...props} title={t('errors.requestFailed')} />;
};
