import { SecureStorageService } from '@/app/storage/secureStorageService';

export const MAXIMUM_PIN_ATTEMPTS = 5;

const STORAGE_KEY = 'login-failed-attempts';

/** Wrong codes since the last unlock; a restart of the app gives no new tries. */
export const readFailedAttempts = async () => (await SecureStorageService.tryGet<number>(STORAGE_KEY)) ?? 0;

export const storeFailedAttempts = (attempts: number) =>
  SecureStorageService.set(STORAGE_KEY, attempts).catch((error) =>
    console.error('Storing the failed attempts failed', error),
  );
