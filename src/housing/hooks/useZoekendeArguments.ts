import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useZoekende } from './useZoekende';

/** What most requests about the home seeker take, and whether it is too early for them. */
export const useZoekendeArguments = () => {
  const zoekendeId = useZoekende().data?.id;
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  return { zoekendeId: zoekendeId ?? 0, language, skip: !zoekendeId || !sessionIsValid };
};
