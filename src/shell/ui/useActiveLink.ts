import type { MouseEvent } from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppLocation } from '@/app/navigation/pageLocation';

type Click = Pick<MouseEvent, 'button' | 'metaKey' | 'ctrlKey' | 'shiftKey' | 'altKey'>;

/** Not one that asks the browser for a new window or a download. */
export const isPlainClick = (event: Click) =>
  event.button === 0 && !(event.metaKey || event.ctrlKey || event.shiftKey || event.altKey);

/** For a link to a page of the app: whether its page, or one below it, is the current one, and how to follow it. */
export const useActiveLink = (path: string) => {
  const { pathname } = useAppLocation();
  const target = path.split(/[?#]/)[0]!.replace(/\/$/, '');
  return {
    isActive: pathname === target || pathname.startsWith(`${target}/`),
    follow: (event: MouseEvent) => {
      if (event.defaultPrevented || !isPlainClick(event)) return;
      event.preventDefault();
      historyRef.current.push(path);
    },
  };
};
