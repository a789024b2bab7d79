/*
 * Keeps the base addresses that the kits learn while running. The state starts without keys, which
 * is how a reader can tell that nothing has been configured yet.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface CustomerConfigurationState {
  /** The customer's portal. */
  contentBaseUrl?: string;
  processBaseUrl?: string;
}

export const customerConfigurationSlice = createSlice({
  name: 'customerConfiguration',
  initialState: {} as CustomerConfigurationState,
  reducers: {
    // Merges, so a key that is left out keeps its value, while one given as undefined overwrites
    // it.
    configure: (state, { payload }: PayloadAction<CustomerConfigurationState>) => ({ ...state, ...payload }),
  },
  selectors: {
    // Gives the state object itself, so its reference changes only when the state does.
    selectConfigurationState: (state) => state,
    selectContentBaseUrl: ({ contentBaseUrl }) => contentBaseUrl,
    selectProcessBaseUrl: ({ processBaseUrl }) => processBaseUrl,
  },
});

export const { configure } = customerConfigurationSlice.actions;
export const { selectConfigurationState, selectContentBaseUrl, selectProcessBaseUrl } =
  customerConfigurationSlice.selectors;
