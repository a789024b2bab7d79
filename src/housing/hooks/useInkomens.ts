import { useGetInkomensQuery } from '../client/zoekendeEndpoints';
import { useAnswerFor } from './useAnswerFor';
import { useZoekendeArguments } from './useZoekendeArguments';

/** The incomes of the home seeker's household. */
export const useInkomens = () => {
  const { zoekendeId, language, skip } = useZoekendeArguments();
  return useAnswerFor(zoekendeId, useGetInkomensQuery({ zoekendeId, language }, { skip }));
};
