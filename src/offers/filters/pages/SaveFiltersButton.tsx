/*
 * Saves the current filters as the search profile. Without a former profile a press saves
 * directly; with one, the drawer asks first and its confirm button saves. While a save is busy the
 * button is disabled.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useSavedZoekprofiel } from '../useSavedZoekprofiel';
import { useSaveFiltersToZoekprofiel } from '../useSaveZoekprofiel';
import { FilterConfirmDrawer } from './FilterConfirmDrawer';

/** Makes the filters the saved profile; a former one is not replaced without asking. */
export const SaveFiltersButton = ({ disabled }: { disabled: boolean }) => {
  const { t } = useTranslation();
  const [isAsking, setAsking] = useState(false);
  // A profile counts as saved by its id, not by there being data: the query can also answer with a
  // profile without one.
  const isSaved = useSavedZoekprofiel().data?.id !== undefined;
  const { saveFilters, isBusy } = useSaveFiltersToZoekprofiel({
    doneText: 'filterPage.savedFiltersSaved',
    // Shows the result on the profile tab. Replacing the entry in the history, rather than adding
    // one, keeps "back" from leading to the filters tab just left.
    onDone: () => historyRef.current.replace('/offers/filters?tab=zoekprofiel'),
  });
  const confirm = () => {
    setAsking(false);
    saveFilters();
  };
  return (
    <>
      <VoxButton
        variant="text"
        preset="info"
        disabled={disabled || isBusy}
        onVoxClick={() => (isSaved ? setAsking(true) : saveFilters())}
      >
        {t('filterPage.save')}
      </VoxButton>
      <FilterConfirmDrawer
        open={isAsking}
        setOpen={setAsking}
        onCancel={() => setAsking(false)}
        onConfirm={confirm}
        titleText={t('filterPage.confirmDrawer.saveTitle')}
        warningText={t('filterPage.confirmDrawer.saveWarning')}
        cancelText={t('filterPage.confirmDrawer.cancel')}
        confirmText={t('filterPage.confirmDrawer.saveNow')}
      />
    </>
  );
};
