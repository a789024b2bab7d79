/*
 * Guards a page by the home seeker query: the children stay while it loads or fails for another
 * reason, and give way to a redirect on a settled answer.
 */
import { useIonViewDidLeave, useIonViewWillEnter } from '@ionic/react';
import { type ReactNode, useState } from 'react';
import { isRegistrationEnded } from '@/housing/client/housingQuery';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { Redirect } from '@/shell/routing/Redirect';

/** Sends a home seeker whose registration has ended to the page about it. */
export const ActieveInschrijvingVereist = ({ children }: { children: ReactNode }) => {
  const [isInView, setInView] = useState(false);
  const { data: zoekende, isFetching, error } = useZoekende();
  useIonViewWillEnter(() => setInView(true));
  useIonViewDidLeave(() => setInView(false));

  const hasEnded = Boolean(zoekende?.inschrijfgegevens.uitschrijfReden) || isRegistrationEnded(error);
  // Ionic keeps pages mounted after they are left, so without isInView a hidden page would
  // redirect too.
  if (isInView && !isFetching && hasEnded) {
    return <Redirect to="/inschrijving-verlopen" />;
  }
  return children;
};
