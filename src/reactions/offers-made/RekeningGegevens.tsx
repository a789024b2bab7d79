import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxCheckbox, VoxForm, VoxInputText, VoxPane } from 'vox-design-system/react';
import { useOptionalText } from '@/translations/hasText';
import { isIban } from './iban';
import './aanbieding.css';

export interface BankDetails {
  iban?: string;
  accountHolder?: string;
  /** Whether the offer made can be accepted with these, or without any. */
  isValid: boolean;
}

/** The form looks at its fields after they have told of their change. */
const CHECK_DELAY = 100;

const plainText = { autocomplete: 'off', spellCheck: false } as const;

/** Asks for the account from which the rent will be paid; that can be left for later. */
export const RekeningGegevens = ({ onChange }: { onChange: (details: BankDetails) => void }) => {
  const { t } = useTranslation();
  const explanation = useOptionalText()('BetaalgegevensUitlegContent');
  const form = useRef<HTMLVoxFormElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [iban, setIban] = useState('');
  const [accountHolder, setAccountHolder] = useState('');
  const [isSkipped, setSkipped] = useState(false);

  const report = (details: Omit<BankDetails, 'isValid'>) => {
    clearTimeout(timer.current);
    onChange({ ...details, isValid: false });
    timer.current = setTimeout(async () => {
      if (form.current) onChange({ ...details, isValid: await form.current.isValid() });
    }, CHECK_DELAY);
  };
  const readValue = (event: Event) => (event.target as HTMLVoxInputTextElement).value ?? '';
  return (
    <VoxForm ref={form}>
      <VoxPane>
        <div className="bank-details">
          <strong>{t('BetaalgegevensUitlegTitle')}</strong>
          {explanation && <p>{explanation}</p>}
          <VoxInputText
            {...plainText}
            name="iban"
            label={t('Iban')}
            required={!isSkipped}
            disabled={isSkipped}
            value={isSkipped ? '' : iban}
            onVoxInput={(event) => {
              setIban(readValue(event));
              report({ iban: readValue(event), accountHolder });
            }}
            onVoxValidate={({ detail }) => {
              if (isSkipped || !detail.value) return;
              detail.validationState = {
                message: t('IBANWrongFormatError'),
                reason: 'invalidIban',
                valid: isIban(detail.value),
              };
            }}
          >
            <span slot="validation-message" data-reason="invalidIban">
              {t('IBANWrongFormatError')}
            </span>
          </VoxInputText>
          <VoxInputText
            {...plainText}
            name="account-holder"
            label={t('Rekeninghouder')}
            required={!isSkipped}
            disabled={isSkipped}
            value={isSkipped ? '' : accountHolder}
            onVoxInput={(event) => {
              setAccountHolder(readValue(event));
              report({ iban, accountHolder: readValue(event) });
            }}
          />
          <VoxCheckbox
            checked={isSkipped}
            onVoxChange={({ target }) => {
              const { checked } = target as HTMLVoxCheckboxElement;
              setSkipped(checked);
              report(checked ? {} : { iban, accountHolder });
            }}
          >
            {t('OptionBetaalgegevensOverslaan')}
          </VoxCheckbox>
        </div>
      </VoxPane>
    </VoxForm>
  );
};
