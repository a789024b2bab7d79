/*
 * Gives access to two configurations: a general one, which has fixed values to fall back on, and
 * one for the home seeker, which is undefined until it is there.
 */
import { type QabConfiguration, useGetQabConfigurationQuery } from '@/housing/client/configurationApiSlice';
import { useGetZoekendeConfigurationQuery } from '@/housing/client/zoekendeEndpoints';
import { after } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';

/** Holds until the back end has told its own. */
const configuration: QabConfiguration = {
  isAanvrager2Enabled: true,
  isMeeverhuizersEnabled: true,
  isNorvoConversationalEnabled: false,
  isValidatieMijnOverheidBsnEnabled: false,
};

/**
 * currentData is empty during the first load and after a first request that failed, so callers get
 * a complete configuration in those cases too.
 */
export const useConfiguration = () => useGetQabConfigurationQuery().currentData ?? configuration;

export const useZoekendeConfigurationQuery = () => {
  // Splits what the shared hook returns: skip is an option of the query, required goes to after,
  // and the rest is the argument of the request.
  const { skip, required, ...query } = useZoekendeArguments();
  const options = { skip, ...keepFresh };
  return after(required, useGetZoekendeConfigurationQuery(query, options));
};

/** What this home seeker may do. */
export const useZoekendeConfiguration = () => useZoekendeConfigurationQuery().currentData;
