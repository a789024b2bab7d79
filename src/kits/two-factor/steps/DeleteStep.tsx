/*
 * Sends one deletion for the active authenticator as soon as it and the token are known, and shows
 * a spinner unless the store reports a failure.
 */
import { useEffect, useRef } from 'react';
import { useKitDispatch, useKitSelector } from '../../core/kitStore';
import { RequestFailedPanel } from '../challenge/RetryPanel';
import { CentredSpinner } from '../components/CentredSpinner';
import { mfaApi } from '../mfaApi';
import { useActiveAuthenticator } from '../mfaHooks';
import { cancelStep, selectHasFailed, selectMfaToken } from '../mfaSection';

/** Switches the second factor off. */
export const DeleteStep = () => {
  const dispatch = useKitDispatch();
  const hasFailed = useKitSelector(selectHasFailed);
  const mfaToken = useKitSelector(selectMfaToken);
  const authenticatorId = useActiveAuthenticator()?.authenticatorId;
  const [deleteAuthenticator] = mfaApi.useDeleteAuthenticatorMutation();

  const sentFor = useRef<string>(undefined);
  useEffect(() => {
    // After a failure only the user starts again.
    if (!mfaToken || !authenticatorId || hasFailed) return;
    const request = `${authenticatorId} ${mfaToken}`;
    // Effects can run again with the same values, in React's strict mode for instance, and a
    // deletion must not be sent twice. A new token or another authenticator makes a new pair and
    // is sent.
    if (sentFor.current === request) return;
    sentFor.current = request;
    void deleteAuthenticator({ mfaToken, authenticatorId });
  }, [mfaToken, authenticatorId, hasFailed, deleteAuthenticator]);

  return hasFailed ? <RequestFailedPanel onCancel={() => dispatch(cancelStep())} /> : <CentredSpinner />;
};
