/*
 * Lets the user choose the order of the open or the past reactions. A choice goes to the store as
 * soon as it is made, so there is no draft to confirm; cancelling stores the sorting that was in
 * use when the page opened.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppDispatch } from '@/app/store/hooks';
import { SortingPage } from '@/shell/pages/SortingPage';
import { changeSorting, type ReactionsSortingOption, ReactionsSortingType } from '../reactionsSlice';
import { useReactionsSorting } from '../useReactionsSorting';

const texts = {
  titel: 'reactionList.sorting.titel',
  annuleren: 'reactionList.sorting.annuleren',
  tonen: 'reactionList.sorting.tonen',
};

const isSortingType = (text: string): text is ReactionsSortingType =>
  Object.values<string>(ReactionsSortingType).includes(text);

export const ReactionsSortingPage = ({ sortingType }: { sortingType: string }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { optionsActueel, optionsHistorisch, actueelSorting, historischSorting } = useReactionsSorting();
  const isCurrent = sortingType === ReactionsSortingType.ACTUEEL;
  // Options are matched with this by property and direction together, since the closing date is on
  // offer in both directions.
  const active = isCurrent ? actueelSorting : historischSorting;
  const former = useRef<ReactionsSortingOption>(undefined);
  // Assigned only while still empty, so later choices do not overwrite what cancelling has to
  // bring back.
  former.current ??= active ?? undefined;
  // An unknown type renders nothing. Neither does a sorting that is still null, which lasts until
  // useReactionsSorting has stored the default.
  if (!isSortingType(sortingType) || !active) return null;

  const sort = (option: ReactionsSortingOption) => dispatch(changeSorting({ sortingType, option }));
  return (
    <SortingPage
      texts={texts}
      options={(isCurrent ? optionsActueel : optionsHistorisch).map((option) => ({
        name: option.translationKey,
        label: t(`reactionList.sorting.labels.${option.translationKey}`),
        isActive: option.property === active.property && option.direction === active.direction,
        onChoose: () => sort(option),
      }))}
      onCancel={() => former.current && sort(former.current)}
    />
  );
};
