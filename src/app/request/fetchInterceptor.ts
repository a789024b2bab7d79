import { useEffect } from 'react';

type ResponseHandler = (response: Response) => void;

const handlers = new Set<ResponseHandler>();

/** The fetch of the app's own requests. */
export const observedFetch: typeof fetch = async (...request) => {
  const response = await fetch(...request);
  for (const handle of handlers) handle(response);
  return response;
};

/** Shows the handler every response to a request of the app while the caller is mounted. */
export const useFetchErrorInterceptor = (handler: ResponseHandler) => {
  useEffect(() => {
    // A function of its own: two callers may hand in the same handler.
    const handle: ResponseHandler = (response) => handler(response);
    handlers.add(handle);
    return () => {
      handlers.delete(handle);
    };
  }, [handler]);
};
