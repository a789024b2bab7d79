/**
 * For an API client: what has no answer yet is asked for again when the network is back. An answer would be too from
 * this age on; with `true`, long lists that no page shows at that moment would be thrown away.
 */
export const askedWhenOnline = { refetchOnReconnect: Number.POSITIVE_INFINITY };
