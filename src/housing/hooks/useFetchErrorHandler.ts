import { useCallback } from 'react';
import { FatalEndpointRegistrationService } from '@/app/request/fatalEndpoints';
import { useAppDispatch } from '@/app/store/hooks';
import { setFetchInterceptorError } from '@/app/store/sections/fetchInterceptorError';

/**
 * What stands between the app and a back end that is down answers in its own way, not always with a 5xx.
 * Scripts can read this header only where the back end exposes it.
 */
const isFromBackEnd = ({ headers }: Response) => {
  const allowed = headers.get('access-control-allow-origin');
  return allowed === null || ['*', window.location.origin].includes(allowed);
};

const isFatal = (response: Response) =>
  FatalEndpointRegistrationService.endpoints.some((url) => response.url.includes(url)) &&
  ((response.status >= 500 && response.status < 600) || !isFromBackEnd(response));

/** Shows the error page when a request fails that the app can't do without. */
export const useFetchErrorHandler = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (response: Response) => {
      if (!isFatal(response)) return;
      const { url, status } = response;
      dispatch(setFetchInterceptorError({ error: true, response: { url, status } }));
    },
    [dispatch],
  );
};
