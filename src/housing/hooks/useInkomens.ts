/*
 * Asks for the household incomes once the shared arguments no longer say to skip, and joins that
 * query through `after` with those it depends on.
 */
import { useGetInkomensQuery } from '../client/zoekendeEndpoints';
import { after } from './after';
import { keepFresh } from './keepFresh';
import { useZoekendeArguments } from './useZoekendeArguments';

/** The incomes of the home seeker's household. */
export const useInkomens = () => {
  const { zoekendeId, language, skip, required } = useZoekendeArguments();
  const query = useGetInkomensQuery({ zoekendeId, language }, { skip, ...keepFresh });
  return after(required, query);
};
