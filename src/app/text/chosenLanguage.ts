import { phoneText } from '@/app/storage/phoneText';

/** The language that the user has chosen for the app; without a choice the phone's own goes. */
export const ChosenLanguage = phoneText('language');
