/*
 * Offers coming and not coming as two radios and sends a choice as soon as it is made, without a
 * separate button. Which radio is checked follows the answer in the record and not the tap, so it
 * settles once the record itself has changed.
 */
import { useTranslation } from 'react-i18next';
import { VoxRadio, VoxRadioGroup } from 'vox-design-system/react';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { useAanbiedingAnswer } from './useAanbiedingAnswer';

/** Whether the home seeker comes to the viewing. */
export const BezichtigingActies = ({ aanbieding }: { aanbieding: Aanbieding }) => {
  const { t } = useTranslation();
  const { kanAanwezigheidAangeven } = useAanbiedingenActies();
  // Until there is an answer this equals neither true nor false, so no radio is checked and the
  // remark on not coming stays hidden, though it keeps its room.
  const stored = aanbieding.bezichtiging?.aanwezigheid;
  // No offer is passed, so the address for the messages is undefined here.
  const { change, isBusy } = useAanbiedingAnswer(aanbieding.id, aanbieding);
  return (
    <VoxRadioGroup className="no-tap-yet" aria-label={t('KomtNaarBezichtigingTitle')}>
      {[true, false].map((isComing) => (
        <VoxRadio
          key={String(isComing)}
          name={`viewing-${aanbieding.id}`}
          value={String(isComing)}
          checked={stored === isComing}
          disabled={isBusy || (isComing !== stored && !kanAanwezigheidAangeven(aanbieding, isComing))}
          className="vox-margin-bottom-4"
          onVoxChange={() => isComing !== stored && change({ answer: isComing ? 'present' : 'absent' })}
        >
          {t(isComing ? 'KomtNaarBezichtigingKnopPositief' : 'KomtNaarBezichtigingKnopNegatief')}
        </VoxRadio>
      ))}
      <em style={{ visibility: stored === false ? 'visible' : 'hidden' }}>
        {t('KomtNaarBezichtigingNegativeClarification')}
      </em>
    </VoxRadioGroup>
  );
};
