import { getFullName } from '../records/zoekende';
import { useZoekende } from './useZoekende';

/** The one or two people of the registration. */
export const usePersonNames = () => {
  const { data } = useZoekende();
  return [data?.aanvrager1, data?.aanvrager2].flatMap((aanvrager) =>
    aanvrager ? [getFullName(aanvrager.persoonsgegevens)] : [],
  );
};
