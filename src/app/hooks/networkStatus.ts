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
  const [isWaiting, start, cancel] = useTimer(PATIENCE);
  const show = useShowNetworkStatusAlert();
  const wasConnected = useRef<boolean>(undefined);

  const onChange = useEffectEvent((isConnected: boolean) => {
    if (isConnected === wasConnected.current) return;
    wasConnected.current = isConnected;
    if (!isConnected) start(() => show(false));
    else if (isWaiting) cancel();
    else show(true);
  });

  useEffect(() => {
    network.isConnected().then((isConnected) => {
      wasConnected.current ??= isConnected;
    }, console.error);
    return network.onChange((isConnected) => onChange(isConnected));
  }, []);
};
