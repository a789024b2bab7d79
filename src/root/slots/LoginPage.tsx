/*
 * Logs a user in with a form and opens the first page of the app. The form's data goes through
 * `login`, after which the access code, the tokens and the session are set in turn, each step
 * waiting for the one before. A failure at any step skips the rest and ends up in a toast, and the
 * button works again either way.
 */
import { type FormEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { historyRef } from '@/app/navigation/historyRef';
import { Translatable } from '@/app/request/translatable';
import { useAuthentication } from '@/app/session/authenticationProvider';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { SessionService } from '@/app/session/sessionService';
import { userSaveTokens } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { Paper } from '@/shell/kit/Paper';
import { FocusPage } from '@/shell/pages/FocusPage';
import './LoginPage.css';

const ACCESS_CODE = '13579';

/** A plain login until the wizard comes. */
export const LoginPage = () => {
  const { i18n } = useTranslation();
  const dispatch = useAppDispatch();
  const { login } = useAuthentication();
  const [firstItem] = useNavItems();
  const [isBusy, setBusy] = useState(false);

  const logIn = async (form: FormData) => {
    const tokens = await login(String(form.get('username')), String(form.get('password')));
    // An answer with an `mfaToken` asks for a second step that this form does not have, so it
    // counts as a failed login.
    if ('mfaToken' in tokens) throw new Translatable('login.errorMessage');
    await DigitCodeService.setDigitCode(ACCESS_CODE);
    await dispatch(userSaveTokens(tokens.authToken, tokens.refreshToken));
    await SessionService.activateSession();
    historyRef.current.replace(firstItem?.path ?? '/offers', { direction: 'forward' });
  };

  const onSubmit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    setBusy(true);
    // The form is read right here, while the event is being handled: `currentTarget` is empty
    // afterwards.
    logIn(new FormData(event.currentTarget))
      .catch((error: unknown) => {
        // Only a `Translatable` has a text in the user's language. Another error is shown as plain
        // text, such as `Error: No network`.
        const message = error instanceof Translatable ? error.translate(i18n) : String(error);
        dispatch(toastSetMessage({ message, type: ToastType.ERROR }));
      })
      .finally(() => setBusy(false));
  };

  return (
    <FocusPage appbarProps={{ title: 'Inloggen' }}>
      <Paper>
        <form className="login-form" data-first-page onSubmit={onSubmit}>
          <label>
            Gebruikersnaam
            <input name="username" defaultValue="zoeker" autoComplete="username" required />
          </label>
          <label>
            Wachtwoord
            <input
              name="password"
              type="password"
              defaultValue="welkom"
              autoComplete="current-password"
              required
            />
          </label>
          <button type="submit" disabled={isBusy}>
            Inloggen
          </button>
        </form>
      </Paper>
    </FocusPage>
  );
};
