import { historyRef } from '@/app/navigation/historyRef';
import { DwellingCard } from '@/housing/dwelling-card/DwellingCard';
import { useOffer } from '@/housing/hooks/useOffer';
import { useReactieForOffer } from '@/housing/hooks/useReacties';
import { isVerzamelAdvertentieLocatie, keyOfAdvert, type Locatie } from '@/housing/records/advertentie';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import { VerzamelAdvertentieDwellingCard } from '../list/VerzamelAdvertentieDwellingCard';
import { useVerzamelAdvertentie } from '../offerQueries';
import './OfferMap.css';

const OfferDwellingCard = ({ location: { id } }: { location: Locatie }) => {
  const { currentData: offer } = useOffer(id);
  const { data: reactie } = useReactieForOffer(id);
  if (!offer) return null;
  return (
    <DwellingCard
      offer={offer}
      reactie={reactie}
      horizontal
      className="offer-map__card"
      onClick={() => historyRef.current.push(`/offers/${id}`)}
    />
  );
};

const VerzamelAdvertentieCard = ({ location: { id } }: { location: Locatie }) => {
  const { currentData: verzamelAdvertentie } = useVerzamelAdvertentie(id);
  if (!verzamelAdvertentie) return null;
  return (
    <VerzamelAdvertentieDwellingCard
      verzamelAdvertentie={verzamelAdvertentie}
      horizontal
      className="offer-map__card"
      link={`/verzameladvertentie/${id}`}
    />
  );
};

/** The adverts chosen on the map, side by side. */
export const BottomDwellingCards = ({ selectedLocations }: { selectedLocations: Locatie[] }) => (
  <div className="offer-map__cards">
    {selectedLocations.map((location) => {
      const Card = isVerzamelAdvertentieLocatie(location) ? VerzamelAdvertentieCard : OfferDwellingCard;
      return (
        <PartBoundary key={keyOfAdvert(location)} name={`advert ${location.id}`}>
          <Card location={location} />
        </PartBoundary>
      );
    })}
  </div>
);
