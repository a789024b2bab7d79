import { useEffect, useRef } from 'react';
import { useKitSelector } from '../../core/kitStore';
import { useDeleteAuthenticatorMutation } from '../mfaApi';
import { selectMfaToken } from '../mfaSlice';
import { Spinner } from '../Spinner';
import { useActiveAuthenticator } from '../useTwoFactor';
import { FailedStep } from './FailedStep';

/** Switches two-factor authentication off. */
export const DeleteStep = () => {
  const mfaToken = useKitSelector(selectMfaToken);
  const authenticatorId = useActiveAuthenticator()?.authenticatorId;
  const [remove, { isError }] = useDeleteAuthenticatorMutation();
  const sent = useRef<string>(undefined);

  useEffect(() => {
    if (!mfaToken || !authenticatorId) return;
    const request = `${mfaToken} ${authenticatorId}`;
    if (sent.current === request) return;
    sent.current = request;
    void remove({ mfaToken, authenticatorId });
  }, [mfaToken, authenticatorId, remove]);

  return isError ? <FailedStep /> : <Spinner />;
};
