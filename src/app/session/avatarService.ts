/*
 * Reads the user's avatar values from secure storage, each under its own key, and can remove the
 * picture's file from the phone.
 */
import { files } from '@/app/platform/files';
import { isNative } from '@/app/platform/shell';
import { SecureStorageService } from '@/app/storage/secureStorageService';

const PICTURE_KEY = 'avatarPictureUri';
const INITIALS_KEY = 'avatarInitials';
const TYPE_KEY = 'avatarType';

/** The user's picture and initials, kept on the phone. */
export const AvatarService = {
  getAvatarPictureUri: () => SecureStorageService.tryGet<string>(PICTURE_KEY),
  getAvatarInitials: () => SecureStorageService.tryGet<string>(INITIALS_KEY),
  getAvatarType: () => SecureStorageService.tryGet<string>(TYPE_KEY),
  setAvatarInitials: (initials: string) => SecureStorageService.set(INITIALS_KEY, initials),

  /** Deletes the picture's file. */
  async deleteAvatarPicture() {
    const uri = await AvatarService.getAvatarPictureUri();
    // Without a stored URI, or in a browser, this does nothing. The URI itself stays in storage.
    if (uri && isNative()) await files.delete(uri);
  },
};
