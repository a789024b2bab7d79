import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { rootReducer } from '@/app/store/rootReducer';
import { isIban } from './iban';

export interface BankDetails {
  iban: string;
  accountHolder: string;
  /** Left for later. */
  isSkipped: boolean;
}

const none: BankDetails = { iban: '', accountHolder: '', isSkipped: false };

/**
 * What was typed for each offer made, until it is sent. In memory only: a logout clears it, and it is never written to
 * the phone.
 */
const bankDetailsSlice = createSlice({
  name: 'bankDetails',
  initialState: {} as Record<number, BankDetails>,
  reducers: {
    type: (state, { payload }: PayloadAction<{ aanbiedingId: number; changes: Partial<BankDetails> }>) => {
      const { aanbiedingId, changes } = payload;
      state[aanbiedingId] = { ...(state[aanbiedingId] ?? none), ...changes };
    },
    forget: (state, { payload: aanbiedingId }: PayloadAction<number>) => {
      delete state[aanbiedingId];
    },
  },
});

declare module '@/app/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof bankDetailsSlice> {}
}

const { selectSlice } = bankDetailsSlice.injectInto(rootReducer);
const { type, forget } = bankDetailsSlice.actions;

export const useBankDetails = (aanbiedingId: number) => {
  const dispatch = useAppDispatch();
  return {
    bankDetails: useAppSelector((state) => selectSlice(state)[aanbiedingId] ?? none),
    changeBankDetails: (changes: Partial<BankDetails>) => dispatch(type({ aanbiedingId, changes })),
    forgetBankDetails: () => dispatch(forget(aanbiedingId)),
  };
};

/** Whether the offer made can be accepted with these. */
export const areComplete = ({ iban, accountHolder, isSkipped }: BankDetails) =>
  isSkipped || (isIban(iban) && accountHolder.trim() !== '');
