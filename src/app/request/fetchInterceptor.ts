import { useEffect } from 'react';

type ResponseHandler = (response: Response) => void;

const handlers = new Set<ResponseHandler>();

/** Tells of a request that has failed for good and leaves nothing to show. */
export const reportFailure = (response: Response) => {
  for (const handle of handlers) handle(response);
};

/** Gives the function that ends it. */
export const observeFailures = (handler: ResponseHandler) => {
  // A function of its own: two callers may hand in the same handler.
  const handle: ResponseHandler = (response) => handler(response);
  handlers.add(handle);
  return () => {
    handlers.delete(handle);
  };
};

/** Shows the handler the last response to each request that has failed for good while the caller is mounted. */
export const useFetchErrorInterceptor = (handler: ResponseHandler) =>
  useEffect(() => observeFailures(handler), [handler]);
