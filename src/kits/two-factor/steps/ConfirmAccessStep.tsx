import { useState } from 'react';
import { VoxAlert, VoxButton, VoxCard, VoxForm, VoxIcon, VoxInputText } from 'vox-design-system/react';
import { useKitDispatch, useKitSelector } from '../../core/kitStore';
import { isInvalidGrantError } from '../../matching/loginGrant';
import { usePortalTranslation } from '../../matching/portalTexts';
import { useLoginMutation } from '../../matching/qabApi';
import { CancelButton } from '../CancelButton';
import { KitMarkup } from '../KitMarkup';
import { useMfaContext } from '../mfaContext';
import { cancelStep } from '../mfaSlice';
import { selectClientId } from '../oauthSlice';
import { Spinner } from '../Spinner';
import { useAuthTranslation } from '../twoFactorTexts';

const SCOPE = 'mfa enroll read:authenticators remove:authenticators';

/** Asks for the password before anything about the account's protection changes. */
export const ConfirmAccessStep = () => {
  const { t } = useAuthTranslation();
  const { t: portalText } = usePortalTranslation();
  const dispatch = useKitDispatch();
  const { username } = useMfaContext();
  const clientId = useKitSelector(selectClientId);
  const [login, { isLoading, error }] = useLoginMutation();
  const [password, setPassword] = useState('');
  const [isShown, setShown] = useState(false);
  const isRefused = isInvalidGrantError((error as { data?: unknown } | undefined)?.data);

  const submit = () => {
    if (!password || isLoading) return;
    void login({ grantType: 'password', clientId, username, password, scope: SCOPE, audience: 'mfa' });
  };

  return (
    <div className="two-factor">
      <VoxAlert type="info">
        {t('login.confirmMessageTitle')}
        <KitMarkup slot="body" html={t('login.confirmMessageBody', { username })} />
      </VoxAlert>
      <VoxCard>
        <VoxForm onVoxSubmit={submit}>
          <div className="two-factor__column">
            {isRefused && (
              <VoxAlert type="error">
                <KitMarkup html={portalText('Invalid credentials.')} />
              </VoxAlert>
            )}
            <VoxInputText
              name="password"
              label={t('login.password')}
              required
              noAsterisk
              autocomplete="off"
              type={isShown ? 'text' : 'password'}
              value={password}
              onVoxInput={(event) => setPassword((event.target as HTMLVoxInputTextElement).value)}
            >
              <VoxButton
                slot="input-end"
                variant="text"
                preset="muted"
                size="sm"
                aspectSquare
                inputAria={{ label: t('login.password'), pressed: String(isShown) }}
                onVoxClick={() => setShown(!isShown)}
              >
                <VoxIcon library="fa-solid" name={isShown ? 'eye-slash' : 'eye'} size={4} />
              </VoxButton>
            </VoxInputText>
            {isLoading ? (
              <Spinner />
            ) : (
              <VoxButton type="submit" preset="primary">
                {t('login.confirm')}
              </VoxButton>
            )}
          </div>
        </VoxForm>
      </VoxCard>
      <CancelButton onCancel={() => dispatch(cancelStep())} />
    </div>
  );
};
