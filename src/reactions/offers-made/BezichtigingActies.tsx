import { useTranslation } from 'react-i18next';
import { VoxRadio, VoxRadioGroup } from 'vox-design-system/react';
import {
  useGeefAanwezigheidBezichtigingDoorMutation,
  useGeefAfwezigheidBezichtigingDoorMutation,
} from '@/housing/client/aanbiedingEndpoints';
import { QyEventService } from '@/housing/qyEventService';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { useAanbiedingAnswer } from './useAanbiedingAnswer';

/** Whether the home seeker comes to the viewing. */
export const BezichtigingActies = ({ aanbieding }: { aanbieding: Aanbieding }) => {
  const { t } = useTranslation();
  const [tellPresence] = useGeefAanwezigheidBezichtigingDoorMutation();
  const [tellAbsence] = useGeefAfwezigheidBezichtigingDoorMutation();
  const stored = aanbieding.bezichtiging?.aanwezigheid;

  const { change, isBusy } = useAanbiedingAnswer<boolean>({
    aanbieding,
    send: (isComing) => (isComing ? tellPresence : tellAbsence)({ aanbiedingId: aanbieding.id }),
    isGiven: (held, isComing) => held && held.bezichtiging?.aanwezigheid === isComing,
    saved: 'KomtNaarBezichtigingSuccess-Toast-Description',
    notSaved: 'KomtNaarBezichtigingFailure-Toast-Description',
    onSaved: () => QyEventService.groepsaanbiedingAanwezigheid(aanbieding.id),
  });
  return (
    <VoxRadioGroup aria-label={t('KomtNaarBezichtigingTitle')}>
      {[true, false].map((isComing) => (
        <VoxRadio
          key={String(isComing)}
          name={`viewing-${aanbieding.id}`}
          value={String(isComing)}
          checked={stored === isComing}
          disabled={isBusy}
          className="vox-margin-bottom-4"
          onVoxChange={() => isComing !== stored && change(isComing)}
        >
          {t(isComing ? 'KomtNaarBezichtigingKnopPositief' : 'KomtNaarBezichtigingKnopNegatief')}
        </VoxRadio>
      ))}
      {stored === false && <em>{t('KomtNaarBezichtigingNegativeClarification')}</em>}
    </VoxRadioGroup>
  );
};
