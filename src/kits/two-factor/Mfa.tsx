import { useMemo } from 'react';
import { useKitSelector } from '../core/kitStore';
import { PortalTranslationsLoader } from '../matching/portalTexts';
import { selectStep } from './mfaSection';
import type { MfaStep } from './model';
import { AssociateStep } from './steps/AssociateStep';
import { ChallengeStep } from './steps/ChallengeStep';
import { ConfigureStep } from './steps/ConfigureStep';
import { ConfirmAccessStep } from './steps/ConfirmAccessStep';
import { ConfirmEnrollStep } from './steps/ConfirmEnrollStep';
import { DeleteStep } from './steps/DeleteStep';
import { MfaContext, type MfaPluginSettings } from './steps/mfaContext';
import { useRegisterAuthTexts } from './texts/useTwoFactorTranslation';

const steps: Record<MfaStep, () => React.ReactNode> = {
  configure: ConfigureStep,
  associate: AssociateStep,
  confirmAccess: ConfirmAccessStep,
  challenge: ChallengeStep,
  confirmEnroll: ConfirmEnrollStep,
  delete: DeleteStep,
};

const MfaStepSwitch = () => {
  const Step = steps[useKitSelector(selectStep)];
  return <Step />;
};

const noSettings: MfaPluginSettings = {};

/** Where a user switches the second factor on, changes it or switches it off. */
export const Mfa = ({ username, plugin = noSettings }: { username: string; plugin?: MfaPluginSettings }) => {
  const context = useMemo(() => ({ username, plugin }), [username, plugin]);
  if (!useRegisterAuthTexts()) return null;
  return (
    <MfaContext value={context}>
      <PortalTranslationsLoader />
      <MfaStepSwitch />
    </MfaContext>
  );
};
