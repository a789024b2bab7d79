/*
 * Lets the user choose how offers or projects are sorted. A choice goes to the store at once, so
 * the active mark moves while the page is open; cancelling therefore means sorting again by the
 * option that was active before.
 */
import { useRef } from 'react';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { useAppDispatch } from '@/app/store/hooks';
import type { SortingOption } from '@/housing/portal/portalConfiguration';
import { QyEventService } from '@/housing/qyEventService';
import { SortingPage } from '@/shell/pages/SortingPage';
import { changeOffersSorting, type OffersSortingUpdatedBy, type SortingType } from '../offersSlice';
import { useOffersSorting } from '../useOffersSorting';

const texts = {
  titel: 'offerList.sorting.titel',
  annuleren: 'offerList.sorting.annuleren',
  tonen: 'offerList.sorting.tonen',
};

export const OffersSortingPage = ({ sortingType }: { sortingType?: string }) => {
  const dispatch = useAppDispatch();
  // Anything but 'project', a missing parameter included, sorts ordinary offers.
  const type: SortingType = sortingType === 'project' ? 'project' : 'object';
  // The list that opened this page, taken from the navigation state. Without it the reducer
  // records null.
  const updatedBy = useAppLocation().state?.referer as OffersSortingUpdatedBy | undefined;
  const { options, activeSorting } = useOffersSorting(type);
  // Keeps the first active sorting that is seen. It may still be absent on the first render, so
  // each render tries again until there is one; later choices do not replace it.
  const former = useRef<SortingOption>(undefined);
  former.current ??= activeSorting ?? undefined;

  const sort = (option: SortingOption) => {
    dispatch(changeOffersSorting({ type, option, updatedBy }));
    QyEventService.aanbodSorteren(option.property.join(','));
  };
  return (
    <SortingPage
      texts={texts}
      options={options.map((option) => ({
        name: option.name,
        label: option.label,
        isActive: option.name === activeSorting?.name,
        onChoose: () => sort(option),
      }))}
      onCancel={() => former.current && sort(former.current)}
    />
  );
};
