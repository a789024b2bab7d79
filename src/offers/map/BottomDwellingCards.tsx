/*
 * Draws a labelled strip with one card for each chosen location and moves the keyboard focus into
 * it. Each card looks up its own advert by the id of the location, and which of the two cards is
 * used follows from the kind of location. The strip remembers what had the focus before it and
 * hands that back when the choice changes or the strip goes.
 */
import { useLayoutEffect, useRef } from 'react';
import { DwellingCard } from '@/housing/dwelling-card/DwellingCard';
import { useOffer } from '@/housing/hooks/useOffer';
import { useReactieForOffer } from '@/housing/hooks/useReacties';
import { isVerzamelAdvertentieLocatie, keyOfAdvert, type Locatie } from '@/housing/records/advertentie';
import { getFocusedElement, giveFocus } from '@/shell/ui/focusedElement';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import { useWordFor } from '@/translations/useWordFor';
import { VerzamelAdvertentieDwellingCard } from '../list/VerzamelAdvertentieDwellingCard';
import { useVerzamelAdvertentie } from '../offerQueries';
import './OfferMap.css';

const OfferDwellingCard = ({ location: { id } }: { location: Locatie }) => {
  // Holds only the answer for this id, so a card shows nothing while its advert is still loading.
  const { currentData: offer } = useOffer(id);
  const { data: reactie } = useReactieForOffer(id);
  if (!offer) return null;
  return (
    <DwellingCard
      offer={offer}
      reactie={reactie}
      horizontal
      className="offer-map__card"
      link={`/offers/${id}`}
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

interface BottomDwellingCardsProps {
  selectedLocations: Locatie[];
  onClose: () => void;
}

/** The adverts chosen on the map, side by side. */
export const BottomDwellingCards = ({ selectedLocations, onClose }: BottomDwellingCardsProps) => {
  const wordFor = useWordFor();
  const cards = useRef<HTMLElement>(null);
  // Compares the choice by content: a new array with the same keys gives the same text and leaves
  // the focus where it is.
  const chosen = selectedLocations.map(keyOfAdvert).join();

  // All markers stand between the one that was pressed and its card.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice has cards of its own
  useLayoutEffect(() => {
    const element = cards.current;
    // Has to be read before the next line moves the focus, or there would be nothing to return to.
    const marker = getFocusedElement();
    giveFocus(element);
    // On a low screen they may lie beneath the part in view.
    element?.scrollIntoView({ block: 'nearest' });
    return () => {
      // This runs before the strip leaves the document, so the focus can still be found in it. If
      // the user has already gone elsewhere, such as to another marker, the focus stays there.
      if (element?.contains(document.activeElement)) giveFocus(marker);
    };
  }, [chosen]);

  const count = selectedLocations.length;
  return (
    <section
      ref={cards}
      className="offer-map__cards"
      aria-label={`${count} ${wordFor(count, 'offerList.offer', 'offerList.offers')}`}
      tabIndex={-1}
      onKeyDown={({ key }) => key === 'Escape' && onClose()}
    >
      {selectedLocations.map((location) => {
        const Card = isVerzamelAdvertentieLocatie(location) ? VerzamelAdvertentieCard : OfferDwellingCard;
        return (
          <PartBoundary key={keyOfAdvert(location)} name={`advert ${location.id}`}>
            <Card location={location} />
          </PartBoundary>
        );
      })}
    </section>
  );
};
