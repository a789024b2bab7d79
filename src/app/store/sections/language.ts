import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface LanguageState {
  language: string;
  status: 'pending' | 'fulfilled' | 'rejected';
  /** The language that pages are translated to, when the user chose one. */
  googleTranslateLanguage?: string;
}

export const languageSlice = createSlice({
  name: 'language',
  initialState: { language: 'nl', status: 'fulfilled' } as LanguageState,
  reducers: {
    setGoogleTranslateLanguage: (state, { payload }: PayloadAction<string | undefined>) => {
      state.googleTranslateLanguage = payload;
    },
  },
  selectors: {
    selectGoogleTranslateLanguage: (state) => state.googleTranslateLanguage,
  },
});

export const { setGoogleTranslateLanguage } = languageSlice.actions;
export const { selectGoogleTranslateLanguage } = languageSlice.selectors;
