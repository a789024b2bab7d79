import { useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { copyToClipboard } from './copyToClipboard';
import { useCoreComponentsTranslation } from './coreComponentsTexts';

/** Copies a text and says so. */
export const useCopyToClipboard = () => {
  const { t } = useCoreComponentsTranslation();
  const { enqueueSnackbar } = useSnackbar();
  return useCallback(
    async (text: string) => {
      if (!(await copyToClipboard(text))) return;
      enqueueSnackbar(t('copied'), {
        variant: 'success',
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        style: { background: 'var(--vox-color-grey-900)' },
        autoHideDuration: 1000,
        preventDuplicate: true,
      });
    },
    [t, enqueueSnackbar],
  );
};
