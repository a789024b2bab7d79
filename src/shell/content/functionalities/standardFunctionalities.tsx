import { lazyPage } from '@/shell/routing/lazyPage';
import { ButtonFn } from './ButtonFn';
import type { FunctionalityMap } from './functionalityRegistry';
import { ImageFn } from './ImageFn';

const AnalyticsConsentMessageFn = lazyPage(
  () => import('@/shell/consent/AnalyticsConsentMessageFn'),
  'AnalyticsConsentMessageFn',
);
const LanguageSwitchFn = lazyPage(() => import('@/shell/languages/LanguageSwitchFn'), 'LanguageSwitchFn');
const ChatFn = lazyPage(() => import('./ChatFn'), 'ChatFn');
const AppLauncherButtonFn = lazyPage(() => import('./AppLauncherButtonFn'), 'AppLauncherButtonFn');
const DividerFn = lazyPage(() => import('./DividerFn'), 'DividerFn');

/**
 * The building blocks of any page, by key; what else the app has is handed in, from `portalParts`. Their code loads
 * with the first page that shows them, that of pictures and buttons with the app's first one.
 */
export const standardFunctionalities: FunctionalityMap = {
  'analytics-data-message': ({ functionality }) => <AnalyticsConsentMessageFn {...functionality.options} />,
  'change-language': () => <LanguageSwitchFn />,
  image: ({ functionality }) => <ImageFn {...functionality.options} />,
  chat: () => <ChatFn />,
  'app-launcher-button': ({ functionality }) => <AppLauncherButtonFn {...functionality.options} />,
  button: ({ functionality }) => <ButtonFn {...functionality.options} />,
  divider: ({ functionality }) => <DividerFn {...functionality.options} />,
};
