/*
 * Shows where a dwelling is: a section with a small fixed map, and a button to the surroundings
 * when the portal has that switched on. The map is a way in rather than a tool, so a click on it
 * or on its marker opens the map page of the advert. Leaflet measures its container when it is
 * created, and inside a closed or still opening accordion that size is wrong. The map instance is
 * therefore kept in a ref and measured again, both shortly after creation and when the section
 * opens.
 */
import type { Map as LeafletMap } from 'leaflet';
import { type Ref, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { type Advertentie, isVerzamelAdvertentie } from '@/housing/records/advertentie';
import { lazyPage } from '@/shell/routing/lazyPage';
import { Icon } from '@/shell/ui/Icon';
import { Section } from './Section';
import './sections.css';

/**
 * Loaded when first rendered; the Leaflet import above is a type and adds no code to this module.
 */
const MarkerMap = lazyPage(() => import('@/offers/map/MarkerMap'), 'MarkerMap');

/** A still picture of the surroundings: the page has to scroll, not the map. */
const stillMap = {
  scrollWheelZoom: false,
  zoomControl: false,
  dragging: false,
  doubleClickZoom: false,
  keyboard: false,
};

const StreetViewButton = ({ latitude, longitude }: { latitude: number; longitude: number }) => {
  const { t } = useTranslation();
  const { toonBekijkOmgeving } = usePortalConfiguration();
  if (!toonBekijkOmgeving) return null;
  return (
    <VoxButton
      variant="outlined"
      preset="neutral"
      size="sm"
      className="vox-margin-top-3"
      link={`https://www.google.com/maps/@?api=1&map_action=pano&viewpoint=${latitude},${longitude}`}
      linkTarget="_blank"
    >
      <strong>{t('BekijkOmgeving')}</strong> <Icon name="externalLink" className="vox-margin-left-2" />
    </VoxButton>
  );
};

interface AdvertentieLocationProps {
  advertentie: Advertentie;
  ref?: Ref<HTMLVoxAccordionElement>;
}

export const AdvertentieLocation = ({ advertentie, ref }: AdvertentieLocationProps) => {
  const { t } = useTranslation();
  const map = useRef<LeafletMap>(null);
  const { id, latitude, longitude } = advertentie;
  // Zero counts as missing here. The section disappears when neither coordinate is set.
  if (!latitude && !longitude) return null;

  // With just one coordinate the section still shows, but the map gets no centre or marker and the
  // button is left out.
  const position = latitude && longitude ? ([latitude, longitude] as [number, number]) : undefined;
  // Collective adverts have their map page under another path: id 12 leads to
  // /verzameladvertentie/12/map instead of /offers/12/map.
  const type = isVerzamelAdvertentie(advertentie) ? 'verzameladvertentie' : 'offers';
  const openMap = () => historyRef.current.push(`/${type}/${id}/map`);
  return (
    <Section
      ref={ref}
      sectionName="location"
      header={t('Ligging')}
      onOpened={() => map.current?.invalidateSize()}
    >
      <div className="location-section__map">
        <MarkerMap
          {...stillMap}
          center={position}
          zoom={15}
          markers={position && [{ position, data: id }]}
          onMapClick={openMap}
          onMarkerClick={openMap}
          onSetMap={(created) => {
            // Kept for onOpened, which may run before the lazy map exists and then does nothing.
            map.current = created;
            // The layout gets 200 ms to settle. The map may have left the page by then, so its
            // container is checked before it is measured.
            setTimeout(() => created.getContainer().isConnected && created.invalidateSize(), 200);
          }}
        />
      </div>
      {position && <StreetViewButton latitude={position[0]} longitude={position[1]} />}
    </Section>
  );
};
