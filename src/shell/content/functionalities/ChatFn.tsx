import { useTranslation } from 'react-i18next';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { ContentButton } from './ContentButton';

export const ChatFn = () => {
  const { t } = useTranslation();
  return (
    <ContentButton onClick={() => SunshineConversationsService.show().catch(console.error)}>
      {t('chatFn.openChatButton')}
    </ContentButton>
  );
};
