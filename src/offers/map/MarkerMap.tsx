/*
 * Wraps a Leaflet map in a component that draws adverts as clustered markers and reports presses
 * on the map, a marker or a cluster. The map is made once after mounting and put in state, which
 * sets off the effects that fit the points and build the markers. The markers are kept by their
 * data, so that names and selection can change on them without the whole layer being built again.
 * Callbacks are read through effect events and thus see the latest props without restarting those
 * effects.
 */
import { useIonViewDidEnter } from '@ionic/react';
import L, {
  type FeatureGroup,
  type LatLngTuple,
  type LeafletEvent,
  type Map as LeafletMap,
  type MapOptions,
  type Marker,
} from 'leaflet';
import { type MarkerCluster, MarkerClusterGroup } from 'leaflet.markercluster';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getConfig } from '@/app/config/config';
import '@/housing/advert/lostPictures';
import 'leaflet/dist/leaflet.css';
import './MarkerMap.css';
import { createClusterIcon, createMarkerIcon } from './markerIcons';

/** Says which advert a marker stands for. */
export type MarkerData = number | string;

/**
 * The data is also the key under which the marker is found again, so it should differ between
 * markers.
 */
export interface MapMarker {
  position: LatLngTuple;
  data: MarkerData;
}

export interface ClusterClick {
  /** What the markers in the cluster stand for. */
  data: MarkerData[];
}

interface MarkerMapProps extends MapOptions {
  markers?: MapMarker[];
  /** Points that the map has to show. */
  bounds?: LatLngTuple[];
  /** What is marked as chosen. */
  selectedMarkers?: MarkerData[];
  /** What a marker is called; by itself it only says that it leads to an advert. */
  getMarkerTitle?: (data: MarkerData) => string | undefined;
  className?: string;
  onMapClick?: (map: LeafletMap) => void;
  onMarkerClick?: (data: MarkerData, map: LeafletMap) => void;
  onClusterClick?: (click: ClusterClick, map: LeafletMap) => void;
  onSetMap?: (map: LeafletMap) => void;
}

type PressEvent = LeafletEvent & { originalEvent?: { key?: string } };
type ClusterEvent = PressEvent & { layer: MarkerCluster };

/** Of the keys only Enter presses a marker. */
const isPress = ({ originalEvent }: PressEvent) =>
  originalEvent?.key === undefined || originalEvent.key === 'Enter';

/**
 * One shared array, because a new default at each render would look like a change and run the
 * effects again.
 */
const none: never[] = [];
const boundsOptions = { padding: [50, 50] as [number, number] };
/** Time for a page that slides in to take its size. */
const MEASURE_DELAY = 400;

/**
 * Sorting makes the order of the points irrelevant: 52,5 and 51,4 give "51,4,52,5" whichever comes
 * first.
 */
const describe = (bounds: LatLngTuple[]) => bounds.map(String).sort().join();

/** A map of adverts; those close together are counted in one marker. */
export const MarkerMap = memo(
  ({
    markers = none,
    bounds = none,
    selectedMarkers = none,
    getMarkerTitle,
    className = '',
    onMapClick,
    onMarkerClick,
    onClusterClick,
    onSetMap,
    ...options
  }: MarkerMapProps) => {
    const { t } = useTranslation();
    const container = useRef<HTMLDivElement>(null);
    const [map, setMap] = useState<LeafletMap>();
    // The markers by what they stand for, including those now hidden in a cluster.
    const drawn = useRef(new Map<MarkerData, Marker>());
    // The points last fitted, as text. It keeps the map from jumping back when the same points
    // come in a new array.
    const applied = useRef('');

    const start = useEffectEvent(() => {
      // The caller's options can replace the two above them, but not the zoom control: that one is
      // added below with translated titles.
      const created = L.map(container.current!, {
        attributionControl: false,
        zoomSnap: 0.1,
        ...options,
        zoomControl: false,
      });
      if (options.zoomControl ?? true) {
        L.control.zoom({ zoomInTitle: t('map.zoomIn'), zoomOutTitle: t('map.zoomOut') }).addTo(created);
      }
      L.tileLayer(getConfig().mapTiles, { maxZoom: 19 }).addTo(created);
      created.on('click', () => onMapClick?.(created));
      setMap(created);
      onSetMap?.(created);
      return created;
    });
    // Runs once for each mount, so options that change later do not reach the map.
    useEffect(() => {
      const created = start();
      return () => {
        created.remove();
      };
    }, []);

    const fitBounds = useEffectEvent(() => {
      if (bounds.length) map?.fitBounds(L.latLngBounds(bounds), boundsOptions);
    });
    useEffect(() => {
      const points = describe(bounds);
      if (!map || !bounds.length || applied.current === points) return;
      applied.current = points;
      fitBounds();
    }, [map, bounds]);

    useIonViewDidEnter(() => {
      const timer = setTimeout(() => {
        // The page can be gone by the time the delay has passed.
        if (!container.current?.isConnected) return;
        // Leaflet keeps the size it measured earlier, so it has to measure anew before the points
        // can be fitted. This fit also happens when the same points were fitted before.
        map?.invalidateSize();
        fitBounds();
      }, MEASURE_DELAY);
      return () => clearTimeout(timer);
    }, [map]);

    const clickMarker = useEffectEvent((data: MarkerData) => map && onMarkerClick?.(data, map));
    const clickCluster = useEffectEvent((cluster: MarkerCluster) => {
      if (!map) return;
      const isInside = new Set<unknown>(cluster.getAllChildMarkers());
      // The cluster knows only its Leaflet markers, so their data is looked up in reverse. A
      // cluster of two among ten drawn markers gives two keys.
      const data = [...drawn.current].filter(([, marker]) => isInside.has(marker)).map(([key]) => key);
      // Called before the zoom below starts, so the handler still reads the zoom at which the
      // cluster was pressed.
      onClusterClick?.({ data }, map);
      // At the deepest zoom the markers cannot be parted by zooming, so they are fanned out
      // instead.
      if (map.getZoom() >= map.getMaxZoom()) cluster.spiderfy();
      else map.fitBounds(cluster.getBounds(), boundsOptions);
    });
    const createMarker = useEffectEvent(({ position, data }: MapMarker, unnamed: string) => {
      const marker = L.marker(position, {
        icon: createMarkerIcon(selectedMarkers.includes(data)),
        title: getMarkerTitle?.(data) ?? unnamed,
      });
      return marker.on('click keypress', (event: PressEvent) => isPress(event) && clickMarker(data));
    });

    useEffect(() => {
      if (!map || !markers.length) return;
      const clusters = new MarkerClusterGroup({
        iconCreateFunction: createClusterIcon,
        clusterLabel: (cluster: MarkerCluster) => `${cluster.getChildCount()} ${t('offerList.offers')}`,
        showCoverageOnHover: false,
        spiderfyOnMaxZoom: false,
        zoomToBoundsOnClick: false,
        // The page goes on moving while thousands are put together.
        chunkedLoading: true,
        chunkInterval: 20,
        chunkDelay: 0,
        // The plugin's types describe it for the next version of the map.
      }) as unknown as FeatureGroup;
      clusters.on('clusterclick clusterkeypress', (event: ClusterEvent) => {
        if (isPress(event)) clickCluster(event.layer);
      });
      const unnamed = t('BekijkAdvertentie');
      // Two markers with equal data become one here, at the position of the later one.
      drawn.current = new Map(markers.map((marker) => [marker.data, createMarker(marker, unnamed)]));
      for (const marker of drawn.current.values()) clusters.addLayer(marker);
      clusters.addTo(map);
      return () => {
        clusters.remove();
      };
    }, [map, markers, t]);

    useEffect(() => {
      // The names can come after the markers.
      for (const [data, marker] of drawn.current) {
        // Without a name the marker keeps the general title it was made with.
        const title = getMarkerTitle?.(data);
        if (!title || marker.options.title === title) continue;
        // A marker inside a cluster has no element yet and takes its title from the options when
        // it is drawn. One already on the map needs its attribute changed as well.
        marker.options.title = title;
        marker.getElement()?.setAttribute('title', title);
      }
    }, [getMarkerTitle]);

    const lastSelected = useRef<MarkerData[]>(none);
    useEffect(() => {
      // Only markers that were or are chosen get a new icon. Going from A and B to B and C touches
      // three, however many there are.
      for (const data of new Set([...lastSelected.current, ...selectedMarkers])) {
        drawn.current.get(data)?.setIcon(createMarkerIcon(selectedMarkers.includes(data)));
      }
      lastSelected.current = selectedMarkers;
    }, [selectedMarkers]);

    return <div ref={container} className={`marker-map ${className}`.trimEnd()} />;
  },
);
