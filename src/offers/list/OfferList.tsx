import { type ReactNode, startTransition, useDeferredValue, useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { useFindReactie } from '@/housing/hooks/useReacties';
import { type AanbodResponse, isVerzamelAdvertentie, keyOfAdvert } from '@/housing/records/advertentie';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { useNearbyRows } from '@/shell/scroll/useNearbyRows';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import type { ListSearch } from '../offerQueries';
import { NoResultsContainer } from './NoResultsContainer';
import { OfferCardSkeletons } from './OfferCardSkeleton';
import { type ListedOffer, OfferItem } from './OfferItem';
import { ScrollTrigger } from './ScrollTrigger';
import './offerList.css';

export const PAGE_LENGTH = 20;

/** Enough for a screen. */
const FIRST_CARDS = 8;

type ListType = 'suitable' | 'filtered' | 'unsuitable' | 'tipbericht';

interface OfferListProps {
  /** What has been found so far. */
  offers: AanbodResponse<ListedOffer>;
  /** Brings the pages that follow. */
  search: Pick<
    ListSearch,
    'hasNextPage' | 'isFetching' | 'isFetchNextPageError' | 'fetchNextPage' | 'drawnCount'
  >;
  listType?: ListType;
  hasVerticalCards?: boolean;
  hideFilterButton?: boolean;
  /** What follows the last advert. Any sooner, the further ones would push it away from under the finger. */
  children?: ReactNode;
}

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
  search: { hasNextPage, isFetching, isFetchNextPageError, fetchNextPage, drawnCount },
  listType = 'suitable',
  hasVerticalCards,
  hideFilterButton = false,
  children,
}: OfferListProps) => {
  const { findReactie } = useFindReactie();
  const rowRef = useNearbyRows(hasVerticalCards);
  const [length, setLength] = useState(() => Math.max(FIRST_CARDS, drawnCount.current));
  useEffect(() => {
    drawnCount.current = length;
  }, [drawnCount, length]);
  // After sorting anew, many cards change at once.
  const known = useDeferredValue(data);
  // A further card leaves those before it as they are, however many there are.
  const cards = useMemo(
    () =>
      known.map((offer) => (
        <PartBoundary key={keyOfAdvert(offer)} name={`advert ${offer.id}`}>
          <OfferItem
            ref={rowRef}
            offer={offer}
            reactie={isVerzamelAdvertentie(offer) ? undefined : findReactie(offer.id)}
            hasVerticalCards={hasVerticalCards}
          />
        </PartBoundary>
      )),
    [known, rowRef, findReactie, hasVerticalCards],
  );
  const drawn = cards.slice(0, length);
  if (data.length === 0) {
    return (
      <>
        <EmptyList listType={listType} total={_metadata.total_count} hideFilterButton={hideFilterButton} />
        {children}
      </>
    );
  }
  const showMore = () => {
    // One new card at a time, drawn when the browser has time for it: the list goes on scrolling.
    startTransition(() => setLength(Math.min(length, data.length) + 1));
    if (length + 1 >= data.length && hasNextPage) fetchNextPage();
  };
  const hasMore = hasNextPage || drawn.length < data.length;
  const hasFailed = isFetchNextPageError && !isFetching && drawn.length === data.length;
  return (
    <>
      <ul className="offer-list">{drawn}</ul>
      {hasMore && !hasFailed && <OfferCardSkeletons />}
      {hasFailed && <ErrorComponent retryFunction={fetchNextPage} />}
      {/* A new one with each card: it tells once that it is in view. */}
      {hasMore && !hasFailed && !isFetching && <ScrollTrigger key={drawn.length} onReached={showMore} />}
      {(!hasMore || hasFailed) && children}
    </>
  );
};
