import { useState } from 'react';
import { type Outcome, useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { woningEndpoints } from '@/housing/client/woningEndpoints';
import { useAnswerFor } from '@/housing/hooks/useAnswerFor';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { useProjectOfferRegistrations } from '@/offers/offerQueries';

/** The home seeker's registration for a project: null without one, undefined while nobody knows. */
export const useProjectRegistration = (projectId: number) => {
  const { zoekendeId } = useZoekendeArguments();
  const { data, ...query } = useAnswerFor(zoekendeId, useProjectOfferRegistrations());
  const [isRegistered, setRegistered] = useState<boolean>();
  const registration = data && (data.find((one) => one.projectId === projectId) ?? null);
  // After a change here the list is asked again. Until it has come it tells what no longer holds.
  const isOutdated = isRegistered === !registration && (query.isFetching || query.isError);
  return { ...query, data: isOutdated ? undefined : registration, setRegistered };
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
    const options = { forceRefetch: true, subscribe: false };
    const held = await dispatch(
      getProjectOfferRegistrations.initiate({ zoekendeId, language }, options),
    ).unwrap();
    return { hasArrived: held.some((registration) => registration.projectId === projectId) === isRegistered };
  };
  return useChange<void, void>({ send, lookUp, tell });
};
