import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useSavedZoekprofiel, useSaveFiltersToZoekprofiel } from '../useSavedZoekprofiel';
import { FilterConfirmDrawer } from './FilterConfirmDrawer';

/** Makes the filters the saved profile; a former one is not replaced without asking. */
export const SaveFiltersButton = ({ disabled }: { disabled: boolean }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const isSaved = useSavedZoekprofiel().data?.id !== undefined;
  const saveFilters = useSaveFiltersToZoekprofiel();
  const save = async () => {
    setAsking(false);
    const isDone = await saveFilters();
    dispatch(
      toastSetMessage({
        message: t(isDone ? 'filterPage.savedFiltersSaved' : 'error_sender'),
        type: isDone ? ToastType.INFO : ToastType.ERROR,
        includeClose: true,
      }),
    );
    if (isDone) historyRef.current.replace('/offers/filters?tab=zoekprofiel');
  };
  return (
    <>
      <VoxButton
        variant="text"
        preset="info"
        disabled={disabled}
        onVoxClick={() => (isSaved ? setAsking(true) : save())}
      >
        {t('filterPage.save')}
      </VoxButton>
      <FilterConfirmDrawer
        open={isAsking}
        setOpen={setAsking}
        onCancel={() => setAsking(false)}
        onConfirm={save}
        titleText={t('filterPage.confirmDrawer.saveTitle')}
        warningText={t('filterPage.confirmDrawer.saveWarning')}
        cancelText={t('filterPage.confirmDrawer.cancel')}
        confirmText={t('filterPage.confirmDrawer.saveNow')}
      />
    </>
  );
};
