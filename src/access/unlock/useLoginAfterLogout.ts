import { useEffect } from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAuthentication } from '@/app/session/authenticationProvider';

const LOGIN = '/login?restart=1';

/** Leads to the login once the user is out. A page and a block on it can both ask for it: it opens once. */
export const useLoginAfterLogout = () => {
  const { registerAfterLogoutCallback } = useAuthentication();
  useEffect(() => {
    const { remove } = registerAfterLogoutCallback(() => {
      const { pathname, search } = historyRef.current.location;
      if (`${pathname}${search}` !== LOGIN) historyRef.current.push(LOGIN);
    });
    return remove;
  }, [registerAfterLogoutCallback]);
};
