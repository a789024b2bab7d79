import type { Voorrang, Voorwaarde } from '@/housing/records/voorrang';

type Dates = Pick<Voorrang, 'startdatum' | 'einddatum'>;

/** The portal has a text for each combination of dates. */
export const getMessageSuffix = ({ startdatum, einddatum }: Dates) => {
  if (startdatum && einddatum) return 'VoorrangMessage';
  if (einddatum) return 'VoorrangMessageGeenStartdatum';
  return startdatum ? 'VoorrangMessageGeenEinddatum' : 'VoorrangMessageGeenDatums';
};

/** Values by the type of their condition, in the order of first appearance. */
export const groupConditions = (conditions: Voorwaarde[]) => {
  const groups = new Map<string, string[]>();
  for (const { type, waarde, isLocatie } of conditions) {
    if (!isLocatie) groups.set(type, [...(groups.get(type) ?? []), waarde]);
  }
  return [...groups];
};

const getLeaves = ({ waarde, voorwaarden }: Voorwaarde, parent?: string): string[] => {
  if (voorwaarden.length) return voorwaarden.flatMap((condition) => getLeaves(condition, waarde));
  return [parent && parent !== waarde ? `${waarde} (${parent})` : waarde];
};

/** The places for which a scheme holds, each with what it lies in. */
export const getLocations = (conditions: Voorwaarde[]) =>
  conditions.filter(({ isLocatie }) => isLocatie).flatMap((condition) => getLeaves(condition));
