/**
 * An address that may stand in a link. Addresses come from editors and back ends, and one that runs a script
 * would do so with the app's rights; telephone, mail, relative and app addresses pass. An empty one would load
 * the page again.
 */
export const safeLink = (address?: string): string | undefined => {
  // Browsers skip white space and control characters when they read the scheme.
  const bare = [...(address ?? '')].filter((character) => character > ' ').join('');
  return !bare || /^(javascript|vbscript|data):/i.test(bare) ? undefined : address;
};
