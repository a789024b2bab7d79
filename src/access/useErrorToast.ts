/*
 * Gives a function that translates a text key, with values for its placeholders, and dispatches it
 * as an error toast. The function stays the same until the language function, dispatch or duration
 * changes.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';

/** Tells what went wrong, by the key of its text. */
export const useErrorToast = (duration = 4000) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return useCallback(
    (code: string, values?: Record<string, unknown>) => {
      const message = t(code, values ?? {});
      dispatch(toastSetMessage({ message, type: ToastType.ERROR, duration, includeClose: true }));
    },
    [t, dispatch, duration],
  );
};
