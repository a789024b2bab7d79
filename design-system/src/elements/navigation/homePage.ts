/** Where a logo leads: the page says it once for all of them, else it is the beginning of the site. */
export const getHomePage = () => (globalThis as { voxHomePage?: string }).voxHomePage ?? '/';
