/*
 * Ties the portal's keys to components, in one table for functionalities and one for plugins.
 * Menu, subpage tabs and app version are imported directly and come with this module; the others
 * are imported on demand.
 */
import { useMenuByIdQY } from '@/app/content/useMenu';
import { AppVersionFn } from '@/shell/content/functionalities/AppVersionFn';
import type { FunctionalityMap } from '@/shell/content/functionalities/functionalityRegistry';
import { DynamicListMenu } from '@/shell/content/menus/DynamicListMenu';
import { SubpageTabs } from '@/shell/content/pages/SubpageTabs';
import type { PluginMap } from '@/shell/content/plugins/pluginRegistry';
import { lazyPage } from '@/shell/routing/lazyPage';

const ChangeDigitCodeFn = lazyPage(() => import('@/access/change/ChangeDigitCodeFn'), 'ChangeDigitCodeFn');
const ChangeLoginMethodFn = lazyPage(
  () => import('@/access/change/ChangeLoginMethodFn'),
  'ChangeLoginMethodFn',
);

const MultiFactorAuthentication = lazyPage(
  () => import('@/reactions/profile/MultiFactorAuthentication'),
  'MultiFactorAuthentication',
);

/** What the portal's pages can hold of this app, by the key that the portal gives it. */
export const functionalities: FunctionalityMap = {
  // The hook is passed on uncalled. It has to be the same function on each render, which a module
  // import ensures.
  menu: ({ content, functionality }) => (
    <DynamicListMenu id={content.id} options={functionality.options} useMenuById={useMenuByIdQY} />
  ),
  'change-digitcode': () => <ChangeDigitCodeFn />,
  'change-login-method': () => <ChangeLoginMethodFn />,
  'app-version': () => <AppVersionFn version={__APP_VERSION__} />,
  'subpage-tabs': ({ content }) => <SubpageTabs id={content.id} />,
};

export const plugins: PluginMap = {
  // Without data the spread of undefined adds no props, so the component is then rendered without
  // settings.
  norvoqiv_twofactor: ({ element }) => <MultiFactorAuthentication {...(element.data?.settings as object)} />,
};
