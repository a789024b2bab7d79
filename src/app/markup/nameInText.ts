/** The id that an element of a text from outside has in the page, or the ids of several: none of the app's own is called so. */
export const toNameInText = (names: string) => names.replace(/(^#?|\s)(?=\S)/g, '$&user-content-');
