import { useGetReactieQuery } from '../client/reactieEndpoints';
import { useZoekendeQuery } from './useZoekendeQuery';

export const useReactie = (reactieId: number | undefined) =>
  useZoekendeQuery(
    useGetReactieQuery,
    ({ id }, language) => reactieId && { zoekendeId: id, reactieId, language },
    { subject: reactieId },
  );
