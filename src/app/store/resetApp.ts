/*
 * Wipes what the app holds of a user, first in storage and then in memory. The storage steps run
 * one after another through `attempt`, which logs a failure and goes on. The store and the request
 * caches follow, so a storage step that fails does not keep them from being emptied.
 */
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { LoggingService } from '@/app/logging/loggingService';
import { forgetHistory } from '@/app/navigation/historyRef';
import { push } from '@/app/platform/push';
import { isNative } from '@/app/platform/shell';
import { TappedMessages } from '@/app/push/isNewMessage';
import { AvatarService } from '@/app/session/avatarService';
import { SharedLogin } from '@/app/session/sharedLogin';
import { LocalStorageService } from '@/app/storage/localStorageService';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { StorageService } from '@/app/storage/storageService';
import { ChosenLanguage } from '@/app/text/chosenLanguage';
import { attempt } from './attempt';
import { resetRequestCaches } from './listeners';
import { clearStore } from './rootReducer';
import type { AppThunk } from './store';

/** Each a step of its own: what one leaves behind, the next user of the phone must not find twice. */
const steps: Record<string, () => unknown> = {
  'delete the avatar': () => isNative() && AvatarService.deleteAvatarPicture(),
  'clear secure storage': () => SecureStorageService.clear(),
  'clear storage': () => StorageService.clear(),
  'clear local storage': () => {
    // Loaded before the clearing, which takes every name in local storage and not just those with
    // the prefix.
    const kept = [ChosenLanguage, TappedMessages].map((text) => [text, text.load()] as const);
    LocalStorageService.clear();
    // A text that was absent is not written back.
    for (const [text, value] of kept) if (value) text.save(value);
    SharedLogin.begin();
  },
  'forget the way here': () => forgetHistory(),
  'clear the tray of messages': () => push.clearTray(),
  'reset analytics': () => {
    LoggingService.setUserId(undefined);
    // Returned so that `attempt` waits for it and logs its failure.
    return FirebaseAnalyticsService.reset();
  },
  'log out of the chat': () => SunshineConversationsService.logoutUser(),
};

/** Forgets what is stored of the user. */
export const clearStorages = async () => {
  // In the order of the record. A step that hangs holds up the next for 3000 ms, so eight that all
  // hang take some 24 seconds.
  for (const [name, run] of Object.entries(steps)) await attempt(name, run);
};

/** Forgets what the running app knows of the user. */
export const clearMemory = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(clearStore());
  // A reset that throws is logged here and does not reject the thunk.
  await attempt('reset the request caches', () => resetRequestCaches(dispatch));
};

/** Forgets everything that the app keeps for the user. */
export const resetAppFC = (): AppThunk<Promise<void>> => async (dispatch) => {
  await clearStorages();
  await dispatch(clearMemory());
};
