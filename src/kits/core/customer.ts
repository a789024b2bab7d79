import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Where the kits are shown, and to whom. */
export interface Customer {
  viewport?: string;
  /** As the app's languages, and "nl-formal" for Dutch that says "u". */
  language?: string;
  customer?: string;
}

export const customerSlice = createSlice({
  name: 'customer',
  initialState: {} as Customer,
  reducers: {
    setCustomer: (_, { payload }: PayloadAction<Customer>) => ({
      ...payload,
      language: payload.language?.toLowerCase(),
    }),
  },
  selectors: {
    selectLanguage: ({ language }) => language,
    selectCustomer: ({ customer }) => customer,
  },
});

export const { setCustomer } = customerSlice.actions;
export const { selectLanguage, selectCustomer } = customerSlice.selectors;
