/** For a text that is shown as markup: its values are none, they show as they were typed. */
export const asMarkup = { interpolation: { escapeValue: true } };
