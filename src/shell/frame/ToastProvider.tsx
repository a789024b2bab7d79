import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { untilLoaded } from 'vox-design-system';
import { useAppSelector } from '@/app/store/hooks';

/** In ms: the first page comes first, but a message that the network is lost can't wait for it. */
const LOADED_AFTER = 2000;

/** The host of all short messages. */
export const ToastProvider = ({ children }: { children?: ReactNode }) => {
  const hasMessage = useAppSelector(({ toast }) => toast.alert);
  const [Host, setHost] = useState<ComponentType>();

  useEffect(() => {
    if (Host) return;
    const load = async () => {
      const { ToastHost } = await untilLoaded(() => import('./ToastHost'));
      setHost(() => ToastHost);
    };
    const timer = setTimeout(load, hasMessage ? 0 : LOADED_AFTER);
    return () => clearTimeout(timer);
  }, [Host, hasMessage]);

  return (
    <>
      {children}
      {Host && <Host />}
    </>
  );
};
