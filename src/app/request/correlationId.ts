interface Diagnostics {
  ombrit?: { log?: { correlationId?: string } };
}

/** The id by which the hosting page follows its requests through the back ends. */
export const getPageCorrelationId = () => (globalThis as Diagnostics).ombrit?.log?.correlationId;
