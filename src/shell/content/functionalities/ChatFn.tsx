/*
 * Draws a button whose text follows hasChat, while useContact supplies the action for both cases.
 */
import { useTranslation } from 'react-i18next';
import { useContact } from '@/app/chat/useContact';
import { ContentButton } from './ContentButton';

export const ChatFn = () => {
  const { t } = useTranslation();
  const { hasChat, contact } = useContact();
  return (
    <ContentButton onClick={contact}>
      {t(hasChat ? 'chatFn.openChatButton' : 'error.generic.contactButton')}
    </ContentButton>
  );
};
