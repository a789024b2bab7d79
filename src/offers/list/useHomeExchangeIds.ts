import { useGetBeschikbaarVoorWoningruilQuery } from '@/housing/client/woningEndpoints';
import { useZoekende } from '@/housing/hooks/useZoekende';

const none: number[] = [];

/** The dwellings whose tenants and the home seeker could take each other's. */
export const useHomeExchangeIds = (skip = false) => {
  const id = useZoekende().data?.id;
  const { currentData } = useGetBeschikbaarVoorWoningruilQuery({ id: id ?? 0 }, { skip: skip || !id });
  return currentData?.woningIds ?? none;
};
