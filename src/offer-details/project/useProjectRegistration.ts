/*
 * Finds one project's registration in the home seeker's list of them, and changes it. A change
 * goes through useChange, which gets the request itself, a lookup in a freshly fetched list and a
 * callback for the outcome.
 */
import { type Outcome, useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { woningEndpoints } from '@/housing/client/woningEndpoints';
import { writeRegistration } from '@/housing/client/writeOutcome';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { useProjectOfferRegistrations } from '@/offers/offerQueries';

/** The home seeker's registration for a project: null without one, undefined while nobody knows. */
export const useProjectRegistration = (projectId: number) => {
  const query = useProjectOfferRegistrations();
  const { currentData: known } = query;
  // Without the check on known, a list that is still loading would read as null, so as not
  // registered.
  return { ...query, data: known && (known.find((one) => one.projectId === projectId) ?? null) };
};

interface RegistrationChange {
  projectId: number;
  /** Whether the home seeker is registered afterwards. */
  isRegistered: boolean;
  send: () => PromiseLike<{ error?: unknown }>;
  tell: (outcome: Outcome<void>, isHere: boolean) => void;
}

/** Registers for a project, or ends that. */
export const useChangeRegistration = ({ projectId, isRegistered, send, tell }: RegistrationChange) => {
  const dispatch = useAppDispatch();
  const { zoekendeId, language } = useZoekendeArguments();
  const lookUp = async () => {
    const { getProjectOfferRegistrations } = woningEndpoints.endpoints;
    // The cached list may predate the change, so it is fetched anew, without a subscription that
    // would keep it in the cache.
    const options = { forceRefetch: true, subscribe: false };
    const held = await dispatch(
      getProjectOfferRegistrations.initiate({ zoekendeId, language }, options),
    ).unwrap();
    // Works both ways: after ending a registration the project is absent, and false === false
    // counts as arrived.
    return { hasArrived: held.some((registration) => registration.projectId === projectId) === isRegistered };
  };
  return useChange<void, void>({
    send,
    lookUp,
    tell: (outcome, isHere) => {
      // The store is written first, so that the caller's tell already finds the new state there.
      if (outcome.state === 'done') dispatch(writeRegistration(projectId, isRegistered));
      tell(outcome, isHere);
    },
  });
};
