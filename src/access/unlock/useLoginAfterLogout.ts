import { useEffect } from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { useAuthentication } from '@/app/session/authenticationProvider';

const LOGIN = '/login?restart=1';

/** Leads from this page to the login once the user is out. A block on the page may ask too: it opens once. */
export const useLoginAfterLogout = () => {
  const { registerAfterLogoutCallback } = useAuthentication();
  const isInView = usePageIsInView();
  useEffect(() => {
    if (!isInView) return;
    const { remove } = registerAfterLogoutCallback(() => {
      const { pathname, search } = historyRef.current.location;
      if (`${pathname}${search}` !== LOGIN) historyRef.current.push(LOGIN);
    });
    return remove;
  }, [isInView, registerAfterLogoutCallback]);
};
