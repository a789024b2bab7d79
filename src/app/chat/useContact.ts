import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { SunshineConversationsService } from './sunshineConversationsService';
import { useIsChatReady } from './useIsChatReady';

/** The way to the customer: their chat, or their portal where there is none, as in any browser. */
export const useContact = (isChatOffered = true) => {
  const openLink = useOnExternalLinkClick();
  const isChatReady = useIsChatReady();
  const hasChat = isChatOffered && isChatReady;
  const contact = () => {
    if (hasChat) SunshineConversationsService.show().catch(console.error);
    else openLink({ url: LinkService.getPublicUrl(), useMagicLink: false, showInAppBrowser: false });
  };
  return { hasChat, contact };
};
