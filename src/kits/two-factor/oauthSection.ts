/*
 * Keeps one client id in the kit store, replaced through setClientId; the module declaration adds
 * the section's type to KitSections, and addKitSection registers the slice when the module loads.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { addKitSection } from '../core/kitStore';

const oauthSlice = createSlice({
  name: 'oauth',
  initialState: { clientId: '' },
  reducers: {
    setClientId: (state, { payload }: PayloadAction<string>) => {
      state.clientId = payload;
    },
  },
  selectors: { selectClientId: ({ clientId }) => clientId },
});

declare module '../core/kitStore' {
  interface KitSections extends WithSlice<typeof oauthSlice> {}
}
addKitSection(oauthSlice);

export const { setClientId } = oauthSlice.actions;
export const { selectClientId } = oauthSlice.selectors;
