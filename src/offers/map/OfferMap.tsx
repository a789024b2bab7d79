import { useIonViewDidEnter, useIonViewWillEnter } from '@ionic/react';
import type { LatLngTuple, Map as LeafletMap } from 'leaflet';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type AanbodResponse,
  type DwellingTypeCategorie,
  keyOfAdvert,
  type Locatie,
} from '@/housing/records/advertentie';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { NoResultsContainer } from '../list/NoResultsContainer';
import { BottomDwellingCards } from './BottomDwellingCards';
import { type ClusterClick, type MapMarker, type MarkerData, MarkerMap } from './MarkerMap';
import './OfferMap.css';

interface OfferMapProps {
  locaties: Locatie[];
  hideFilterButton: boolean;
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  isFetchingLocaties: boolean;
  isLoadingOffers: boolean;
  offersMetaData: AanbodResponse<Locatie>['_metadata'] | null;
}

/** Locations that change in a burst are drawn once. */
const DRAW_DELAY = 300;
/** Until the map has zoomed in on a cluster. */
const ZOOM_DELAY = 500;

const none: Locatie[] = [];

/** The locations to draw: none while they are about to change. */
const useSettledLocations = (locaties: Locatie[], isFetching: boolean, category: string | undefined) => {
  const [settled, setSettled] = useState(none);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a refetch and another category count as a change
  useEffect(() => {
    setSettled(none);
    const timer = setTimeout(() => setSettled(locaties), DRAW_DELAY);
    return () => clearTimeout(timer);
  }, [locaties, isFetching, category]);
  return settled;
};

const EmptyMap = ({
  isLoading,
  total = 0,
  hideFilterButton,
}: {
  isLoading: boolean;
  total?: number;
  hideFilterButton: boolean;
}) => {
  const { t } = useTranslation();
  if (isLoading) return null;
  return (
    <NoResultsContainer
      text={t(total > 0 ? 'offerList.noOffersDueToFilters' : 'offerList.noOffers')}
      bottomContent={
        !hideFilterButton && (
          <ButtonFn text={t('offerList.changeFilters')} type="app" link="/offers/filters" fullWidth={false} />
        )
      }
    />
  );
};

/** Adverts on a map; a tap shows their cards. */
export const OfferMap = ({
  locaties,
  hideFilterButton,
  selectedWoningTypeCategorie,
  isFetchingLocaties,
  isLoadingOffers,
  offersMetaData,
}: OfferMapProps) => {
  const [selection, setSelection] = useState<MarkerData[]>([]);
  const [isInView, setInView] = useState(true);
  useIonViewWillEnter(() => setInView(false), []);
  useIonViewDidEnter(() => setInView(true), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the adverts of another category are others
  useEffect(() => setSelection([]), [selectedWoningTypeCategorie]);

  const zooming = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(zooming.current), []);

  const shown = useSettledLocations(locaties, isFetchingLocaties, selectedWoningTypeCategorie);
  const markers = useMemo(
    () =>
      shown.flatMap((locatie): MapMarker[] => {
        const { latitude, longitude } = locatie;
        return latitude ? [{ position: [latitude, longitude ?? 0], data: keyOfAdvert(locatie) }] : [];
      }),
    [shown],
  );
  const bounds = useMemo((): LatLngTuple[] => markers.map(({ position }) => position), [markers]);

  const [handlers] = useState(() => ({
    onMapClick: () => setSelection([]),
    onMarkerClick: (data: MarkerData) => setSelection([data]),
    onClusterClick: ({ data }: ClusterClick, map: LeafletMap) => {
      const isAtMaximum = () => map.getZoom() >= map.getMaxZoom();
      if (isAtMaximum()) {
        setSelection(data);
        return;
      }
      clearTimeout(zooming.current);
      zooming.current = setTimeout(() => isAtMaximum() && setSelection(data), ZOOM_DELAY);
    },
  }));

  if (!locaties.length || !isInView || isLoadingOffers || isFetchingLocaties) {
    return (
      <EmptyMap
        isLoading={isLoadingOffers || isFetchingLocaties || !isInView}
        total={offersMetaData?.total_count}
        hideFilterButton={hideFilterButton}
      />
    );
  }
  const selectedLocations = selection.flatMap(
    (data) => locaties.find((locatie) => keyOfAdvert(locatie) === data) ?? [],
  );
  return (
    <div className="offer-map">
      <MarkerMap zoom={10} markers={markers} bounds={bounds} selectedMarkers={selection} {...handlers} />
      {selectedLocations.length > 0 && <BottomDwellingCards selectedLocations={selectedLocations} />}
    </div>
  );
};
