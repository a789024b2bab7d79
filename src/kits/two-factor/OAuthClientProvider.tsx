import { type ReactNode, useLayoutEffect } from 'react';
import { useKitDispatch } from '../core/kitStore';
import { setClientId } from './oauthSlice';

export const OAuthClientProvider = ({ clientId, children }: { clientId: string; children: ReactNode }) => {
  const dispatch = useKitDispatch();
  useLayoutEffect(() => {
    dispatch(setClientId(clientId));
  }, [dispatch, clientId]);
  return children;
};
