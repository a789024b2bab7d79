/*
 * Gives one stream of key names from two sources, the buttons on the screen and a device keyboard,
 * to a single onPress. It keeps no code and knows no length; the receiver decides what a key does.
 * Both sources fall silent when the keypad is inactive, and the device keyboard also when the page
 * is out of view.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { ButtonBase } from '@/shell/ui/ButtonBase';
import { Icon } from '@/shell/ui/Icon';
import './NumericKeyboard.css';

interface NumericKeyboardProps {
  /** Gets the digit, "Delete", "finger" or "face". */
  onPress: (key: string) => void;
  /** A keypad that is mounted but not shown stays silent. */
  isActive?: boolean;
  /** Which biometric key stands beside the zero. */
  layoutType?: 'finger' | 'face' | '';
}

const digits = ['1', '2', '3', '4', '5', '6', '7', '8', '9'];
/**
 * The screen sends "Delete" while a keyboard may send "Backspace" too, so a receiver has to treat
 * both alike.
 */
const forwarded = /^(\d|Delete|Backspace)$/;

/** The keys of a keyboard, where there is one, do the same. */
const useDeviceKeyboard = (onPress: (key: string) => void, isActive: boolean) => {
  // The listener reads the handler through this ref, which is renewed after each render. It
  // therefore works with the current code without being removed and added again for each digit.
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });
  useEffect(() => {
    if (!isActive) return;
    const onKeyDown = ({ key, ctrlKey, metaKey, altKey, target }: KeyboardEvent) => {
      // Digits typed into a form field belong to that field, and combinations such as Ctrl+1 to
      // the browser.
      const isTyping = target instanceof HTMLElement && target.matches('input, textarea, select');
      if (forwarded.test(key) && !isTyping && !ctrlKey && !metaKey && !altKey) latest.current(key);
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isActive]);
};

/** A keypad on the screen for the access code. */
export const NumericKeyboard = ({ onPress, isActive = true, layoutType = '' }: NumericKeyboardProps) => {
  const { t } = useTranslation();
  // The hook call stands before the && so that it runs on each render; behind isActive it would be
  // skipped at times, which React does not allow.
  useDeviceKeyboard(onPress, usePageIsInView() && isActive);
  const press = (key: string) => isActive && onPress(key);
  const digit = (key: string) => (
    <ButtonBase key={key} className="keypad__key" onClick={() => press(key)}>
      {key}
    </ButtonBase>
  );
  return (
    <div className="keypad">
      {digits.map(digit)}
      {layoutType ? (
        <ButtonBase
          className="keypad__key"
          aria-label={t(layoutType === 'face' ? 'login.types.face' : 'login.types.finger')}
          onClick={() => press(layoutType)}
        >
          <Icon name={layoutType === 'face' ? 'face' : 'fingerprint'} className="keypad__icon" />
        </ButtonBase>
      ) : (
        <span />
      )}
      {digit('0')}
      <ButtonBase
        className="keypad__key"
        aria-label={t('offerList.filter.delete')}
        onClick={() => press('Delete')}
      >
        <VoxIcon name="backspace" size={6} />
      </ButtonBase>
    </div>
  );
};
