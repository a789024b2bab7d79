/*
 * Brings the app from an empty page to its first render. The configuration for the chosen customer
 * and environment is set first, because later steps read from it. Fonts, title, portal parts and
 * translations follow, and the store is only built once the translations are there. React renders
 * last, with that store.
 */
import 'vox-design-system/global.css';
import { createRoot, type Root } from 'react-dom/client';
import { setAssetHost } from 'vox-design-system/react';
import { setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { userFetchToken } from '@/app/session/userSlice';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { type AppStore, configureAppStore } from '@/app/store/store';
import { registerFunctionalities } from '@/shell/content/functionalities/functionalityRegistry';
import { registerPlugins } from '@/shell/content/plugins/pluginRegistry';
import { fontFaces } from '@/themes/base/fontFaces';
import { setupI18n } from '@/translations/setupI18n';
import { App } from './App';
import { customerConfig } from './customerConfig';
import { keepToStoredLogin } from './keepToStoredLogin';
import { functionalities, plugins } from './portalParts';
import { customer, environment } from './selection';

/** The app's name is not for page translation. */
const showAppName = (appName: string) => {
  const title = document.createElement('title');
  title.className = 'notranslate';
  title.textContent = appName;
  document.querySelector('title')?.remove();
  document.head.append(title);
};

const addFonts = (assetHost: string) => {
  const style = document.createElement('style');
  style.textContent = fontFaces(__APP_FONTS__, assetHost);
  document.head.append(style);
};

/** Behind the icon classes in the portal's own markup. Nothing waits for them. */
const addIconFonts = () => {
  // The setting holds addresses with white space between them. When it is unset or blank, no link
  // is added.
  for (const href of import.meta.env.VITE_ICON_FONTS?.match(/\S+/g) ?? []) {
    // A stylesheet for print does not hold up rendering. Once loaded, it is switched to all media
    // and starts to count.
    const link = Object.assign(document.createElement('link'), { rel: 'stylesheet', href, media: 'print' });
    link.onload = () => {
      link.media = 'all';
    };
    document.head.append(link);
  }
};

export const setup = async () => {
  let root: Root | undefined;
  let store: AppStore | undefined;
  // Both callbacks look up `root` and `store` when they are called, not now. Until those are
  // filled further down, the calls do nothing.
  keepToStoredLogin({ close: () => root?.unmount(), fetchLogin: () => store?.dispatch(userFetchToken()) });
  const config = customerConfig(customer, environment);
  setEnvironmentConfig(config);
  // Opens the store, which takes a browser some time. Whoever needs it hears of a failure.
  SecureStorageService.keys().catch(() => {});
  setAssetHost(config.designSystemAssetHost);
  addFonts(config.designSystemAssetHost);
  addIconFonts();
  showAppName(config.appName);
  registerFunctionalities(functionalities);
  registerPlugins(plugins);
  await setupI18n();
  // Needs the functionalities, plugins and translations above to be in place.
  store = configureAppStore();
  // Whole-app tests walk through the pages faster than anyone can press.
  if (environment === 'test') window.appHistory = historyRef.current;
  root = createRoot(document.getElementById('root')!);
  root.render(<App store={store} />);
};
