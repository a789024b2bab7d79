/** The id that an element of a text from outside has in the page: none of the app's own is called so. */
export const toNameInText = (name: string) => `user-content-${name}`;
