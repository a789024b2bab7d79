import { type ComponentType, type ReactElement, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { beginLogin, handleFulfilledLogin } from '@/app/session/acceptLogin';
import { useAuthentication } from '@/app/session/authenticationProvider';
import {
  handleOtpCredentials,
  handleRejectedLogin,
  userFetchToken,
  userSetOtpCredentials,
} from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { keepToZoekende } from '@/housing/switchToZoekende';
import { StepGroup } from '@/shell/pages/StepGroup';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { useLoginState } from './useLoginState';

interface TextStepProps extends WizardStepProps {
  value: string;
  onChange: (value: string) => void;
}

interface CredentialsStepGroupProps extends WizardStepProps {
  activeStep: number;
  onStepChange: (step: number) => void;
  LoginIdStep: ComponentType<TextStepProps>;
  LoginPasswordStep: ComponentType<TextStepProps>;
  TwoFactorStep: ComponentType<WizardStepProps & { reset: () => void }>;
  /** The last step, by whether the login is done. */
  getLoginStep: (isLoggedIn: boolean) => ReactElement<WizardStepProps>;
  onLogin: () => void;
}

export const PASSWORD_STEP = 2;

/** From a user name to a login; nothing of it is kept on the phone yet. */
export const CredentialsStepGroup = ({
  activeStep,
  onStepChange,
  LoginIdStep,
  LoginPasswordStep,
  TwoFactorStep,
  getLoginStep,
  onLogin,
  transitions: _,
  ...group
}: CredentialsStepGroupProps) => {
  const dispatch = useAppDispatch();
  const { login } = useAuthentication();
  const isLoggedIn = useAppSelector(({ user }) => Boolean(user.token));
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');

  /** A login that failed, or that is given up halfway, starts again at the password. What was there before counts again. */
  const reset = () => {
    dispatch(userSetOtpCredentials(undefined));
    dispatch(userFetchToken());
    if (activeStep > PASSWORD_STEP) onStepChange(PASSWORD_STEP);
  };

  useLoginState({
    onToken: () => {
      setPassword('');
      onLogin();
    },
    onError: reset,
  });

  const isLoggingIn = useRef(false);
  const startLogin = async () => {
    if (isLoggingIn.current) return;
    isLoggingIn.current = true;
    try {
      // Not for whom this window looked along with, or was to.
      keepToZoekende();
      // The kits end all requests when their user goes: that must not be this one.
      await flushSync(() => dispatch(beginLogin()));
      const outcome = await login(username, password);
      if ('mfaToken' in outcome) await handleOtpCredentials(dispatch)(outcome);
      else await handleFulfilledLogin(dispatch)(outcome);
    } catch (error) {
      handleRejectedLogin(dispatch)(error);
    } finally {
      isLoggingIn.current = false;
    }
  };

  const changeStep = (step: number) => {
    if (activeStep === PASSWORD_STEP && step > PASSWORD_STEP) startLogin();
    onStepChange(step);
  };

  return (
    <StepGroup {...group} activeStep={activeStep} onStepChange={changeStep}>
      <LoginIdStep value={username} onChange={setUsername} />
      <LoginPasswordStep value={password} onChange={setPassword} />
      <TwoFactorStep reset={reset} />
      {getLoginStep(isLoggedIn)}
    </StepGroup>
  );
};
