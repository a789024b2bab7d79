import { getCorrelationId } from './correlationId';
import { createKitApi } from './createKitApi';
import { selectAccessToken } from './customerAuth';
import { selectContentBaseUrl } from './customerConfiguration';
import { customerRefreshTokenQuery } from './customerTokenRefresh';
import { type KitResult, makeKitBaseQuery } from './kitBaseQuery';
import { withKitReauth } from './kitReauth';
import { addKitApi } from './kitStore';

/** There is no session at all: a fresh token would not help. */
const NO_SESSION = 1723115368;

/** The portal answers an expired token with status 400 and a code of its own. */
const isTokenExpired = ({ error }: KitResult) => {
  const data = error?.data;
  if (error?.status !== 400 || typeof data !== 'object' || data === null) return false;
  return 'errorCode' in data && data.errorCode !== NO_SESSION;
};

/** The portal as the logged-in user sees it. */
export const rynApi = createKitApi({
  reducerPath: 'ryn',
  baseQuery: withKitReauth(
    makeKitBaseQuery({
      getBaseUrl: selectContentBaseUrl,
      getSettings: (_, { customerAuth: { accessToken } }) => ({
        credentials: 'include',
        cache: 'no-store',
        headers: {
          'Content-Type': 'application/json',
          ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
          'X-Norvo-Correlation-Id': getCorrelationId(),
        },
      }),
    }),
    { selectAccessToken, shouldReauth: isTokenExpired, makeRefreshTokenQuery: customerRefreshTokenQuery },
  ),
  endpoints: (build) => ({
    getTranslations: build.query<Record<string, unknown>, { language: string }>({
      query: ({ language }) =>
        `/portal/rest/frontend/json/core/frontend/getjsontranslations?lang=${encodeURIComponent(language)}`,
    }),
  }),
});

addKitApi(rynApi);
