import { List } from '@/shell/ui/List';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { useAdvertenties } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { PAGE_LENGTH } from './OfferList';
import { OfferListButton } from './OfferListButton';
import { OfferListTip } from './OfferListTip';
import { PagedOfferList } from './PagedOfferList';

/** The adverts of a category that suit the home seeker and the filters. */
export const OffersPageListView = ({
  selectedWoningTypeCategorie,
  currentPage,
  ...list
}: OffersListViewProps) => {
  const search = useAdvertenties({
    woningTypeCategorie: selectedWoningTypeCategorie,
    limit: PAGE_LENGTH,
    page: currentPage,
  });
  const { data, isLoading } = search;
  const count = data._metadata?.total_search_count ?? 0;
  return (
    <PagedOfferList {...list} type="my-offers" search={search} count={count}>
      {!isLoading && (
        <List>
          {!!data.data?.length && <OfferListTip />}
          <VariableHeightDivider dividerHeight={2} />
          <OfferListButton
            type="filtered-out-offers"
            selectedWoningTypeCategorie={selectedWoningTypeCategorie}
          />
          <VariableHeightDivider dividerHeight={2} />
          <OfferListButton
            type="unsuitable-offers"
            selectedWoningTypeCategorie={selectedWoningTypeCategorie}
          />
        </List>
      )}
    </PagedOfferList>
  );
};
