/*
 * Feeds the map with locations from one search and with names from another, for the regular offer
 * and for home exchange. Each view starts its own two searches and hands them to one shared
 * component, which loads the pages of names, reports the count upward and registers the location
 * search for a refresh. The map waits only for the locations, so markers can appear before their
 * names.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { getOfferTitle } from '@/housing/dwelling-card/houseNumber';
import {
  type Advertentie,
  type DwellingTypeCategorie,
  isVerzamelAdvertentie,
  keyOfAdvert,
} from '@/housing/records/advertentie';
import { Answer } from '@/shell/ui/Answer';
import {
  useAdvertenties,
  useHomeExchange,
  useHomeExchangeAdvertenties,
  useHomeExchangeLocaties,
  useLocaties,
} from '../offerQueries';
import type { MarkerData } from './MarkerMap';
import { OfferMap } from './OfferMap';

interface MapViewProps {
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  /** Nothing while the number is not known. */
  setOffersCount: (count: number | undefined) => void;
}

/** Names come with the whole adverts: for more of them than these, that is too much to load. */
const MOST_NAMED = 500;

interface LocationMapProps extends MapViewProps {
  search: ReturnType<typeof useLocaties>;
  /** Locations have no names of their own. */
  adverts: ReturnType<typeof useAdvertenties>;
  count: number | undefined;
  hideFilterButton: boolean;
}

const titleOf = (advert: Advertentie) =>
  isVerzamelAdvertentie(advert) ? advert.titel : getOfferTitle(advert);

const LocationMap = ({ search, adverts, count, setOffersCount, ...map }: LocationMapProps) => {
  const { data: named, hasNextPage, isFetching, isError, fetchNextPage } = adverts;
  // Each page that arrives runs this again until there is none left. An error ends the chain,
  // which would otherwise ask for the same page over and over.
  useEffect(() => {
    if (hasNextPage && !isFetching && !isError) fetchNextPage();
  }, [hasNextPage, isFetching, isError, fetchNextPage]);
  const titles = useMemo(
    () => new Map<MarkerData, string>(named?.data.map((advert) => [keyOfAdvert(advert), titleOf(advert)])),
    [named],
  );
  // Changes only with the names, which is the sign for the map to go over its titles again.
  const getMarkerTitle = useCallback((data: MarkerData) => titles.get(data), [titles]);
  useRegisterRefetch(search.refetch, search.isUninitialized);
  useEffect(() => setOffersCount(count), [count, setOffersCount]);
  return (
    <Answer query={search}>
      {(locaties) => <OfferMap {...map} locaties={locaties} getMarkerTitle={getMarkerTitle} />}
    </Answer>
  );
};

export const OffersPageMapView = (props: MapViewProps) => {
  const woningTypeCategorie = props.selectedWoningTypeCategorie;
  const search = useLocaties(woningTypeCategorie);
  const count = search.data?.data.length;
  // The names wait for the locations, as their number decides: 500 are still loaded, 501 are not,
  // and neither are 0.
  const adverts = useAdvertenties({ woningTypeCategorie, skip: !count || count > MOST_NAMED });
  return <LocationMap {...props} search={search} adverts={adverts} count={count} hideFilterButton={false} />;
};

export const HomeExchangeMapView = (props: MapViewProps) => {
  const { woningIds } = useHomeExchange();
  const search = useHomeExchangeLocaties(props.selectedWoningTypeCategorie);
  return (
    <LocationMap
      {...props}
      search={search}
      adverts={useHomeExchangeAdvertenties()}
      count={woningIds?.length}
      hideFilterButton
    />
  );
};
