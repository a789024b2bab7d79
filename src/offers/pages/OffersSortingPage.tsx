import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxRadio, VoxRadioGroup } from 'vox-design-system/react';
import { goBack } from '@/app/navigation/historyRef';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { useAppDispatch } from '@/app/store/hooks';
import type { SortingOption } from '@/housing/portal/portalConfiguration';
import { QyEventService } from '@/housing/qyEventService';
import { Paper } from '@/shell/kit/Paper';
import { ModalPage } from '@/shell/pages/ModalPage';
import { changeOffersSorting, type OffersSortingUpdatedBy, type SortingType } from '../offersSlice';
import { useOffersSorting } from '../useOffersSorting';

/** Sorts the list that lies behind it at once; cancelling brings the former order back. */
export const OffersSortingPage = ({ sortingType }: { sortingType?: string }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const type: SortingType = sortingType === 'project' ? 'project' : 'object';
  const updatedBy = useAppLocation().state?.referer as OffersSortingUpdatedBy | undefined;
  const { options, activeSorting } = useOffersSorting(type);
  const former = useRef<SortingOption>(undefined);
  former.current ??= activeSorting ?? undefined;

  const sort = (option: SortingOption) => {
    dispatch(changeOffersSorting({ type, option, updatedBy }));
    QyEventService.aanbodSorteren(option.property.join(','));
  };
  const cancel = () => {
    if (former.current) sort(former.current);
    goBack();
  };
  return (
    <ModalPage
      title={t('offerList.sorting.titel')}
      navButton={
        <VoxButton variant="text" onVoxClick={cancel}>
          {t('offerList.sorting.annuleren')}
        </VoxButton>
      }
      footerContent={
        <VoxButton preset="success" className="vox-width-full" onVoxClick={goBack}>
          {t('offerList.sorting.tonen')}
        </VoxButton>
      }
    >
      <Paper>
        <VoxRadioGroup aria-label={t('offerList.sorting.titel')}>
          {options.map((option) => (
            <VoxRadio
              key={option.name}
              className="vox-margin-bottom-6"
              name="sorting"
              value={option.name}
              label={option.label}
              checked={option.name === activeSorting?.name}
              onVoxChange={() => sort(option)}
            />
          ))}
        </VoxRadioGroup>
      </Paper>
    </ModalPage>
  );
};
