/*
 * Shows adverts as markers on a map, with cards for those that are chosen, or a message when there
 * are none. The selection holds keys, not adverts: presses on markers and clusters set it, the map
 * marks it, and the cards are found by looking the keys up in the current locations. A press on
 * the map, closing the cards or another category empties it. A cluster opens its cards only at the
 * deepest zoom, at once or after the zoom that the press set off.
 */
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
  locaties: AanbodResponse<Locatie>;
  hideFilterButton: boolean;
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  getMarkerTitle: (data: MarkerData) => string | undefined;
}

/** Until the map has zoomed in on a cluster. */
const ZOOM_DELAY = 500;

const EmptyMap = ({ total, hideFilterButton }: { total: number; hideFilterButton: boolean }) => {
  const { t } = useTranslation();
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
  locaties: { data: locaties, _metadata },
  hideFilterButton,
  selectedWoningTypeCategorie,
  getMarkerTitle,
}: OfferMapProps) => {
  const [selection, setSelection] = useState<MarkerData[]>([]);
  const [isInView, setInView] = useState(true);
  // From here until the page has entered, the map is not drawn, so each entry builds a new one in
  // a page that has its place.
  useIonViewWillEnter(() => setInView(false), []);
  useIonViewDidEnter(() => setInView(true), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the adverts of another category are others
  useEffect(() => setSelection([]), [selectedWoningTypeCategorie]);

  const zooming = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A zoom still waited for must not set the selection after the map has gone.
  useEffect(() => () => clearTimeout(zooming.current), []);

  const markers = useMemo(
    () =>
      locaties.flatMap((locatie): MapMarker[] => {
        const { latitude, longitude } = locatie;
        // A location without a latitude gets no marker, while a missing longitude counts as 0. The
        // result also serves as the points to fit, so a location left out does not stretch the
        // view.
        return latitude ? [{ position: [latitude, longitude ?? 0], data: keyOfAdvert(locatie) }] : [];
      }),
    [locaties],
  );
  const bounds = useMemo((): LatLngTuple[] => markers.map(({ position }) => position), [markers]);

  // Made once, so that a new selection does not hand the memoized map other callbacks. They can
  // be, since they use only setters and refs.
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
      // The check is made again after the wait: if the zoom stopped short of the maximum, the
      // cluster has split on the map and no cards are needed. An earlier wait is dropped first, so
      // only the last cluster pressed counts.
      zooming.current = setTimeout(() => isAtMaximum() && setSelection(data), ZOOM_DELAY);
    },
  }));

  if (!locaties.length) return <EmptyMap total={_metadata.total_count} hideFilterButton={hideFilterButton} />;
  if (!isInView) return null;
  // Keys that are no longer among the locations simply fall out, and without any left the cards
  // close.
  const selectedLocations = selection.flatMap(
    (data) => locaties.find((locatie) => keyOfAdvert(locatie) === data) ?? [],
  );
  return (
    <div className="offer-map">
      <MarkerMap
        zoom={10}
        markers={markers}
        bounds={bounds}
        selectedMarkers={selection}
        getMarkerTitle={getMarkerTitle}
        {...handlers}
      />
      {selectedLocations.length > 0 && (
        <BottomDwellingCards selectedLocations={selectedLocations} onClose={() => setSelection([])} />
      )}
    </div>
  );
};
