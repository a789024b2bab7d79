import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { useContentItemBySlug } from '@/app/content/useContentItem';
import { ErrorPageContent } from './ErrorPageContent';

/** In place of a page that does not exist, or whose subject can't be loaded. */
export const ErrorPage = () => {
  const { t } = useTranslation();
  const openLink = useOnExternalLinkClick();
  const hasChat = !!useContentItemBySlug('chat').slug;
  useEffect(() => FirebaseAnalyticsService.setScreenName('errorPage', 'errorPage'), []);

  const askForHelp = () => {
    if (hasChat) SunshineConversationsService.show().catch(console.error);
    else openLink({ url: LinkService.getPublicUrl(), useMagicLink: false, showInAppBrowser: false });
  };
  return (
    <ErrorPageContent
      error="Route not found!"
      titleText={t('error.generic.somethingWentWrong')}
      actionText={t('error.404page.pageNotFound')}
      secondaryText={t('error.404page.pageNotFoundSecondary')}
      buttonText={t(hasChat ? 'error.generic.chatButton' : 'error.generic.contactButton')}
      buttonClick={askForHelp}
      homeButtonText={t('error.generic.homeButton')}
      homeLocation="/offers"
    />
  );
};
