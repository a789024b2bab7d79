/*
 * Turns keyboard events of the platform into React state in one hook, and into scrolling in the
 * other. Both subscribe in an effect and hand back the unsubscribe functions as its cleanup.
 */
import { useEffect, useState } from 'react';
import { keyboard } from '@/app/platform/keyboard';
import { getPlatform } from '@/app/platform/shell';

/** Whether the on-screen keyboard is showing. */
export const useIsShowingKeyboard = ({ delayShow = 0 }: { delayShow?: number } = {}) => {
  const [isShowing, setShowing] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopShow = keyboard.onWillShow(() => {
      clearTimeout(timer);
      if (delayShow) timer = setTimeout(() => setShowing(true), delayShow);
      else setShowing(true);
    });
    const hide = () => {
      // A show that is still waiting must not fire after the keyboard has gone.
      clearTimeout(timer);
      setShowing(false);
    };
    const stopHide = keyboard.onWillHide(hide);
    return () => {
      // Also drops a waiting show, so a changed delay starts from hidden.
      hide();
      stopShow();
      stopHide();
    };
  }, [delayShow]);

  return isShowing;
};

/** iOS leaves the focused field under the keyboard. */
export const useScrollToActiveElement = () => {
  useEffect(() => {
    if (getPlatform() !== 'ios') return;
    return keyboard.onDidShow(() => {
      requestAnimationFrame(() => {
        // The method is not standard, hence the optional type and call.
        const field = document.activeElement as { scrollIntoViewIfNeeded?: () => void } | null;
        field?.scrollIntoViewIfNeeded?.();
      });
    });
  }, []);
};
