import type { ReactNode } from 'react';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { type Reactie, ToewijzingStatusCode as Status } from '../records/reactie';

const waitingTexts: Partial<Record<Status, string>> = {
  [Status.INTERESSEPEILING]: 'reactie-item-wacht-de-peiling-af',
  [Status.GROEPSAANBIEDING]: 'reactie-item-wacht-de-bezichtiging-af',
  [Status.COOPTATIE]: 'reactie-item-wacht-de-bezichtiging-af',
};

/** How many candidates come before the home seeker; nothing when that is not told. */
export const getAantalKandidatenVoorMij = (reactie: Reactie | null | undefined): ReactNode => {
  const count = reactie?.persoonlijkeAanbiedinggegevens.aantalVoorgaandeKandidaten;
  if (!reactie || count === null) return null;
  if (count) return <strong>{count}</strong>;
  const text = waitingTexts[reactie.toewijzing.status];
  return text ? <HtmlTranslation code={text} /> : <strong>─</strong>;
};
