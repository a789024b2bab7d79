/*
 * Once the chat is ready and the home seeker is known, fetches a token for that id and logs in to
 * the chat service with it.
 */
import { useEffect } from 'react';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { useIsChatReady } from '@/app/chat/useIsChatReady';
import { useGetSunshineConversationsTokenQuery } from '../client/zoekendeEndpoints';
import { useZoekende } from './useZoekende';

/** Lets the home seeker chat under their own name. */
export const useZoekendeForChat = () => {
  const zoekendeId = useZoekende().data?.id;
  const canChat = useIsChatReady();
  const { currentData } = useGetSunshineConversationsTokenQuery(
    { zoekendeId: zoekendeId ?? 0 },
    { skip: !canChat || !zoekendeId },
  );
  // Empty while the token for another id is being fetched, so the effect below never logs in with
  // the previous home seeker's token.
  const token = currentData?.token;

  useEffect(() => {
    if (!token) return;
    SunshineConversationsService.loginUser(token).catch((error) => console.error('Chat login failed', error));
  }, [token]);
};
