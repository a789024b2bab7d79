/** What screens remember until the app closes. Losing it, where a browser stores nothing, is not worth an error. */
export const SessionStorageService = {
  get(key: string) {
    try {
      return sessionStorage.getItem(key);
    } catch {
      return null;
    }
  },

  set(key: string, text: string) {
    try {
      sessionStorage.setItem(key, text);
    } catch {}
  },

  clear() {
    try {
      sessionStorage.clear();
    } catch {}
  },
};
