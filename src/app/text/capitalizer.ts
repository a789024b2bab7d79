/** The text with its first character in upper case. */
export const capitalizer = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
