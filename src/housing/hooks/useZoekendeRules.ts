import { isBlockedByAllCorporations, isVerlengActionNeeded, type Zoekende } from '../records/zoekende';
import { useAanbiedingen } from './useAanbiedingen';
import { useAanbiedingenActies } from './useAanbiedingenActies';
import { useZoekende } from './useZoekende';

const useZoekendeRule = (rule: (zoekende: Zoekende) => boolean, skip: boolean) => {
  const { data, currentData, isFetching, isError } = useZoekende(skip);
  // Where an unlocked app opens hangs on what holds by now, not on what is shown until it is known.
  const isLoading = isFetching && !currentData;
  return { result: data !== undefined && rule(data), isLoading, isError };
};

export const useBlockedByAllCorporations = (skip = false) =>
  useZoekendeRule(isBlockedByAllCorporations, skip);

export const useVerlengActionNeeded = (skip = false) => useZoekendeRule(isVerlengActionNeeded, skip);

/** Whether an offer made waits for the home seeker's answer. */
export const useIsAanbiedingenActieVereist = (skip = false) => {
  const { data, isLoading, isError } = useAanbiedingen(skip);
  const { isActieVereist } = useAanbiedingenActies();
  return { result: !!data?.data.some(isActieVereist), isLoading, isError };
};
