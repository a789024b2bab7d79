import { useEffect, useState } from 'react';
import { chat } from '@/app/platform/chat';
import { isNative } from '@/app/platform/shell';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { SunshineConversationsService } from './sunshineConversationsService';
import { useIsChatReady } from './useIsChatReady';

/** The number of unread chat messages. While skipped it is not asked for; the chat's own reports still count. */
export const useCheckUnreadCount = (skip: boolean) => {
  const [result, setResult] = useState(0);
  const isChatReady = useIsChatReady();
  /** What was answered: whether to ask may change, and then there is no answer yet. */
  const [answeredSkip, setAnsweredSkip] = useState<boolean>();

  useEffect(() => {
    let isCurrent = true;
    const ask = async () => {
      const count =
        isChatReady && !skip ? await SunshineConversationsService.getUnreadCount().catch(() => 0) : undefined;
      if (!isCurrent) return;
      if (count !== undefined) setResult(count);
      setAnsweredSkip(skip);
    };
    ask();
    return () => {
      isCurrent = false;
    };
  }, [skip, isChatReady]);

  useEffect(() => (isNative() ? chat.onUnreadCountChange(setResult) : undefined), []);

  return { isLoading: answeredSkip !== skip, isError: false, result };
};

export const useUnreadCount = () => useCheckUnreadCount(!useSessionIsValid()).result;
