import { useMenuByIdQY } from '@/app/content/useMenu';
import { AppVersionFn } from '@/shell/content/functionalities/AppVersionFn';
import type { FunctionalityMap } from '@/shell/content/functionalities/functionalityRegistry';
import { DynamicListMenu } from '@/shell/content/menus/DynamicListMenu';
import { SubpageTabs } from '@/shell/content/pages/SubpageTabs';

/** What the portal's pages can hold of this app, by the key that the portal gives it. */
export const functionalities: FunctionalityMap = {
  menu: ({ content, functionality }) => (
    <DynamicListMenu id={content.id} options={functionality.options} useMenuById={useMenuByIdQY} />
  ),
  'app-version': () => <AppVersionFn version={__APP_VERSION__} />,
  'subpage-tabs': ({ content }) => <SubpageTabs id={content.id} />,
};
