import { useGetAanbiedingenQuery } from '../client/aanbiedingEndpoints';
import { after } from './after';
import { keepFresh } from './keepFresh';
import { useZoekendeArguments } from './useZoekendeArguments';

/** The dwellings offered to the home seeker. */
export const useAanbiedingen = (skip = false) => {
  const { zoekendeId, language, skip: isTooEarly, required } = useZoekendeArguments();
  const query = useGetAanbiedingenQuery({ zoekendeId, language }, { skip: skip || isTooEarly, ...keepFresh });
  return after(skip ? [] : required, query);
};
