import type { Map as LeafletMap } from 'leaflet';
import { useRef } from 'react';
import { getOfferHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useOffer } from '@/housing/hooks/useOffer';
import type { Advertentie } from '@/housing/records/advertentie';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { ModalPage } from '@/shell/pages/ModalPage';
import { useVerzamelAdvertentie } from '../offerQueries';
import { MarkerMap } from './MarkerMap';

const AdvertentieMapContent = ({ advertentie, title }: { advertentie: Advertentie; title: string }) => {
  const map = useRef<LeafletMap>(null);
  const { id, latitude, longitude } = advertentie;
  const position = latitude && longitude ? ([latitude, longitude] as [number, number]) : undefined;
  return (
    <ModalPage title={title} navButton="close" onShown={() => map.current?.invalidateSize()}>
      <MarkerMap
        center={position}
        zoom={16}
        markers={position && [{ position, data: id }]}
        onSetMap={(created) => {
          map.current = created;
          created.invalidateSize();
        }}
      />
    </ModalPage>
  );
};

const OfferContent = ({ id }: { id: number }) => {
  const { currentData: offer, isError, isLoading, isUninitialized } = useOffer(id);
  if (isLoading || isUninitialized) return <ModalPage navButton="close" />;
  if (!offer || isError) return <ErrorPage />;
  const place = offer.city ? `, ${offer.city.name}` : '';
  return (
    <AdvertentieMapContent
      advertentie={offer}
      title={`${offer.street} ${getOfferHouseNumber(offer)}${place}`}
    />
  );
};

const VerzamelAdvertentieContent = ({ id }: { id: number }) => {
  const { currentData: advertentie, isError, isLoading } = useVerzamelAdvertentie(id);
  if (isLoading) return <ModalPage navButton="close" />;
  if (!advertentie || isError) return <ErrorPage />;
  return <AdvertentieMapContent advertentie={advertentie} title={advertentie.titel} />;
};

/** Where one advert stands, over the whole screen. */
export const AdvertentieMapPage = ({ type, id }: { type: string; id: string }) => {
  const Content = type === 'offers' ? OfferContent : VerzamelAdvertentieContent;
  return <Content id={Number.parseInt(id, 10)} />;
};
