import type { ReactNode } from 'react';
import { lazyPage } from '@/shell/routing/lazyPage';

const ToastHost = lazyPage(() => import('./ToastHost'), 'ToastHost');

/** The host of all short messages. It loads behind the first page, and before the network can be lost. */
export const ToastProvider = ({ children }: { children?: ReactNode }) => (
  <>
    {children}
    <ToastHost />
  </>
);
