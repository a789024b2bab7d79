import { parseAddress } from '@/app/browser/parseAddress';
import { historyRef, type NavigationState } from '@/app/navigation/historyRef';
import { isOwnHost } from '@/shell/routing/ownHost';

export const isPathOfApp = (path: string) => {
  const address = path.startsWith('/') ? parseAddress(path, window.location.href) : undefined;
  return Boolean(address && isOwnHost(address));
};

/** Opens a page of the app whose path the portal wrote. An address elsewhere would take the app's place. */
export const openAppPath = (path: string, state?: NavigationState) => {
  if (isPathOfApp(path)) historyRef.current.push(path, state);
  else console.error(`"${path}" is no path of the app`);
};
