import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { network } from '@/app/platform/network';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useTimer } from './useTimer';

/** A loss shorter than this goes unnoticed. */
const PATIENCE = 5000;

export const useShowNetworkStatusAlert = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return useCallback(
    (isConnected: boolean) => {
      dispatch(
        isConnected
          ? toastSetMessage({
              message: t('networkStatus.connectedMessage'),
              type: ToastType.SUCCESS,
              duration: 4000,
            })
          : toastSetMessage({
              message: t('networkStatus.disconnectedMessage'),
              type: ToastType.ERROR,
              duration: 8000,
            }),
      );
    },
    [t, dispatch],
  );
};

/** Tells the user when the network is lost and when it is back. */
export const useNetworkStatusAlert = () => {
  const [, start, cancel] = useTimer(PATIENCE);
  const show = useShowNetworkStatusAlert();
  const wasConnected = useRef<boolean>(undefined);
  // Not the timer's own state: a phone that wakes up tells of a loss and the return in one go.
  const isUnannounced = useRef(false);

  const onChange = useEffectEvent((isConnected: boolean) => {
    if (isConnected === wasConnected.current) return;
    wasConnected.current = isConnected;
    if (!isConnected) {
      isUnannounced.current = true;
      start(() => {
        isUnannounced.current = false;
        show(false);
      });
    } else if (isUnannounced.current) {
      isUnannounced.current = false;
      cancel();
    } else {
      show(true);
    }
  });

  useEffect(() => {
    network.isConnected().then((isConnected) => {
      wasConnected.current ??= isConnected;
    }, console.error);
    return network.onChange((isConnected) => onChange(isConnected));
  }, []);
};
