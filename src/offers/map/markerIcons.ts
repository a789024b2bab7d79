/*
 * Builds the HTML icons for the map, one for a single advert, chosen or not, and one for a cluster
 * with its count.
 */
import L from 'leaflet';
import type { MarkerCluster } from 'leaflet.markercluster';

/**
 * Half of it, 15, is the anchor, which puts the middle of the icon on the position.
 */
const MARKER_SIZE = 30;

const defaultMarkerOptions = {
  iconSize: [MARKER_SIZE, MARKER_SIZE] as [number, number],
  iconAnchor: [MARKER_SIZE / 2, MARKER_SIZE / 2] as [number, number],
};

/** The map's own element around an icon takes the focus and the presses. */
export const createMarkerIcon = (isSelected: boolean) =>
  L.divIcon({
    ...defaultMarkerOptions,
    className: isSelected ? 'active-marker' : '',
    html: `<vox-map-marker inert${isSelected ? ' selected' : ''}></vox-map-marker>`,
  });

export const createClusterIcon = (cluster: MarkerCluster) =>
  L.divIcon({
    ...defaultMarkerOptions,
    className: '',
    html: `<vox-map-marker inert cluster>${cluster.getChildCount()}</vox-map-marker>`,
  });
