/*
 * Fills ErrorPageContent with fixed texts for a missing page. Its error is a constant string, so
 * the content is drawn at once, and the home button leads to the offers instead of the start.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useContact } from '@/app/chat/useContact';
import { useContentItemBySlug } from '@/app/content/useContentItem';
import { ErrorPageContent } from './ErrorPageContent';

/** In place of a page that does not exist, or whose subject can't be loaded. */
export const ErrorPage = () => {
  const { t } = useTranslation();
  // The argument tells whether the content has a slug for the chat. hasChat only picks the
  // button's text; the click goes to contact either way.
  const { hasChat, contact } = useContact(!!useContentItemBySlug('chat').slug);
  useEffect(() => FirebaseAnalyticsService.setScreenName('errorPage', 'errorPage'), []);

  return (
    <ErrorPageContent
      error="Route not found!"
      titleText={t('error.generic.somethingWentWrong')}
      actionText={t('error.404page.pageNotFound')}
      secondaryText={t('error.404page.pageNotFoundSecondary')}
      buttonText={t(hasChat ? 'error.generic.chatButton' : 'error.generic.contactButton')}
      buttonClick={contact}
      homeButtonText={t('error.generic.homeButton')}
      homeLocation="/offers"
    />
  );
};
