/*
 * Lays out setting up an authenticator app in three steps: get an app, add the key, enter a code.
 * TotpSetupPanel takes the key and the form's properties from its caller and passes the latter on
 * to SecurityCodeForm; SecretKey shows the key as a picture, as text or both, depending on the
 * width of the window.
 */
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { useCopyToClipboard } from '../../core-components/useCopyToClipboard';
import { SecurityCodeForm, type SecurityCodeFormProps } from '../challenge/SecurityCodeForm';
import { Markup } from '../components/Markup';
import { StepLayout } from '../components/StepLayout';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import { useIsWide } from './useIsWide';

/**
 * The code field is in the last section, and focusing it could otherwise scroll the first two out
 * of view. Kept outside the component so that each render passes the same object.
 */
const focusOptions = { preventScroll: true };

/** The key for the app: a phone can't scan its own screen, so there it is copied. */
const SecretKey = ({ qr, secret }: { qr: string; secret?: string }) => {
  const { t } = useTwoFactorTranslation();
  const copy = useCopyToClipboard();
  // A wide window shows the picture, plus the secret if there is one; a narrow one shows the
  // secret alone.
  const isWide = useIsWide();
  return (
    <div className="two-factor__key">
      {isWide && <img src={qr} alt={secret} />}
      {secret && (
        <div>
          <h3>{t(isWide ? 'verify.totp.step2.cantScan' : 'verify.totp.step2.secret')}</h3>
          {isWide && <p>{t('verify.totp.step2.enterSecret')}</p>}
          <div className="two-factor__secret">
            <code>{secret}</code>
            <VoxButton
              variant="text"
              aspectSquare
              size="sm"
              inputAria={{ label: t('verify.totp.step2.copy') }}
              onVoxClick={() => void copy(secret)}
            >
              <VoxIcon library="fa-regular" name="copy" size={5} />
            </VoxButton>
          </div>
        </div>
      )}
    </div>
  );
};

interface Props extends SecurityCodeFormProps {
  /** Markup: where to get an authenticator app. */
  description?: string;
  qr: string;
  secret?: string;
  onCancel?: () => void;
}

/**
 * Whatever isn't named here goes to the code form as it came; focusOptions is set after the spread
 * and so wins over a caller's.
 */
export const TotpSetupPanel = ({ description, qr, secret, onCancel, ...form }: Props) => {
  const { t } = useTwoFactorTranslation();
  const isWide = useIsWide();
  return (
    <StepLayout isNarrow={false} onCancel={onCancel}>
      <section>
        <h3>{t('verify.totp.step1.title')}</h3>
        {description && <Markup html={description} />}
      </section>
      <section>
        <h3>{t('verify.totp.step2.title')}</h3>
        <p>{t(isWide ? 'verify.totp.step2.description' : 'verify.totp.step2.descriptionMobile')}</p>
        <SecretKey qr={qr} secret={secret} />
      </section>
      <section>
        <h3>{t('verify.totp.step3.title')}</h3>
        <p>{t('verify.totp.step3.description')}</p>
        <SecurityCodeForm {...form} focusOptions={focusOptions} />
      </section>
    </StepLayout>
  );
};
