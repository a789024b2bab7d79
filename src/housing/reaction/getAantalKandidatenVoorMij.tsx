import type { ReactNode } from 'react';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import type { Reactie } from '../records/reactie';
import { getStatusMeaning } from '../records/toewijzingStatus';

/** How many candidates come before the home seeker; nothing when that is not told. */
export const getAantalKandidatenVoorMij = (reactie: Reactie | null | undefined): ReactNode => {
  const count = reactie?.persoonlijkeAanbiedinggegevens.aantalVoorgaandeKandidaten;
  if (!reactie || count === null) return null;
  if (count) return <strong>{count}</strong>;
  const { waitingText } = getStatusMeaning(reactie.toewijzing.status);
  return waitingText ? <HtmlTranslation code={waitingText} /> : <strong>─</strong>;
};
