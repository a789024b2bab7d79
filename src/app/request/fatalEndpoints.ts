const urls = new Map<string, string>();

/** Endpoints without which the app can't go on when the server fails. */
export const FatalEndpointRegistrationService = {
  /** Gives the address back, so that an endpoint registers where it builds it. */
  register({ name, url }: { name: string; url: string }) {
    urls.set(name, url);
    return url;
  },
  get: (name: string) => urls.get(name),
  get endpoints() {
    return [...urls.values()];
  },
};
