import { historyRef, type NavigationState } from '@/app/navigation/historyRef';

/** Whether the address stays on the app's host; by parts, as the phone's own scheme has no `origin`. */
const isPathOfApp = (path: string) => {
  if (!path.startsWith('/') || !URL.canParse(path, window.location.href)) return false;
  const { protocol, host } = new URL(path, window.location.href);
  return protocol === window.location.protocol && host === window.location.host;
};

/** Opens a page of the app whose path the portal wrote. An address elsewhere would take the app's place. */
export const openAppPath = (path: string, state?: NavigationState) => {
  if (isPathOfApp(path)) historyRef.current.push(path, state);
  else console.error(`"${path}" is no path of the app`);
};
