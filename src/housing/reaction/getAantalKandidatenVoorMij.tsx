import type { ReactNode } from 'react';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import type { Reactie } from '../records/reactie';
import { getStatusMeaning } from '../records/toewijzingStatus';

/** How many candidates come before the home seeker; nothing when that is not told. */
export const getAantalKandidatenVoorMij = (reactie: Reactie | null | undefined): ReactNode => {
  const count = reactie?.persoonlijkeAanbiedinggegevens.aantalVoorgaandeKandidaten;
  if (!reactie || count === null) return null;
  if (count) return <strong>{count}</strong>;
  const { awaits } = getStatusMeaning(reactie.toewijzing.status);
  return awaits ? <HtmlTranslation code={`reactie-item-wacht-de-${awaits}-af`} /> : <strong>─</strong>;
};
