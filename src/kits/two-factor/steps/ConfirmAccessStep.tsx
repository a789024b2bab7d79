/*
 * Asks for the password again and sends it with the known username through useConfirmAccessGrant.
 * The username comes from the context, so the step must be rendered inside its provider; the
 * password stays in the component's state and goes when the step is left. A successful answer
 * isn't used here: the step shows that a request is running and tells three kinds of refusal
 * apart, a wrong password, a demand for a second factor and anything else.
 */
import i18next from 'i18next';
import { useState } from 'react';
import { VoxAlert, VoxButton, VoxForm, VoxIcon, VoxInputText } from 'vox-design-system/react';
import { useKitDispatch } from '../../core/kitStore';
import { isInvalidGrantError, isMfaRequiredError } from '../../matching/loginGrant';
import { usePortalTranslation } from '../../matching/portalTexts';
import { CentredSpinner } from '../components/CentredSpinner';
import { Markup } from '../components/Markup';
import { StepLayout } from '../components/StepLayout';
import { useConfirmAccessGrant } from '../mfaHooks';
import { cancelStep } from '../mfaSection';
import { useAuthTranslation, useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import { useMfaContext } from './mfaContext';

const INVALID_CREDENTIALS = 'Invalid credentials.';

/**
 * The English sentence is itself the lookup key. The portal's own texts are asked first, with the
 * app's i18next translation as the default; where i18next has none, it gives the key back by
 * default, so some text is shown.
 */
const WrongPasswordAlert = () => {
  const { t } = usePortalTranslation();
  const text = t(INVALID_CREDENTIALS, { defaultValue: i18next.t(INVALID_CREDENTIALS) });
  return (
    <VoxAlert type="error" className="vox-width-full">
      <Markup html={text} />
    </VoxAlert>
  );
};

/** Asks for the password before the second factor may be changed. */
export const ConfirmAccessStep = () => {
  const { t } = useAuthTranslation();
  const twoFactor = useTwoFactorTranslation();
  const dispatch = useKitDispatch();
  const { username } = useMfaContext();
  const [password, setPassword] = useState('');
  const [isShown, setIsShown] = useState(false);
  const [grant, { error, isLoading }] = useConfirmAccessGrant();
  // An error need not carry data, for instance a serialized exception; refusal is then undefined.
  // A demand for a second factor arrives as an error too, yet gets no alert below, since it leads
  // on to the challenge.
  const refusal = error && 'data' in error ? error.data : undefined;

  const notice = (
    <VoxAlert type="info">
      {t('login.confirmMessageTitle')}
      <Markup slot="body" html={t('login.confirmMessageBody', { username })} />
    </VoxAlert>
  );
  return (
    <StepLayout notice={notice} onCancel={() => dispatch(cancelStep())}>
      <VoxForm
        onVoxSubmit={() => {
          // The field stays open while a request runs, and submitting needs no click on the
          // button, so a second grant is held back here.
          if (password && !isLoading) void grant(username, password);
        }}
      >
        <div className="two-factor__form">
          {isInvalidGrantError(refusal) && <WrongPasswordAlert />}
          {error && !isInvalidGrantError(refusal) && !isMfaRequiredError(refusal) && (
            <VoxAlert type="error" className="vox-width-full">
              {twoFactor.t('errors.requestFailed')}
            </VoxAlert>
          )}
          <VoxInputText
            name="password"
            type={isShown ? 'text' : 'password'}
            value={password}
            label={t('login.password')}
            autocomplete="off"
            required
            noAsterisk
            onVoxInput={(event: Event) => setPassword((event.target as HTMLVoxInputTextElement).value)}
          >
            <VoxButton
              slot="input-end"
              aspectSquare
              variant="text"
              preset="muted"
              inputAria={{ label: t('login.showPassword'), pressed: String(isShown) }}
              onVoxClick={() => setIsShown(!isShown)}
            >
              <VoxIcon library="fa-solid" name={isShown ? 'eye-slash' : 'eye'} />
            </VoxButton>
          </VoxInputText>
          {isLoading ? (
            <CentredSpinner />
          ) : (
            <VoxButton type="submit" preset="primary">
              {t('login.confirm')}
            </VoxButton>
          )}
        </div>
      </VoxForm>
    </StepLayout>
  );
};
