import { type QabConfiguration, useGetQabConfigurationQuery } from '@/housing/client/configurationApiSlice';
import { useGetZoekendeConfigurationQuery } from '@/housing/client/zoekendeEndpoints';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';

/** Holds until the back end has told its own. */
const configuration: QabConfiguration = {
  isAanvrager2Enabled: true,
  isMeeverhuizersEnabled: true,
  isNorvoConversationalEnabled: false,
  isValidatieMijnOverheidBsnEnabled: false,
};

export const useConfiguration = () => useGetQabConfigurationQuery().currentData ?? configuration;

/** What this home seeker may do. */
export const useZoekendeConfiguration = () => {
  const { skip, ...query } = useZoekendeArguments();
  return useGetZoekendeConfigurationQuery(query, { skip, refetchOnFocus: true, refetchOnReconnect: true })
    .currentData;
};
