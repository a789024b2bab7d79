/*
 * Leads from the filters back to the offers and shows how many offers there are. For the priority
 * queue the button just returns; for others a press first checks whether the filters differ from
 * the saved ones and whether the question was already asked in this session. If it has to be
 * asked, the drawer opens and its answer decides whether to save before returning.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { SessionStorageService } from '@/app/storage/sessionStorageService';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { StatusMessage } from '@/shell/ui/StatusMessage';
import { useWordFor } from '@/translations/useWordFor';
import { useAdvertenties } from '../../offerQueries';
import { useFilters } from '../useSavedZoekprofiel';
import { useSaveFiltersToZoekprofiel } from '../useSaveZoekprofiel';
import { FilterConfirmDrawer } from './FilterConfirmDrawer';
import { returnToOffers } from './returnToOffers';

/** Set once the user was asked whether to save the filters: that is asked once in a session. */
const SHOWN_DRAWER = 'shownDrawer';

const StrippedFilterSearchButton = ({ onVoxClick }: { onVoxClick: () => void }) => {
  const { t } = useTranslation();
  const wordFor = useWordFor();
  // With a limit of 0 only the total in the metadata is of use here. A total of 0 is shown as
  // "(0)"; only an unknown total leaves the brackets out.
  const count = useAdvertenties({ limit: 0 }).data?._metadata.total_search_count;
  return (
    <>
      <VoxButton preset="primary" className="vox-width-full" onVoxClick={onVoxClick}>
        {t('offerList.filter.showResults')}
        {count !== undefined && ` (${count})`}
      </VoxButton>
      <StatusMessage>
        {count === undefined ? '' : `${count} ${wordFor(count, 'offerList.offer', 'offerList.offers')}`}
      </StatusMessage>
    </>
  );
};

const SavingSearchButton = () => {
  const { t } = useTranslation();
  const { areDifferentFromSaved } = useFilters();
  const { saveFilters } = useSaveFiltersToZoekprofiel({ doneText: 'filterPage.savedFiltersLoaded' });
  const [isAsking, setAsking] = useState(false);

  const search = () => {
    if (!areDifferentFromSaved || SessionStorageService.get(SHOWN_DRAWER)) {
      returnToOffers();
      return;
    }
    // Set before the drawer opens, so dismissing the drawer without an answer also counts as
    // having been asked; the next press returns at once.
    SessionStorageService.set(SHOWN_DRAWER, 'true');
    setAsking(true);
  };
  // The drawer's cancel button: it skips the saving, not the search. Dismissing the drawer only
  // closes it and stays on the page.
  const leave = () => {
    setAsking(false);
    returnToOffers();
  };
  // Does not wait for the saving to end before it leaves. The difference is checked again because
  // it may have gone while the drawer was open.
  const save = () => {
    if (areDifferentFromSaved) saveFilters();
    leave();
  };
  return (
    <>
      <StrippedFilterSearchButton onVoxClick={search} />
      <FilterConfirmDrawer
        open={isAsking}
        setOpen={setAsking}
        onCancel={leave}
        onConfirm={save}
        titleText={t('filterPage.confirmDrawer.saveTitle')}
        warningText={t('filterPage.confirmDrawer.saveWarning')}
        cancelText={t('filterPage.confirmDrawer.viewResult')}
        confirmText={t('filterPage.confirmDrawer.saveViewNow')}
      />
    </>
  );
};

/** Returns to the offers; filters that differ from the saved ones can be saved on the way, once. */
export const FilterSearchButton = () => {
  // Undefined until the data is there, which gives the button that can save. The choice is between
  // two components so that the hooks for saving run only in the one that needs them.
  const isInPriorityQueue = useZoekende().data?.profiel.neemtDeelAanHaastrij;
  return isInPriorityQueue ? (
    <StrippedFilterSearchButton onVoxClick={returnToOffers} />
  ) : (
    <SavingSearchButton />
  );
};
