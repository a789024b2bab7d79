/*
 * Offers a search field and shows what matches in three lists: active, in treatment and
 * historical. A text reported by the field mounts one SearchResultsCategory per list, each with
 * its own query and limit; without a text the earlier searches are shown instead. A text is
 * remembered when the field is left, or when it is reported after that, so that half-typed words
 * do not fill the list.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxDivider, VoxInputSearch, VoxSpinner } from 'vox-design-system/react';
import { keyboard } from '@/app/platform/keyboard';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { ReactionType } from '@/housing/records/reactie';
import { OfferCardSkeleton } from '@/offers/list/OfferCardSkeleton';
import { ModalPage } from '@/shell/pages/ModalPage';
import { Answer } from '@/shell/ui/Answer';
import { EarlierSearches } from '@/shell/ui/EarlierSearches';
import { StatusMessage } from '@/shell/ui/StatusMessage';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { ReactionCards } from '../lists/ReactionCards';
import { saveEarlierSearch, selectEarlierSearches } from '../reactionsSlice';
import { useReactiesOfPage } from '../useReactiesOfPage';
import { useReactionsSorting } from '../useReactionsSorting';
import './search.css';

/**
 * Each list starts with this many results and grows by MORE per press, so the limit runs 10, 40,
 * 70.
 */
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
  // Kept in state so that the query gets the same array on each render. The type cannot change
  // underneath it, because it is part of the component's key.
  const [types] = useState([type]);
  const sorting = type === ReactionType.HISTORICAL ? historischSorting : actueelSorting;
  // A higher limit asks for a longer list, not for the next part: the answer replaces what was
  // shown and is not appended to it.
  const query = useReactiesOfPage(types, limit, 0, sorting, searchText);
  const { isFetching } = query;
  // More of the same search comes under what is there.
  const [last, setLast] = useState(query.data);
  // Setting state while rendering makes React render again at once. The comparison ends that as
  // soon as both are the same object.
  if (query.data && query.data !== last) setLast(query.data);
  const total = last?._metadata.page.totalCount;
  // Unknown differs from 0: before the first answer the title stands alone, while an empty result
  // shows (0). The status message likewise stays empty until the total is known.
  const title = total === undefined ? titel : `${titel} (${total})`;
  return (
    <section>
      <VariableHeightDivider dividerHeight={2} />
      <h2 className="vox-headline-sm search__title">{title}</h2>
      <StatusMessage>{total === undefined ? undefined : title}</StatusMessage>
      <Answer query={{ ...query, data: last }} skeleton={<OfferCardSkeleton />}>
        {({ data: found, _metadata: { page } }) => (
          <>
            {found.length === 0 && (
              <>
                <VoxDivider className="vox-margin-0" />
                <p className="search__nothing">{t('reactionList.zoeken.geenResultaten')}</p>
              </>
            )}
            <ReactionCards reacties={found} />
            {found.length > 0 && found.length < page.totalCount && (
              <div className="search__more">
                {isFetching ? (
                  <VoxSpinner indeterminate />
                ) : (
                  <VoxButton size="sm" variant="outlined" onVoxClick={() => setLimit(limit + MORE)}>
                    {t('reactionList.zoeken.toonMeer')}
                  </VoxButton>
                )}
              </div>
            )}
          </>
        )}
      </Answer>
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
  // While the field has the focus, saving is left to the blur. If the focus is already gone, that
  // blur saved the former text, so the new one has to be saved here.
  const search = (text: string) => {
    setSearchText(text);
    // Who presses Enter at once has left the field before it tells what was typed.
    if (document.activeElement !== field.current) dispatch(saveEarlierSearch(text));
  };
  // The field keeps its own value and is not bound to searchText, so both have to be set. Nothing
  // is saved at this point, which leaves the order of the earlier searches alone.
  const repeat = (text: string) => {
    if (field.current) field.current.value = text;
    setSearchText(text);
  };
  // The lists are keyed by type and text. A new text therefore mounts them afresh, with the limit
  // back at 10 and no results of the former search.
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
          // Enter takes the focus away instead of saving by itself. React's onBlur bubbles, so the
          // handler on the bar still sees the field being left and saves the text.
          if (key !== 'Enter') return;
          keyboard.hide();
          (document.activeElement as HTMLElement | null)?.blur();
        }}
      >
        <VoxInputSearch
          ref={field}
          placeholder={t('reactionList.zoeken.titel')}
          inputAria={{ label: t('reactionList.zoeken.titel') }}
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
          onClickEarlierSearch={repeat}
        />
      )}
    </ModalPage>
  );
};
