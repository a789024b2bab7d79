/** For an API client: what has no answer yet is asked for again when the network is back. */
export const askedWhenOnline = { refetchOnReconnect: Number.POSITIVE_INFINITY };
