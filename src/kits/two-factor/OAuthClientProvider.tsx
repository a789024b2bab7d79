import { type ReactNode, useLayoutEffect } from 'react';
import { useKitDispatch } from '../core/kitStore';
import { setClientId } from './oauthSection';

/** Says as which client the two-factor screens inside it speak to the back end. */
export const OAuthClientProvider = ({ clientId, children }: { clientId: string; children?: ReactNode }) => {
  const dispatch = useKitDispatch();
  useLayoutEffect(() => {
    dispatch(setClientId(clientId));
  }, [dispatch, clientId]);
  return children;
};
