import { storedText } from '@/app/storage/storedText';

/** The language that the user has chosen for the app; without a choice the phone's own goes. */
export const ChosenLanguage = storedText('language');
