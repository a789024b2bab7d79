import { historyRef, type NavigationState } from '@/app/navigation/historyRef';

/** Opens a page of the app whose path the portal wrote. An address elsewhere would take the app's place. */
export const openAppPath = (path: string, state?: NavigationState) => {
  const { origin } = window.location;
  if (path.startsWith('/') && URL.canParse(path, origin) && new URL(path, origin).origin === origin) {
    historyRef.current.push(path, state);
  } else {
    console.error(`"${path}" is no path of the app`);
  }
};
