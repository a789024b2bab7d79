/*
 * Shows a full-screen window in which the home seeker writes a motivation, and hands the text to
 * onToevoegen. The parent decides whether the window is wanted; it is open only while its page is
 * in view as well. The text lives here, outside the window's open state, so it survives the window
 * being hidden for a while, but closing clears it.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxModal, VoxTextarea } from 'vox-design-system/react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import type { Offer } from '../records/advertentie';
import { useReactieToevoegenButtonTitle } from './useReactieToevoegenButtonTitle';
import './reaction.css';

/**
 * Limits the field itself and is checked again before the text can be sent.
 */
const MAX_LENGTH = 500;

interface MotivatieModalProps {
  offer: Offer;
  toonMotivatieModal: boolean;
  setToonMotivatieModal: (isOpen: boolean) => void;
  /**
   * Gets the text untrimmed, and empty if none was typed and none is required. Sending doesn't
   * call close here, so the parent has to lower toonMotivatieModal.
   */
  onToevoegen: (motivatie: string) => void;
}

/** Asks why the home seeker would like the dwelling. */
export const MotivatieModal = ({
  offer,
  toonMotivatieModal,
  setToonMotivatieModal,
  onToevoegen,
}: MotivatieModalProps) => {
  const { t } = useTranslation();
  const title = useReactieToevoegenButtonTitle(offer);
  const [text, setText] = useState('');
  // It lies over all pages, the unlock page too; what was typed is still there afterwards.
  const isOpen = usePageIsInView() && toonMotivatieModal;
  const isRequired = offer.model.motiverenBijReagerenVerplicht;
  // With a required motivation 1 to 500 characters will do, otherwise 0 to 500; 501 never does.
  // Spaces count as text.
  const isComplete = text.length <= MAX_LENGTH && (!isRequired || !!text);
  // Needed for reset, which has to be called on the element; the text itself goes through state.
  const field = useRef<HTMLVoxTextareaElement>(null);
  // Serves both the button that empties the field, which leaves the window open, and close.
  const clear = () => {
    setText('');
    // What was wrong with the text goes with it.
    void field.current?.reset();
  };
  // Shared by the cross, the button at the bottom, the hardware back button and the window's own
  // hiding, so each of them also drops the text. The hide event is ignored once isOpen is false: a
  // window hidden because its page went out of view keeps what was typed.
  const close = () => {
    setToonMotivatieModal(false);
    clear();
  };
  // Follows isOpen and not toonMotivatieModal, so a window that is wanted but out of view doesn't
  // claim the back button.
  useHardwareBackButton(BackButtonPriority.WINDOW, close, isOpen);
  return (
    <VoxModal
      fullscreen
      open={isOpen}
      className="motivation"
      // Also told when the window closes because the reaction is placed.
      onVoxModalHide={() => isOpen && close()}
    >
      <span slot="header-start">
        <GoBackButton iconName="close" color="var(--vox-color-grey-600)" onVoxClick={close} />
      </span>
      <span slot="header">{t('ReactieMotivatieTitel')}</span>
      <VoxButton slot="header-end" variant="text" disabled={!text} onVoxClick={clear}>
        {t('filterButtonEmpty')}
      </VoxButton>
      <div slot="body">
        <VoxTextarea
          ref={field}
          label={t('ReactieMotivatieLabel')}
          required={isRequired}
          rows={6}
          maxlength={MAX_LENGTH}
          counterShowThreshold={0}
          value={text}
          onVoxInput={({ target }) => setText((target as HTMLVoxTextareaElement).value)}
        />
      </div>
      <div slot="footer" className="motivation__footer">
        <VoxButton variant="text" preset="success" onVoxClick={close}>
          {t('ReactieMotivatieSluiten')}
        </VoxButton>
        <VoxButton preset="success" disabled={!isComplete} onVoxClick={() => onToevoegen(text)}>
          {title}
        </VoxButton>
      </div>
    </VoxModal>
  );
};
