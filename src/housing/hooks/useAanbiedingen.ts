import { useGetAanbiedingenQuery } from '../client/aanbiedingEndpoints';
import type { AanbiedingenResponse } from '../records/aanbieding';
import { useZoekendeQuery } from './useZoekendeQuery';

const none: AanbiedingenResponse = { data: [] };

/** The dwellings offered to the home seeker. */
export const useAanbiedingen = (skip = false) => {
  const aanbiedingen = useZoekendeQuery(
    useGetAanbiedingenQuery,
    ({ id }, language) => !skip && { zoekendeId: id, language },
  );
  return { ...aanbiedingen, data: aanbiedingen.data ?? none };
};
