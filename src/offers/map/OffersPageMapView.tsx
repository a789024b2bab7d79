import { useEffect } from 'react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import { LoadingError } from '@/shell/frame/LoadingError';
import { useHomeExchange, useHomeExchangeLocaties, useLocaties } from '../offerQueries';
import { OfferMap } from './OfferMap';

interface MapViewProps {
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  setOffersCount: (count: number) => void;
}

interface LocationMapProps {
  search: ReturnType<typeof useLocaties>;
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  hideFilterButton: boolean;
}

const LocationMap = ({ search, ...map }: LocationMapProps) => {
  useRegisterRefetch(search.refetch, search.isUninitialized);
  if (search.isError && !search.isFetching) return <LoadingError />;
  return (
    <OfferMap
      {...map}
      locaties={search.data.data}
      isFetchingLocaties={search.isFetching}
      isLoadingOffers={search.isLoading}
      offersMetaData={search.data._metadata}
    />
  );
};

export const OffersPageMapView = ({ selectedWoningTypeCategorie, setOffersCount }: MapViewProps) => {
  const search = useLocaties(selectedWoningTypeCategorie);
  const count = search.data.data.length;
  useEffect(() => setOffersCount(count), [count, setOffersCount]);
  return (
    <LocationMap
      search={search}
      selectedWoningTypeCategorie={selectedWoningTypeCategorie}
      hideFilterButton={false}
    />
  );
};

export const HomeExchangeMapView = ({ selectedWoningTypeCategorie, setOffersCount }: MapViewProps) => {
  const { woningIds } = useHomeExchange();
  const search = useHomeExchangeLocaties(selectedWoningTypeCategorie);
  useEffect(() => setOffersCount(woningIds.length), [woningIds, setOffersCount]);
  return (
    <LocationMap search={search} selectedWoningTypeCategorie={selectedWoningTypeCategorie} hideFilterButton />
  );
};
