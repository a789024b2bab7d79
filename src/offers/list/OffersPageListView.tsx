/*
 * Connects the search for a category's adverts to the paged list, and supplies what comes below
 * them: a tip about the filters and the ways to the two lists of left-out offers.
 */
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
  selectedWoningTypeCategorie: woningTypeCategorie,
  isPhotoView,
}: OffersListViewProps) => {
  // The tip needs at least one advert, but both buttons also follow an empty list. They mount only
  // when the list draws its children, so their counts aren't asked for before that.
  const search = useAdvertenties({ woningTypeCategorie, limit: PAGE_LENGTH });
  return (
    <PagedOfferList type="my-offers" search={search} isPhotoView={isPhotoView}>
      <List>
        {!!search.data?.data.length && <OfferListTip />}
        <VariableHeightDivider dividerHeight={2} />
        <OfferListButton type="filtered-out-offers" selectedWoningTypeCategorie={woningTypeCategorie} />
        <VariableHeightDivider dividerHeight={2} />
        <OfferListButton type="unsuitable-offers" selectedWoningTypeCategorie={woningTypeCategorie} />
      </List>
    </PagedOfferList>
  );
};
