import { useTranslation } from 'react-i18next';
import { VoxRadio, VoxRadioGroup } from 'vox-design-system/react';
import { ToastType } from '@/app/store/sections/toast';
import {
  useGeefAanwezigheidBezichtigingDoorMutation,
  useGeefAfwezigheidBezichtigingDoorMutation,
} from '@/housing/client/aanbiedingEndpoints';
import { QyEventService } from '@/housing/qyEventService';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { useTellAanbieding } from './useTellAanbieding';

/** Whether the home seeker comes to the viewing. */
export const BezichtigingActies = ({ aanbieding }: { aanbieding: Aanbieding }) => {
  const { t } = useTranslation();
  const tell = useTellAanbieding();
  const [tellPresence, presence] = useGeefAanwezigheidBezichtigingDoorMutation();
  const [tellAbsence, absence] = useGeefAfwezigheidBezichtigingDoorMutation();
  const stored = aanbieding.bezichtiging?.aanwezigheid;

  const answer = async (isComing: boolean) => {
    if (isComing === stored) return;
    const { error } = await (isComing ? tellPresence : tellAbsence)({ aanbiedingId: aanbieding.id });
    if (error) {
      tell('KomtNaarBezichtigingFailure-Toast-Description', ToastType.ERROR);
      return;
    }
    QyEventService.groepsaanbiedingAanwezigheid(aanbieding.id);
    tell('KomtNaarBezichtigingSuccess-Toast-Description', ToastType.SUCCESS);
  };
  const disabled = presence.isLoading || absence.isLoading;
  return (
    <VoxRadioGroup aria-label={t('KomtNaarBezichtigingTitle')}>
      {[true, false].map((isComing) => (
        <VoxRadio
          key={String(isComing)}
          name={`viewing-${aanbieding.id}`}
          value={String(isComing)}
          checked={stored === isComing}
          disabled={disabled}
          className="vox-margin-bottom-4"
          onVoxChange={() => answer(isComing)}
        >
          {t(isComing ? 'KomtNaarBezichtigingKnopPositief' : 'KomtNaarBezichtigingKnopNegatief')}
        </VoxRadio>
      ))}
      {stored === false && <em>{t('KomtNaarBezichtigingNegativeClarification')}</em>}
    </VoxRadioGroup>
  );
};
