import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useZoekende } from './useZoekende';

/**
 * What most requests about the home seeker take, whether it is too early for them, and the queries that they
 * wait for: `after(required, query)` tells when these have failed.
 */
export const useZoekendeArguments = () => {
  const zoekende = useZoekende();
  const zoekendeId = zoekende.data?.id;
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  return {
    zoekendeId: zoekendeId ?? 0,
    language,
    skip: !zoekendeId || !sessionIsValid,
    required: [zoekende],
  };
};
