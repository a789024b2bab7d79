/*
 * Shows the introduction slides once the redirect hook allows it, and renders nothing until then,
 * so that a user who is sent on sees no flash of them. The slides are the items of one content
 * entry, found by its slug, and the footer button replaces the page with the login.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useContentItemBySlug } from '@/app/content/useContentItem';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppTheme } from '@/app/theme/themeContext';
import { DynamicContent } from '@/shell/content/DynamicContent';
import { SelectLanguageAppBarButton } from '@/shell/languages/SelectLanguageAppBarButton';
import { FocusPage } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import { Paper } from '@/shell/ui/Paper';
import { Carousel } from './Carousel';
import { useOnboardingPageRedirect } from './useOnboardingPageRedirect';

const OnboardingSlider = ({ slug }: { slug: string }) => {
  // Both the number of steps and the slides come from this one list, so the carousel's count can't
  // differ from what it shows.
  const { items } = useContentItemBySlug(slug);
  const { appBackgroundContrast } = useAppTheme().palette;
  return (
    <div style={{ color: appBackgroundContrast, height: '100%' }}>
      <Carousel
        className="onboarding-slider"
        steps={items.length}
        interval={6500}
        containerHeight="calc(100% - 24px)"
        sliderContent={items.map((item) => <DynamicContent key={item.id} contentItem={item} />)}
      />
    </div>
  );
};

/** The introduction for who is new here; others are sent on. */
export const OnboardingPage = ({ redirectPath }: { redirectPath: string }) => {
  const { t } = useTranslation();
  const mayShow = useOnboardingPageRedirect(redirectPath);
  const FooterContent = useFooterContentButton({
    title: t('onboarding.start'),
    onClick: () => historyRef.current.replace('/login', { direction: 'forward' }),
  });
  // Runs after the first render whatever the hook decides, so the screen name is also set for a
  // user who is then redirected.
  useEffect(() => FirebaseAnalyticsService.setScreenName('onboardingPage', 'onboarding'), []);

  // Has to stay below the hooks: React needs the same hooks in the same order on each render.
  if (!mayShow) return null;
  return (
    <FocusPage appbarProps={{ contentRight: <SelectLanguageAppBarButton /> }} FooterContent={FooterContent}>
      <Paper color="transparent">
        <OnboardingSlider slug="onboarding" />
      </Paper>
    </FocusPage>
  );
};
