/*
 * Gives a function that shows a translated message in a toast for 2000 milliseconds, with a way to
 * close it sooner.
 */
import { useTranslation } from 'react-i18next';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';

/** Tells for a moment that the reaction is gone. */
export const useTellRemoved = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return () =>
    dispatch(
      toastSetMessage({
        message: t('reactionremoved'),
        type: ToastType.INFO,
        duration: 2000,
        includeClose: true,
      }),
    );
};
