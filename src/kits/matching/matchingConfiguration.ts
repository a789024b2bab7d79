/*
 * Keeps the back-end addresses and the home seeker's id as a section of the kits' store. Importing
 * the module adds the section with its initial values, and `configure` fills it later. The API
 * clients are given its selectors instead of fixed values.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { addKitSection } from '../core/kitStore';

export interface MatchingConfigurationState {
  portalUrl: string;
  /** The housing back end. */
  qabUrl: string;
  /**
   * Ends up in the `X-Switch-User` header when `enableSwitchUser` is on: 7 becomes `zoekende:7`.
   */
  zoekendeId: string | number | null;
  /** Whether an employee looks along with the home seeker. */
  enableSwitchUser: boolean;
}

const initialState: MatchingConfigurationState = {
  portalUrl: '',
  qabUrl: '',
  zoekendeId: null,
  enableSwitchUser: false,
};

const matchingConfigurationSlice = createSlice({
  name: 'matchingConfiguration',
  initialState,
  reducers: {
    // A shallow merge: a key that is left out keeps its value, but a key present as undefined
    // overwrites it.
    configure: (state, { payload }: PayloadAction<Partial<MatchingConfigurationState>>) => ({
      ...state,
      ...payload,
    }),
  },
  selectors: {
    selectPortalUrl: ({ portalUrl }) => portalUrl,
    selectQabUrl: ({ qabUrl }) => qabUrl,
    selectZoekendeId: ({ zoekendeId }) => zoekendeId,
    selectEnableSwitchUser: ({ enableSwitchUser }) => enableSwitchUser,
  },
});

declare module '../core/kitStore' {
  interface KitSections extends WithSlice<typeof matchingConfigurationSlice> {}
}
addKitSection(matchingConfigurationSlice);

export const { configure } = matchingConfigurationSlice.actions;
export const { selectPortalUrl, selectQabUrl, selectZoekendeId, selectEnableSwitchUser } =
  matchingConfigurationSlice.selectors;
