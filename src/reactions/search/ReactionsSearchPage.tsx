import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxDivider, VoxInputSearch, VoxSpinner } from 'vox-design-system/react';
import { keyboard } from '@/app/platform/keyboard';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionCard } from '@/housing/reaction/ReactionCard';
import { ReactionType } from '@/housing/records/reactie';
import { OfferCardSkeleton } from '@/offers/list/OfferCardSkeleton';
import { ModalPage } from '@/shell/pages/ModalPage';
import { EarlierSearches } from '@/shell/ui/EarlierSearches';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { saveEarlierSearch, selectEarlierSearches } from '../reactionsSlice';
import { useReactionsSorting } from '../useReactionsSorting';
import './search.css';

const FIRST = 10;
const MORE = 30;

interface SearchResultsCategoryProps {
  titel: string;
  type: ReactionType;
  searchText: string;
}

/** What was found in one kind of list. */
const SearchResultsCategory = ({ titel, type, searchText }: SearchResultsCategoryProps) => {
  const { t } = useTranslation();
  const { actueelSorting, historischSorting } = useReactionsSorting();
  const [limit, setLimit] = useState(FIRST);
  const [types] = useState([type]);
  const sorting = type === ReactionType.HISTORICAL ? historischSorting : actueelSorting;
  const { data, isFetching } = useReacties(types, limit, 0, sorting, searchText);
  // More of the same search comes under what is there.
  const [last, setLast] = useState(data);
  if (data && data !== last) setLast(data);
  const found = last?.data;
  const total = last?._metadata.page.totalCount;
  const hasMore = !isFetching && !!found?.length && total !== undefined && found.length < total;
  return (
    <section>
      <VariableHeightDivider dividerHeight={2} />
      <h2 className="vox-headline-sm search__title">
        {titel}
        {total !== undefined && ` (${total})`}
      </h2>
      {found?.length === 0 && (
        <>
          <VoxDivider className="vox-margin-0" />
          <p className="search__nothing">{t('reactionList.zoeken.geenResultaten')}</p>
        </>
      )}
      {found?.map((reactie) => (
        <div key={reactie.id}>
          <VoxDivider className="vox-margin-0" />
          <ReactionCard reactie={reactie} />
        </div>
      ))}
      {hasMore && (
        <div className="search__more">
          <VoxButton size="sm" variant="outlined" onVoxClick={() => setLimit(limit + MORE)}>
            {t('reactionList.zoeken.toonMeer')}
          </VoxButton>
        </div>
      )}
      {isFetching && !found && <OfferCardSkeleton />}
      {isFetching && found && (
        <div className="search__more">
          <VoxSpinner indeterminate />
        </div>
      )}
    </section>
  );
};

/** Finds reactions by the address of the dwelling. */
export const ReactionsSearchPage = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const earlierSearches = useAppSelector(selectEarlierSearches);
  const field = useRef<HTMLVoxInputSearchElement>(null);
  const [searchText, setSearchText] = useState('');
  const search = (text: string) => {
    setSearchText(text);
    // Who presses Enter at once has left the field before it tells what was typed.
    if (document.activeElement !== field.current) dispatch(saveEarlierSearch(text));
  };
  const categories = [
    { titel: t('activeReactions.button'), type: ReactionType.ACTIVE },
    { titel: t('processingReactions.button'), type: ReactionType.IN_TREATMENT },
    { titel: t('historicreactions'), type: ReactionType.HISTORICAL },
  ];
  return (
    <ModalPage title={t('reactionList.zoeken.titel')} navButton="close">
      {/* biome-ignore lint/a11y/noStaticElementInteractions: follows the field inside it */}
      <div
        className="search__bar"
        onBlur={() => dispatch(saveEarlierSearch(searchText))}
        onKeyDown={({ key }) => {
          if (key !== 'Enter') return;
          keyboard.hide();
          (document.activeElement as HTMLElement | null)?.blur();
        }}
      >
        <VoxInputSearch
          ref={field}
          placeholder={t('reactionList.zoeken.titel')}
          inputAria={{ label: t('reactionList.zoeken.titel') }}
          value={searchText}
          onVoxSearch={({ detail }) => search(detail)}
        />
      </div>
      {searchText ? (
        categories.map((category) => (
          <SearchResultsCategory
            key={`${category.type} ${searchText}`}
            {...category}
            searchText={searchText}
          />
        ))
      ) : (
        <EarlierSearches
          title={t('reactionList.zoeken.eerdereZoekopdrachten')}
          searches={earlierSearches}
          onClickEarlierSearch={setSearchText}
        />
      )}
    </ModalPage>
  );
};
