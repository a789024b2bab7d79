import { type ReactNode, startTransition, useMemo, useState } from 'react';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { AnimatedList } from '@/shell/ui/AnimatedList';
import { ScrollTrigger } from '../../list/ScrollTrigger';
import { getLocationKey } from '../locationFilterModel';
import './location.css';

/** Enough for a screen. */
const SCREENFUL = 12;

interface PlaceListProps {
  places: LocatieOption[];
  /** What was asked for: with another question the list begins at its top. */
  search?: string;
  className?: string;
  children: (place: LocatieOption) => ReactNode;
}

/** Places, drawn as they come into view: in a large region there are hundreds. */
export const PlaceList = ({ places, search, className, children }: PlaceListProps) => {
  const [length, setLength] = useState(SCREENFUL);
  const [answered, setAnswered] = useState(search);
  if (answered !== search) {
    setAnswered(search);
    setLength(SCREENFUL);
  }
  const drawn = useMemo(() => places.slice(0, length), [places, length]);
  return (
    <div className="place-list">
      <AnimatedList className={className} items={drawn} getKey={getLocationKey}>
        {children}
      </AnimatedList>
      {length < places.length && (
        <ScrollTrigger key={length} onReached={() => startTransition(() => setLength(length + SCREENFUL))} />
      )}
    </div>
  );
};
