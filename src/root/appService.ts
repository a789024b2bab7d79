/*
 * Starts the app's services: session and authentication first, then the screen orientation, then
 * the rest side by side. Analytics and the status bar run on their own, while the version check
 * and the chat are waited for up to a limit. A failure in one of these four is logged and does not
 * fail the start.
 */
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import type { EnvironmentConfig } from '@/app/config/config';
import { AppVersionService } from '@/app/device/appVersionService';
import { ScreenOrientationService } from '@/app/device/screenOrientationService';
import { LoggingService, LogLevel } from '@/app/logging/loggingService';
import { statusBar } from '@/app/platform/screen';
import { type AuthenticationDecorator, AuthenticationService } from '@/app/session/authenticationService';
import { SessionService } from '@/app/session/sessionService';
import type { AppStore } from '@/app/store/store';
import type { AppTheme } from '@/app/theme/createAppTheme';

/** The app does without any one of these. */
const attempt = async <Answer>(name: string, start: () => Promise<Answer>): Promise<Answer | undefined> => {
  try {
    // The await matters: with a bare return a rejection would pass by this catch.
    return await start();
  } catch (error) {
    LoggingService.log(LogLevel.WARNING, `Failed to start the ${name}`, {
      error: LoggingService.formatError(error),
    });
    return undefined;
  }
};

/** What a slow network may add to the start. */
const PATIENCE = 2000;

/**
 * The race ends the waiting, not the call. An answer after 300 ms is passed on; one after 2500 ms
 * is dropped, as undefined has won at 2000.
 */
const withinPatience = <Answer>(answer: Promise<Answer>) =>
  Promise.race([answer, new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE))]);

export const AppService = {
  async initialize(
    config: EnvironmentConfig,
    theme: AppTheme,
    decorator: AuthenticationDecorator,
    store: AppStore,
  ): Promise<{ hasNewVersion: boolean }> {
    // First: without the session nothing is ever shown.
    SessionService.init(store);
    AuthenticationService.initialize(decorator);

    ScreenOrientationService.lock();
    // Nothing on the first page depends on these two.
    const { style, backgroundColor } = config.statusbar;
    attempt('analytics', () => FirebaseAnalyticsService.initialize());
    attempt('status bar', async () => {
      await statusBar.setStyle(style as 'DARK');
      await statusBar.setBackgroundColor(backgroundColor);
    });
    // Both waits begin together, so they add about 2000 ms at most, not 4000. A version check that
    // fails or comes too late gives undefined, which the default turns into false.
    const [hasNewVersion = false] = await Promise.all([
      withinPatience(attempt('version check', () => AppVersionService.hasNewVersion())),
      withinPatience(
        attempt('chat', () =>
          SunshineConversationsService.initialize({ customerTheme: theme, Config: config }),
        ),
      ),
    ]);
    return { hasNewVersion };
  },
};
