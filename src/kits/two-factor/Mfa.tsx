import { useMemo } from 'react';
import { useKitSelector } from '../core/kitStore';
import { PortalTranslationsLoader } from '../matching/portalTexts';
import { MfaContext, type MfaContextValue } from './mfaContext';
import { selectStep } from './mfaSlice';
import type { MfaStep } from './model';
import { AssociateStep } from './steps/AssociateStep';
import { ChallengeStep } from './steps/ChallengeStep';
import { ConfigureStep } from './steps/ConfigureStep';
import { ConfirmAccessStep } from './steps/ConfirmAccessStep';
import { ConfirmEnrollStep } from './steps/ConfirmEnrollStep';
import { DeleteStep } from './steps/DeleteStep';
import { useRegisterAuthTexts } from './twoFactorTexts';

const steps: Record<MfaStep, React.ComponentType> = {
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

interface MfaProps {
  username: string;
  plugin?: MfaContextValue['plugin'];
}

const noSettings = {};

/** Lets a logged-in user switch two-factor authentication on, change it and switch it off. */
export const Mfa = ({ username, plugin = noSettings }: MfaProps) => {
  const context = useMemo(() => ({ username, plugin }), [username, plugin]);
  if (!useRegisterAuthTexts()) return null;
  return (
    <MfaContext value={context}>
      <PortalTranslationsLoader />
      <MfaStepSwitch />
    </MfaContext>
  );
};
