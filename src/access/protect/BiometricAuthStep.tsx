/*
 * Offers a tile for the kind of biometrics that the phone reports, and goes to the next step once
 * the user has authenticated and the choice is stored. The type starts as NONE and an effect fills
 * it in after mounting; until then, or if the phone has nothing to offer, there is no tile and the
 * user can only skip.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BiometricAuthenticationService, BiometricType } from '@/app/session/biometricAuthenticationService';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import { WizardPage } from '@/shell/pages/WizardPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { ButtonBase } from '@/shell/ui/ButtonBase';
import { Icon } from '@/shell/ui/Icon';
import { Paper } from '@/shell/ui/Paper';
import { useErrorToast } from '../useErrorToast';
import './protect.css';

/**
 * NONE has no tile on purpose: the undefined entry is what hides the button below.
 */
const tiles = {
  [BiometricType.FINGER]: { title: 'login.types.finger', icon: 'fingerprint' },
  [BiometricType.FACE]: { title: 'login.types.face', icon: 'face' },
  [BiometricType.BIOMETRIC]: { title: 'login.genericSelectType', icon: 'inlogvoorkeur' },
  [BiometricType.NONE]: undefined,
};

/** Offers to open the app by finger or face from now on. */
export const BiometricAuthStep = (step: WizardStepProps) => {
  const { t } = useTranslation();
  const showError = useErrorToast();
  const [type, setType] = useState(BiometricType.NONE);
  const FooterContent = useFooterContentButton({ title: t('onboarding.skipStep') });

  useEffect(() => {
    const readType = async () => {
      if (!(await BiometricAuthenticationService.isBiometricAuthenticationAvailable())) return;
      setType(await BiometricAuthenticationService.getAvailableBiometricType());
    };
    // A failure leaves the type at NONE, so the step stays usable without a tile.
    readType().catch((error) => console.debug('No biometrics on this phone', error));
  }, []);

  // Authentication comes first, so a type is stored only after it has worked on this phone. A
  // cancelled or failed prompt ends here without a toast.
  const choose = async () => {
    try {
      await BiometricAuthenticationService.authenticate();
    } catch {
      // The user can try again, or skip the step.
      return;
    }
    // A false result means that the choice was not saved; the step then stays open with an error,
    // and the tile can be pressed again.
    if (await BiometricAuthenticationService.setChosenBiometricType(type)) step.nextStep?.();
    else showError('functionality.changeLoginMethod.error');
  };

  const tile = tiles[type];
  return (
    <WizardPage
      {...step}
      secondaryTitle={t('onboarding.protectStep.title')}
      secondarySubTitle={
        <>
          <p>{t('onboarding.protectStep.subTitle')}</p>
          <p>{t('onboarding.protectStep.extraProtection')}</p>
        </>
      }
      FooterContent={FooterContent}
    >
      <Paper>
        <p className="vox-text-center">{t('onboarding.protectStep.setupBiometric')}</p>
        {tile && (
          <ButtonBase className="biometric-tile" onClick={choose}>
            <Icon name={tile.icon} className="biometric-tile__icon" />
            {t(tile.title)}
          </ButtonBase>
        )}
      </Paper>
    </WizardPage>
  );
};
