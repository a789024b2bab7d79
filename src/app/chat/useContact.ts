import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { useClock } from '@/app/hooks/useClock';
import { isNative } from '@/app/platform/shell';
import { SunshineConversationsService } from './sunshineConversationsService';

/** The way to the customer: their chat, or their portal where there is none, as in any browser. */
export const useContact = (isChatOffered = true) => {
  const openLink = useOnExternalLinkClick();
  // A slow network brings the chat after the first page.
  const isChatReady = useClock(() => isNative() && SunshineConversationsService.isInitialized);
  const hasChat = isChatOffered && isChatReady;
  const contact = () => {
    if (hasChat) SunshineConversationsService.show().catch(console.error);
    else openLink({ url: LinkService.getPublicUrl(), useMagicLink: false, showInAppBrowser: false });
  };
  return { hasChat, contact };
};
