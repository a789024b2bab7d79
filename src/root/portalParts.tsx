import { useMenuByIdQY } from '@/app/content/useMenu';
import type { FunctionalityMap } from '@/shell/content/functionalities/functionalityRegistry';
import type { PluginMap } from '@/shell/content/plugins/pluginRegistry';
import { lazyPage } from '@/shell/routing/lazyPage';

const DynamicListMenu = lazyPage(() => import('@/shell/content/menus/DynamicListMenu'), 'DynamicListMenu');
const AppVersionFn = lazyPage(() => import('@/shell/content/functionalities/AppVersionFn'), 'AppVersionFn');
const SubpageTabs = lazyPage(() => import('@/shell/content/pages/SubpageTabs'), 'SubpageTabs');
const ChangeDigitCodeFn = lazyPage(() => import('@/access/change/ChangeDigitCodeFn'), 'ChangeDigitCodeFn');
const ChangeLoginMethodFn = lazyPage(
  () => import('@/access/change/ChangeLoginMethodFn'),
  'ChangeLoginMethodFn',
);
const MultiFactorAuthentication = lazyPage(
  () => import('@/reactions/profile/MultiFactorAuthentication'),
  'MultiFactorAuthentication',
);
const ProfileDetails = lazyPage(() => import('@/reactions/profile/ProfileDetails'), 'ProfileDetails');
const InschrijvingVerlopen = lazyPage(
  () => import('@/reactions/profile/InschrijvingVerlopen'),
  'InschrijvingVerlopen',
);
const PushNotificationPreferences = lazyPage(
  () => import('@/reactions/push/PushNotificationPreferences'),
  'PushNotificationPreferences',
);

/**
 * What the portal's pages can hold of this app, by the key that the portal gives it: every new part is listed here,
 * whichever folder it comes from. Only the building blocks of any page, such as buttons and pictures, stand in the
 * shell, as `standardFunctionalities` and `standardPlugins`.
 */
export const functionalities: FunctionalityMap = {
  menu: ({ content, functionality }) => (
    <DynamicListMenu id={content.id} options={functionality.options} useMenuById={useMenuByIdQY} />
  ),
  'change-digitcode': () => <ChangeDigitCodeFn />,
  'change-login-method': () => <ChangeLoginMethodFn />,
  'app-version': () => <AppVersionFn version={__APP_VERSION__} />,
  'profile-details': ({ functionality }) => <ProfileDetails options={functionality.options} />,
  'inschrijving-verlopen': ({ functionality }) => <InschrijvingVerlopen options={functionality.options} />,
  'push-notification-preferences': ({ functionality }) => (
    <PushNotificationPreferences options={functionality.options} />
  ),
  'subpage-tabs': ({ content }) => <SubpageTabs id={content.id} />,
};

export const plugins: PluginMap = {
  norvoqiv_twofactor: ({ element }) => <MultiFactorAuthentication {...(element.data?.settings as object)} />,
};
