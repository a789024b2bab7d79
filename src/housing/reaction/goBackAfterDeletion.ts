import { goBack, historyIndex, historyRef } from '@/app/navigation/historyRef';
import { getPlatform } from '@/app/platform/shell';

/** How to leave a page about a reaction that was withdrawn. */
export interface GoBackAfterDeletion {
  action: 'goBack' | 'replace';
  path?: string;
  params?: object;
}

/** Tells later whether the user is still on the page of now: only that one may be left or changed for them. */
export const watchPage = () => {
  const { pathname } = historyRef.current.location;
  return () => historyRef.current.location.pathname === pathname;
};

export const leaveAfterDeletion = ({ action, path = '', params }: GoBackAfterDeletion) => {
  if (action === 'goBack') goBack();
  // Two steps at once leave a phone of this make on a blank page, and lead out of an app that began one page back.
  else if (getPlatform() === 'ios' || historyIndex() < 2) historyRef.current.replace(path, params);
  else historyRef.current.go(-2);
};
