import type { Offer } from '@/housing/records/advertentie';
import { type Reactie, ReactionType, type ToevoegenReactieValidatie } from '@/housing/records/reactie';

export interface PositionText {
  key: string;
  values?: Record<string, unknown>;
}

const getCountTexts = (count: Offer['numberOfReactions']): PositionText[] => {
  if (typeof count !== 'number') return [];
  return [
    count === 1 ? { key: 'ReactieSoFar' } : { key: 'ReactiesSoFar', values: { aantalReacties: count } },
  ];
};

interface Facts {
  /** Nothing while it is not known. */
  verdict?: ToevoegenReactieValidatie['mogelijkeReactie'];
  reactie?: Pick<Reactie, 'positie' | 'positieIsDefinitief' | 'type'>;
  count: Offer['numberOfReactions'];
  hidePosition: boolean;
  /** The time to react has passed, perhaps after the verdict. */
  isOver: boolean;
}

/** All that holds of the home seeker's place among those who reacted. */
export const getPositionTexts = ({
  verdict,
  reactie,
  count,
  hidePosition,
  isOver,
}: Facts): PositionText[] => {
  const possible = isOver ? 0 : verdict?.positie;
  const canReact = verdict?.kanReageren && !isOver;
  const own = reactie?.positie;
  const isCounted = typeof count === 'number';
  const isHistorical = reactie?.type === ReactionType.HISTORICAL;
  const texts: (PositionText | false | undefined)[] = [
    !!possible &&
      isCounted && {
        key: 'ReactPositionInList',
        // The home seeker would be one more.
        values: { mogelijkepositie: possible, aantalposities: count + 1 },
      },
    ...(possible || own ? [] : getCountTexts(count)),
    !!own &&
      !isHistorical &&
      isCounted && {
        key: 'ReactedPositionInList',
        // The advert may not have counted the reaction yet.
        values: { voorlopigepositie: own, aantalposities: Math.max(own, count) },
      },
    !!own && !isCounted && { key: 'ImpossibleReactedPosition', values: { voorlopigepositie: own } },
    !!own &&
      isHistorical &&
      isCounted &&
      reactie?.positieIsDefinitief && { key: 'myposition-definitief', values: { own, count } },
    !possible &&
      !!verdict &&
      !canReact &&
      !reactie &&
      !hidePosition && {
        key: 'NoPossiblePositionLoggedInCannotReact',
      },
    !possible &&
      canReact &&
      !!reactie &&
      !hidePosition && {
        key: 'NoPossiblePositionLoggedInCanReact',
      },
  ];
  return texts.filter((text) => !!text);
};
