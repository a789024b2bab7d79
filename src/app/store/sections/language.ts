/*
 * Holds the app's language and the state of the latest switch. `changeLanguage` loads the texts,
 * then saves, logs and passes on the language, and the slice follows its three actions. The
 * language in the state changes only when the thunk is fulfilled, so a failed switch leaves the
 * old one standing.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { i18n } from 'i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import { ChosenLanguage } from '@/app/text/chosenLanguage';
import { keepOnLogout } from '../keptOnLogout';

export interface LanguageState {
  language: string;
  status: 'pending' | 'fulfilled' | 'rejected';
  /** The language that pages are translated to, when the user chose one. */
  googleTranslateLanguage?: string;
}

/** Switches all texts. The chat follows when it can: texts in two languages would be worse. */
export const changeLanguage = createAsyncThunk(
  'language/change',
  async ({
    newLanguage,
    i18nService,
  }: {
    newLanguage: string;
    /**
     * Just the two members in use, so a test can pass a small object.
     */
    i18nService: Pick<i18n, 'language' | 'changeLanguage'>;
  }) => {
    // Drops the variant: 'de-formal' gives 'de', and 'nl' stays 'nl'.
    const [language = newLanguage] = newLanguage.split('-');
    // The start only confirms the language that is there.
    const isChoice = newLanguage !== i18nService.language;
    // The comparison has to come before this call, which changes the service's language. When the
    // call fails, the thunk ends here and nothing is saved or logged.
    await i18nService.changeLanguage(language);
    if (isChoice) ChosenLanguage.save(language);
    FirebaseAnalyticsService.logEvent('LanguageSwitched', { newLanguage: language });
    // Not awaited, so a slow chat does not hold up the switch, and its failure does not reject the
    // thunk.
    SunshineConversationsService.setLanguage(language).catch((error) =>
      console.error('The chat did not change its language', error),
    );
    document.documentElement.lang = language;
    return language;
  },
);

export const languageSlice = createSlice({
  name: 'language',
  initialState: { language: 'nl', status: 'fulfilled' } as LanguageState,
  reducers: {
    setGoogleTranslateLanguage: (state, { payload }: PayloadAction<string | undefined>) => {
      state.googleTranslateLanguage = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(changeLanguage.pending, (state) => {
        state.status = 'pending';
      })
      .addCase(changeLanguage.fulfilled, (state, { payload }) => {
        state.status = 'fulfilled';
        state.language = payload;
      })
      .addCase(changeLanguage.rejected, (state) => {
        // The language is left alone, as it still names the texts on screen.
        state.status = 'rejected';
      });
  },
  selectors: {
    selectGoogleTranslateLanguage: (state) => state.googleTranslateLanguage,
  },
});
keepOnLogout(languageSlice);

export const { setGoogleTranslateLanguage } = languageSlice.actions;
export const { selectGoogleTranslateLanguage } = languageSlice.selectors;
