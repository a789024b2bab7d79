/*
 * Fills the shared error page with the texts for a path that matches no page, and sends its home
 * button to `/offers`.
 */
import { useTranslation } from 'react-i18next';
import { ErrorPageContent } from '@/shell/frame/ErrorPageContent';

export const PageNotFound = () => {
  const { t } = useTranslation();
  return (
    <ErrorPageContent
      error="404"
      titleText={t('error.generic.somethingWentWrong')}
      secondaryText={t('error.404page.pageNotFound')}
      actionText={t('error.404page.pageNotFoundSecondary')}
      homeButtonText={t('error.generic.homeButton')}
      homeLocation="/offers"
    />
  );
};
