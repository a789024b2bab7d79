import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { useAppSelector } from '@/app/store/hooks';

/** In ms: the first page comes first, but a message that the network is lost can't wait for it. */
const LOADED_AFTER = 2000;

/** The host of all short messages. */
export const ToastProvider = ({ children }: { children?: ReactNode }) => {
  const hasMessage = useAppSelector(({ toast }) => toast.alert);
  const [Host, setHost] = useState<ComponentType>();

  useEffect(() => {
    if (Host) return;
    const load = () => import('./ToastHost').then(({ ToastHost }) => setHost(() => ToastHost), console.error);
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
