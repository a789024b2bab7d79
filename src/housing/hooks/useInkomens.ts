import { useGetInkomensQuery } from '../client/zoekendeEndpoints';
import { useZoekendeQuery } from './useZoekendeQuery';

/** The incomes of the household. */
export const useInkomens = () =>
  useZoekendeQuery(useGetInkomensQuery, ({ id }, language) => ({ zoekendeId: id, language }));
