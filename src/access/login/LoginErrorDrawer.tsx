/*
 * Turns the login error kept in the store into a text and shows that text in a drawer. The drawer
 * has no open state of its own: it is open as long as the hook returns a text. Closing it and
 * trying again both clear the stored error, which makes the text undefined and so shuts the
 * drawer.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { Translatable } from '@/app/request/translatable';
import { userSetLoginError } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { Drawer } from '@/shell/ui/Drawer';
import { SafeHtml } from '@/shell/ui/SafeHtml';

/** The text of a failed login; nothing while none has failed. */
export const useLoginErrorText = () => {
  const { i18n, t } = useTranslation();
  const error = useAppSelector(({ user }) => user.loginError);
  if (!error) return undefined;
  // An error of another type, or one whose translation comes out empty, gets the general message.
  return (error instanceof Translatable && error.translate(i18n)) || t('login.errorMessage');
};

export const LoginErrorDrawer = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const message = useLoginErrorText();
  const close = () => dispatch(userSetLoginError(undefined));
  return (
    <Drawer open={message !== undefined} onClose={close} aria-label={t('error.generic.somethingWentWrong')}>
      <div role="alert">
        <SafeHtml html={message} />
      </div>
      <VoxButton className="vox-block vox-margin-top-4" onVoxClick={close}>
        {t('error.generic.tryAgainButton')}
      </VoxButton>
    </Drawer>
  );
};
