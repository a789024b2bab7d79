/*
 * Shows the dwelling, a list of reasons and a warning, and sends the refusal with the chosen
 * reason. The reasons are loaded only once the modal is open, for the model of this offer and in
 * the current language. It doesn't close itself after sending: the record then tells that the
 * offer is refused, and useAanbiedingPage steps back from the page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon, VoxModal, VoxSelect } from 'vox-design-system/react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { useAppSelector } from '@/app/store/hooks';
import { useGetWeigerRedenenQuery } from '@/housing/client/aanbiedingEndpoints';
import { DwellingCard } from '@/housing/dwelling-card/DwellingCard';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import '@/housing/reaction/reaction.css';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import type { AnswerProps } from './AanbiedingActies';
import './aanbieding.css';

interface WeigerAanbiedingModalProps extends AnswerProps {
  offer: Offer;
  reactie?: Reactie;
  /**
   * What the caller wants; the modal is really shown only while its page is in view too.
   */
  open: boolean;
  /**
   * Reached from the close button, the modal's own hiding and the hardware back button, so it may
   * be called more than once for one closing and should only set state.
   */
  onHide: () => void;
}

/** Refuses an offer made, with a reason. */
export const WeigerAanbiedingModal = ({
  aanbieding,
  answering: { change, isBusy },
  offer,
  reactie,
  open,
  onHide,
}: WeigerAanbiedingModalProps) => {
  const { t } = useTranslation();
  // Part of the query's arguments, so another language loads other reasons. As currentData belongs
  // to the present arguments only, the list is empty meanwhile and never shows reasons in the
  // former language.
  const language = useAppSelector((state) => state.language.language);
  // Opened again after they failed to load, it asks for them again.
  const {
    currentData: reasons = [],
    isError: hasNoReasons,
    refetch: loadReasons,
  } = useGetWeigerRedenenQuery(
    { toewijzingModelId: aanbieding.toewijzing.model.id, language },
    { skip: !open },
  );
  // 0 stands for no choice: the empty option gives Number('') = 0, which disables the submit
  // button again. The choice outlives closing, as the component stays mounted while open is false.
  const [reason, setReason] = useState(0);
  // It lies over all pages, and would hide one that opens meanwhile.
  const isOpen = usePageIsInView() && open;
  // Follows isOpen and not open, or a modal hidden behind another page would still take that
  // page's back button.
  useHardwareBackButton(BackButtonPriority.WINDOW, onHide, isOpen);

  return (
    <VoxModal fullscreen open={isOpen} onVoxModalHide={onHide}>
      <span slot="header-start">
        <GoBackButton iconName="close" color="var(--vox-color-grey-600)" onVoxClick={onHide} />
      </span>
      <span slot="header">{t('aanbiedingWeigeren.title')}</span>
      <div slot="body" className="refusal">
        <div className="bordered-card">
          <DwellingCard offer={offer} reactie={reactie} horizontal hideStatus />
        </div>
        {hasNoReasons && <ErrorComponent retryFunction={loadReasons} />}
        {reasons.length > 0 && (
          <VoxSelect
            label={t('Weigerreden')}
            required
            value={reason ? String(reason) : ''}
            onVoxChange={({ target }) => setReason(Number((target as HTMLVoxSelectElement).value))}
          >
            <option value="">{t('ChooseWeigerreden')}</option>
            {reasons.map(({ id, naam }) => (
              <option key={id} value={id}>
                {naam}
              </option>
            ))}
          </VoxSelect>
        )}
        <div>
          <h2 className="vox-headline-sm">{t('aanbiedingWeigeren.warningTitle')}</h2>
          {t('aanbiedingWeigeren.warningText')}
        </div>
      </div>
      <VoxButton
        slot="footer"
        preset="danger"
        size="lg"
        className="vox-width-full"
        disabled={!reason || isBusy}
        onVoxClick={() => change({ answer: 'refused', weigerredenId: reason })}
      >
        <VoxIcon name="close" size={4} /> {t('AangebodenWoningWeigeren_Submit')}
      </VoxButton>
    </VoxModal>
  );
};
