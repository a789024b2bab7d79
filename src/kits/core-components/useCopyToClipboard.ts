/*
 * Joins the copy function to a short notice in the user's language; a failed copy shows nothing.
 */
import { enqueueSnackbar } from 'notistack';
import { useCallback } from 'react';
import { copyToClipboard } from './copyToClipboard';
import { useCoreComponentsTranslation } from './texts';

/** Copies a text and says so for a moment. */
export const useCopyToClipboard = () => {
  const { t } = useCoreComponentsTranslation();
  // The function stays the same between renders until the translation changes, so it can serve as
  // a dependency of effects.
  return useCallback(
    async (text: string) => {
      if (!(await copyToClipboard(text))) return;
      enqueueSnackbar(t('copied'), {
        variant: 'success',
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        autoHideDuration: 1000,
        preventDuplicate: true,
      });
    },
    [t],
  );
};
