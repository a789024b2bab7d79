/** English alone means American dates, in which 1/6 is a day in January. */
export const dateLocale = (language: string | undefined) => (language === 'en' ? 'en-GB' : language);
