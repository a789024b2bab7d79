/*
 * Fetches the project registrations of the home seeker, and picks out the one for a single
 * project.
 */
import { useGetProjectOfferRegistrationsQuery } from '@/housing/client/woningEndpoints';
import { useZoekendeQuery } from '@/housing/hooks/useZoekendeQuery';

/** The projects that the home seeker has registered for. */
export const useProjectOfferRegistrations = () =>
  useZoekendeQuery(useGetProjectOfferRegistrationsQuery, ({ id }, language) => ({
    zoekendeId: id,
    language,
  }));

/**
 * Uses the full list, not a request of its own. The data is null both before the list is there and
 * when no registration matches.
 */
export const useProjectOfferRegistration = (projectOfferId: number) => {
  const registrations = useProjectOfferRegistrations();
  return {
    ...registrations,
    data: registrations.data?.find(({ projectId }) => projectId === projectOfferId) ?? null,
  };
};
