import { historyRef, type NavigationState } from '@/app/navigation/historyRef';
import { isOwnHost } from '@/shell/routing/ownHost';

const isPathOfApp = (path: string) =>
  path.startsWith('/') &&
  URL.canParse(path, window.location.href) &&
  isOwnHost(new URL(path, window.location.href));

/** Opens a page of the app whose path the portal wrote. An address elsewhere would take the app's place. */
export const openAppPath = (path: string, state?: NavigationState) => {
  if (isPathOfApp(path)) historyRef.current.push(path, state);
  else console.error(`"${path}" is no path of the app`);
};
