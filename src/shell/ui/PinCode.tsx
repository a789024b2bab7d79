import { useTranslation } from 'react-i18next';
import { StatusMessage } from './StatusMessage';
import './PinCode.css';

interface PinCodeProps {
  length?: number;
  pin?: string;
  className?: string;
}

/** One dot for each digit of an access code, filled for those typed. */
export const PinCode = ({ length = 5, pin = '', className = '' }: PinCodeProps) => {
  const { t } = useTranslation();
  return (
    <>
      <div className={`pin-code ${className}`.trimEnd()} aria-hidden="true">
        {Array.from({ length }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: dots never change places
          <span key={index} className={index < pin.length ? 'valid' : 'invalid'} />
        ))}
      </div>
      <StatusMessage>{t('login.digitCode.typed', { typed: pin.length, length })}</StatusMessage>
    </>
  );
};
