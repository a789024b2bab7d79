/*
 * Draws one growing list of adverts from the pages that the caller's search has gathered, and asks
 * for more as the reader scrolls. An empty result becomes a message, with the children still below
 * it. Otherwise the adverts come first, followed by skeletons while more is to come, or by an
 * error with a retry button. The search holds the paging state; this code only calls its
 * fetchNextPage, either from the scroll trigger or from that button.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { useFindReactie } from '@/housing/hooks/useReacties';
import { type AanbodResponse, isVerzamelAdvertentie, keyOfAdvert } from '@/housing/records/advertentie';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import type { ListSearch } from '../offerQueries';
import { NoResultsContainer } from './NoResultsContainer';
import { OfferCardSkeletons } from './OfferCardSkeleton';
import { type ListedOffer, OfferItem } from './OfferItem';
import { ScrollTrigger } from './ScrollTrigger';
import './offerList.css';

/**
 * The list views pass this as the limit of their searches. The list itself doesn't cut anything
 * off: it draws whatever data holds.
 */
export const PAGE_LENGTH = 20;

type ListType = 'suitable' | 'filtered' | 'unsuitable' | 'tipbericht';

interface OfferListProps {
  /** What has been found so far. */
  offers: AanbodResponse<ListedOffer>;
  /** Brings the pages that follow. */
  search: Pick<ListSearch, 'hasNextPage' | 'isFetching' | 'isFetchNextPageError' | 'fetchNextPage'>;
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
  // The total counts adverts from before the filters only in the sense used here: with an empty
  // list and a total of 12, 'suitable' and 'tipbericht' blame the filters, while a total of 0
  // gives the plain message. The other two types give the plain message for 12 as well.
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
  search: { hasNextPage, isFetching, isFetchNextPageError, fetchNextPage },
  listType = 'suitable',
  hasVerticalCards,
  hideFilterButton = false,
  children,
}: OfferListProps) => {
  const { findReactie } = useFindReactie();
  if (data.length === 0) {
    return (
      <>
        <EmptyList listType={listType} total={_metadata.total_count} hideFilterButton={hideFilterButton} />
        {children}
      </>
    );
  }
  // A retry sets isFetching, so the error makes way for the skeletons while it runs. After a
  // failure the scroll trigger is left out too. Otherwise it would still be in view, and would ask
  // for the same page again without the reader doing anything.
  const hasFailed = isFetchNextPageError && !isFetching;
  return (
    <>
      {/* Another view draws what is near the screen, not all that was seen so far. */}
      <ul
        key={hasVerticalCards ? 'photo' : 'list'}
        className={hasVerticalCards ? 'offer-list offer-list--photo' : 'offer-list'}
      >
        {data.map((offer) => (
          <PartBoundary key={keyOfAdvert(offer)} name={`advert ${offer.id}`}>
            <OfferItem
              offer={offer}
              reactie={isVerzamelAdvertentie(offer) ? undefined : findReactie(offer.id)}
              hasVerticalCards={hasVerticalCards}
            />
          </PartBoundary>
        ))}
      </ul>
      {hasNextPage && !hasFailed && <OfferCardSkeletons />}
      {hasFailed && <ErrorComponent retryFunction={fetchNextPage} />}
      {/* A new one with each page: it tells once that it is in view. */}
      {hasNextPage && !hasFailed && !isFetching && (
        <ScrollTrigger key={data.length} onReached={fetchNextPage} />
      )}
      {(!hasNextPage || hasFailed) && children}
    </>
  );
};
