import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxDwellingCard } from 'vox-design-system/react';
import { useReacties } from '@/housing/hooks/useReacties';
import { type AanbodResponse, keyOfAdvert } from '@/housing/records/advertentie';
import { ReactionType } from '@/housing/records/reactie';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { NoResultsContainer } from './NoResultsContainer';
import { OfferCardSkeleton } from './OfferCardSkeleton';
import { type ListedOffer, OfferItem } from './OfferItem';
import { ScrollTrigger } from './ScrollTrigger';

export const PAGE_LENGTH = 20;

type ListType = 'suitable' | 'filtered' | 'unsuitable' | 'tipbericht';

interface OfferListProps {
  offers: ListedOffer[] | null;
  offersMetaData?: AanbodResponse<unknown>['_metadata'] | null;
  loading?: boolean;
  listType?: ListType;
  hasVerticalCards?: boolean;
  /** Without it the adverts are all there is. */
  setCurrentPage?: (page: number) => void;
  hideFilterButton?: boolean;
}

const skeletons = [0, 1, 2, 3, 4, 5];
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
export const OfferList = memo(
  ({
    offers,
    offersMetaData,
    loading = false,
    listType = 'suitable',
    hasVerticalCards,
    setCurrentPage,
    hideFilterButton = false,
  }: OfferListProps) => {
    // The cards show marks of the reactions.
    const reacties = useReacties(active);
    // A list that comes whole can hold hundreds: drawn at once they would block the phone for seconds.
    const [drawnPages, setDrawnPages] = useState(1);
    if (offers?.length === 0) {
      return (
        <EmptyList
          listType={listType}
          total={offersMetaData?.total_count}
          hideFilterButton={hideFilterButton}
        />
      );
    }
    const isWaiting = loading || !offers || reacties.isLoading || reacties.isFetching;
    const pages = setCurrentPage
      ? { count: offersMetaData?.page_count ?? 0, current: offersMetaData?.page ?? 0 }
      : { count: Math.ceil((offers?.length ?? 0) / PAGE_LENGTH), current: drawnPages };
    const drawn = setCurrentPage ? offers : offers?.slice(0, drawnPages * PAGE_LENGTH);
    return (
      <>
        {drawn?.map((offer) => (
          <OfferItem key={keyOfAdvert(offer)} offer={offer} hasVerticalCards={hasVerticalCards} />
        ))}
        {isWaiting && skeletons.map((key) => <OfferCardSkeleton key={key} />)}
        {/* Has the element at hand when the first adverts come. */}
        {!offers && <VoxDwellingCard style={{ display: 'none' }} />}
        <ScrollTrigger
          pageCount={pages.count}
          currentPage={pages.current}
          loading={loading}
          handlePagination={setCurrentPage ?? setDrawnPages}
        />
      </>
    );
  },
);
