import { useDeferredValue, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { useReacties } from '@/housing/hooks/useReacties';
import { type AanbodResponse, keyOfAdvert } from '@/housing/records/advertentie';
import { ReactionType } from '@/housing/records/reactie';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import type { ListSearch } from '../offerQueries';
import { NoResultsContainer } from './NoResultsContainer';
import { OfferCardSkeletons } from './OfferCardSkeleton';
import { type ListedOffer, OfferItem } from './OfferItem';
import { ScrollTrigger } from './ScrollTrigger';
import './offerList.css';

export const PAGE_LENGTH = 20;

type ListType = 'suitable' | 'filtered' | 'unsuitable' | 'tipbericht';

interface OfferListProps {
  /** What has been found so far. */
  offers: AanbodResponse<ListedOffer>;
  /** Brings the pages that follow. */
  search: Pick<
    ListSearch,
    'hasNextPage' | 'isFetching' | 'isFetchingNextPage' | 'isFetchNextPageError' | 'fetchNextPage'
  >;
  listType?: ListType;
  hasVerticalCards?: boolean;
  hideFilterButton?: boolean;
}

const active = [ReactionType.ACTIVE];

const EmptyList = ({
  listType,
  total = 0,
  hideFilterButton,
}: {
  listType: ListType;
  total?: number;
  hideFilterButton: boolean;
}) => {
  const { t } = useTranslation();
  const isDueToFilters = total > 0 && (listType === 'suitable' || listType === 'tipbericht');
  return (
    <>
      <VoxDivider className="vox-margin-0" />
      <NoResultsContainer
        text={t(isDueToFilters ? 'offerList.noOffersDueToFilters' : 'offerList.noOffers')}
        bottomContent={
          listType === 'suitable' &&
          !hideFilterButton && (
            <ButtonFn
              text={t('offerList.changeFilters')}
              type="app"
              link="/offers/filters"
              variant="contained"
              color="primary"
              fullWidth={false}
            />
          )
        }
      />
    </>
  );
};

/** Adverts below each other, page by page. */
export const OfferList = ({
  offers: { data, _metadata },
  search: { hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage },
  listType = 'suitable',
  hasVerticalCards,
  hideFilterButton = false,
}: OfferListProps) => {
  // The cards show marks of the reactions.
  const reacties = useReacties(active);
  const [length, setLength] = useState(PAGE_LENGTH);
  const wanted = useMemo(() => data.slice(0, length), [data, length]);
  // New cards are drawn in between, so that the list goes on scrolling.
  const drawn = useDeferredValue(wanted);
  const isBehind = drawn.length < wanted.length;
  if (data.length === 0) {
    return (
      <EmptyList listType={listType} total={_metadata.total_count} hideFilterButton={hideFilterButton} />
    );
  }
  const showMore = () => {
    setLength(length + PAGE_LENGTH);
    if (data.length < length + PAGE_LENGTH && hasNextPage) fetchNextPage();
  };
  const hasFailed = isFetchNextPageError && !isFetching;
  const isWaiting = isFetchingNextPage || isBehind || (reacties.isFetching && !reacties.data);
  return (
    <>
      <ul className="offer-list">
        {drawn.map((offer) => (
          <PartBoundary key={keyOfAdvert(offer)} name={`advert ${offer.id}`}>
            <OfferItem offer={offer} hasVerticalCards={hasVerticalCards} />
          </PartBoundary>
        ))}
      </ul>
      {isWaiting && <OfferCardSkeletons />}
      {hasFailed && <ErrorComponent retryFunction={fetchNextPage} />}
      {(hasNextPage || length < data.length) && !hasFailed && !isFetching && !isBehind && (
        <ScrollTrigger onReached={showMore} />
      )}
    </>
  );
};
