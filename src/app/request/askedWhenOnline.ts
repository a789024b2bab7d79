/**
 * For an API client: what has no answer yet is asked for again when the network is back. The number is the age from
 * which answers are too: none gets that old, and long lists that no page shows just then are kept.
 */
export const askedWhenOnline = { refetchOnReconnect: Number.POSITIVE_INFINITY };
