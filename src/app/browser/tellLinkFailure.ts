import i18next from 'i18next';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import type { AppDispatch } from '@/app/store/store';

/** Says that a page outside the app could not be opened. */
export const tellLinkFailure = (dispatch: AppDispatch) => {
  const message = i18next.t('error.generic.somethingWentWrong');
  dispatch(toastSetMessage({ message, type: ToastType.ERROR }));
};
