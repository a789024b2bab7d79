import { historyRef } from '@/app/navigation/historyRef';
import { getPlatform } from '@/app/platform/shell';

/** How to leave a page about a reaction that was withdrawn. */
export interface GoBackAfterDeletion {
  action: 'goBack' | 'replace';
  path?: string;
  params?: object;
}

export const leaveAfterDeletion = ({ action, path = '', params }: GoBackAfterDeletion) => {
  // Two steps at once leave a phone of this make on a blank page.
  if (action === 'replace' && getPlatform() === 'ios') historyRef.current.replace(path, params);
  else historyRef.current.go(action === 'replace' ? -2 : -1);
};
