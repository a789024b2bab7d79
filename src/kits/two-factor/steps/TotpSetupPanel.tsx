import { useSyncExternalStore } from 'react';
import { VoxButton, VoxCard, VoxIcon } from 'vox-design-system/react';
import { useCopyToClipboard } from '../../core-components/useCopyToClipboard';
import { CancelButton } from '../CancelButton';
import { KitMarkup } from '../KitMarkup';
import { SecurityCodeForm, type SecurityCodeFormProps } from '../SecurityCodeForm';
import { useTwoFactorTranslation } from '../twoFactorTexts';

interface TotpSetupPanelProps extends SecurityCodeFormProps {
  /** The portal's explanation of which app to use. */
  description?: string;
  /** Address of the picture to scan. */
  qr?: string;
  secret?: string;
  onCancel?: () => void;
}

const wide = '(min-width: 600px)';
const subscribe = (listener: () => void) => {
  const media = matchMedia(wide);
  media.addEventListener('change', listener);
  return () => media.removeEventListener('change', listener);
};
const focusOptions = { preventScroll: true };

/** Connects an authenticator app: download it, give it the key, type its code. */
export const TotpSetupPanel = ({ description, qr, secret = '', onCancel, ...form }: TotpSetupPanelProps) => {
  const { t } = useTwoFactorTranslation();
  const copy = useCopyToClipboard();
  const isWide = useSyncExternalStore(subscribe, () => matchMedia(wide).matches);
  return (
    <div className="two-factor">
      <VoxCard>
        <h3 className="vox-headline-xs">{t('verify.totp.step1.title')}</h3>
        {description && <KitMarkup html={description} />}

        <h3 className="vox-headline-xs">{t('verify.totp.step2.title')}</h3>
        <p>{t(isWide ? 'verify.totp.step2.description' : 'verify.totp.step2.descriptionMobile')}</p>
        <div className="two-factor__key">
          {isWide && <img src={qr} alt={secret} />}
          <div>
            <h4 className="vox-margin-0">
              {t(isWide ? 'verify.totp.step2.cantScan' : 'verify.totp.step2.secret')}
            </h4>
            {isWide && <p>{t('verify.totp.step2.enterSecret')}</p>}
            <div className="two-factor__secret">
              {secret}
              <VoxButton
                variant="text"
                size="sm"
                aspectSquare
                inputAria={{ label: t('verify.totp.step2.secret') }}
                onVoxClick={() => copy(secret)}
              >
                <VoxIcon library="fa-regular" name="copy" size={5} />
              </VoxButton>
            </div>
          </div>
        </div>

        <h3 className="vox-headline-xs">{t('verify.totp.step3.title')}</h3>
        <p>{t('verify.totp.step3.description')}</p>
        <SecurityCodeForm {...form} focusOptions={focusOptions} />
      </VoxCard>
      <CancelButton onCancel={onCancel} />
    </div>
  );
};
