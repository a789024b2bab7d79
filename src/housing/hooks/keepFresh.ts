/** For queries of what can change on the server: they ask again when the user or the network comes back. */
export const keepFresh = { refetchOnFocus: true, refetchOnReconnect: true };
