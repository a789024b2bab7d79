/*
 * Shows one advert as a marker on a full-screen map. The type in the route picks a component that
 * runs the matching query, and both hand their result to the same content component. That one
 * shows a spinner, an error or the map, and keeps the Leaflet map in a ref so it can be measured
 * again once the page is shown.
 */
import type { Map as LeafletMap } from 'leaflet';
import { useRef } from 'react';
import { OfferAddress } from '@/housing/advert/OfferAddress';
import { getOfferTitle } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import { type Advertentie, isGewoneAdvertentie } from '@/housing/records/advertentie';
import { LoadingErrorPage } from '@/shell/pages/LoadingErrorPage';
import { ModalPage } from '@/shell/pages/ModalPage';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { useVerzamelAdvertentie } from '../offerQueries';
import { MarkerMap } from './MarkerMap';

interface AdvertentieMapContentProps<Advert> {
  query: {
    currentData?: Advert;
    isError: boolean;
    isFetching: boolean;
    error?: unknown;
    refetch: () => unknown;
  };
  getTitle: (advertentie: Advert) => string;
}

const AdvertentieMapContent = <Advert extends Advertentie>({
  query: { currentData: advertentie, isError, isFetching, error, refetch },
  getTitle,
}: AdvertentieMapContentProps<Advert>) => {
  const map = useRef<LeafletMap>(null);
  // The error page appears only without an advert and when no request is running, so a retry shows
  // the spinner, and a failed reload leaves the map in place.
  if (!advertentie) {
    if (isError && !isFetching) return <LoadingErrorPage error={error} onRetry={refetch} />;
    return (
      <ModalPage navButton="close">
        <CentredSpinner />
      </ModalPage>
    );
  }
  const { id, latitude, longitude } = advertentie;
  // Both coordinates are needed. If either is missing or 0, the map gets no centre and no markers.
  const position = latitude && longitude ? ([latitude, longitude] as [number, number]) : undefined;
  const title = getTitle(advertentie);
  return (
    <ModalPage
      title={isGewoneAdvertentie(advertentie) ? <OfferAddress offer={advertentie} withCity /> : title}
      navButton="close"
      onShown={() => map.current?.invalidateSize()}
    >
      <MarkerMap
        center={position}
        zoom={16}
        markers={position && [{ position, data: id }]}
        getMarkerTitle={() => title}
        onSetMap={(created) => {
          map.current = created;
          // Leaflet remembers the size of its container. The map may be created before or after
          // the page is shown, so it is measured at both moments.
          created.invalidateSize();
        }}
      />
    </ModalPage>
  );
};

const OfferContent = ({ id }: { id: number }) => (
  <AdvertentieMapContent query={useOffer(id)} getTitle={getOfferTitle} />
);

const VerzamelAdvertentieContent = ({ id }: { id: number }) => (
  <AdvertentieMapContent query={useVerzamelAdvertentie(id)} getTitle={({ titel }) => titel} />
);

/** Where one advert stands, over the whole screen. */
export const AdvertentieMapPage = ({ type, id }: { type: string; id: string }) => {
  // Each type has its own component, so another type mounts afresh instead of swapping one query
  // hook for another inside a mounted component.
  const Content = type === 'offers' ? OfferContent : VerzamelAdvertentieContent;
  return <Content id={Number.parseInt(id, 10)} />;
};
