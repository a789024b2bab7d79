import { useEffect, useState } from 'react';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { GOOGLE_TRANSLATE_STORAGE_KEY } from './pageTranslation';
import { useGoogleTranslate } from './useGoogleTranslate';

const PageTranslation = () => {
  useGoogleTranslate();
  return null;
};

/** Brings back the translation chosen in an earlier run. Without one the portal isn't asked whether it offers any. */
export const StoredTranslation = () => {
  const [isStored, setStored] = useState(false);
  useEffect(() => {
    void SecureStorageService.has(GOOGLE_TRANSLATE_STORAGE_KEY).then(setStored);
  }, []);
  return isStored && <PageTranslation />;
};
