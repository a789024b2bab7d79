/** A part of an address without its percent-escapes. One with a "%" that begins none stays as it is. */
export const decodeEscapes = <Part extends string | undefined>(part: Part): Part | string => {
  try {
    return part && decodeURIComponent(part);
  } catch {
    return part;
  }
};
