/*
 * Shows the fields for the account and the choice to skip them, without keeping any of the input
 * itself. Each input goes out through onChange as a partial change and comes back in details.
 * Skipping disables and empties the fields on screen, but leaves the typed text in details, so it
 * returns when the box is unticked.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxCheckbox, VoxForm, VoxInputText, VoxPane } from 'vox-design-system/react';
import { useOptionalText } from '@/translations/hasText';
import type { BankDetails } from './bankDetails';
import { isIban } from './iban';
import './aanbieding.css';

const plainText = { autocomplete: 'off', spellCheck: false } as const;

/**
 * The element may hold no value yet; an empty string keeps the details text throughout.
 */
const readValue = (event: Event) => (event.target as HTMLVoxInputTextElement).value ?? '';

interface RekeningGegevensProps {
  details: BankDetails;
  /**
   * Gets only the field that changed; the receiver has to merge it with the rest.
   */
  onChange: (changes: Partial<BankDetails>) => void;
}

/** Asks for the account from which the rent will be paid; that can be left for later. */
export const RekeningGegevens = ({ details, onChange }: RekeningGegevensProps) => {
  const { t } = useTranslation();
  const explanation = useOptionalText()('BetaalgegevensUitlegContent');
  const { iban, accountHolder, isSkipped } = details;
  const ibanField = useRef<HTMLVoxInputTextElement>(null);
  // An effect event reads the latest iban without being a dependency, so the effect below doesn't
  // run again at each keystroke. An empty field is left alone, or it would show an error before
  // anything is typed.
  const checkIban = useEffectEvent(() => {
    if (iban) void ibanField.current?.validate(true);
  });
  // One that was typed before may be what keeps the offer from being accepted.
  useEffect(() => {
    // Runs when the form first appears and again when skipping is undone.
    if (!isSkipped) checkIban();
  }, [isSkipped]);
  return (
    <VoxForm>
      <VoxPane>
        <div className="bank-details">
          <strong>{t('BetaalgegevensUitlegTitle')}</strong>
          {explanation && <p>{explanation}</p>}
          <VoxInputText
            {...plainText}
            ref={ibanField}
            name="iban"
            label={t('Iban')}
            required={!isSkipped}
            disabled={isSkipped}
            value={isSkipped ? '' : iban}
            onVoxInput={(event) => onChange({ iban: readValue(event) })}
            onVoxValidate={({ detail }) => {
              // An empty field is left to the required check, and a skipped one needs no check, so
              // the format error is only for text that was really typed.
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
            onVoxInput={(event) => onChange({ accountHolder: readValue(event) })}
          />
          <VoxCheckbox
            checked={isSkipped}
            onVoxChange={({ target }) => onChange({ isSkipped: (target as HTMLVoxCheckboxElement).checked })}
          >
            {t('OptionBetaalgegevensOverslaan')}
          </VoxCheckbox>
        </div>
      </VoxPane>
    </VoxForm>
  );
};
