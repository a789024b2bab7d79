import { createAction, type SerializedError } from '@reduxjs/toolkit';
import type { BaseQueryApi, FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { getQyConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { baseQueryWithReauth } from '@/app/request/baseQueryWithReauth';
import { reportFailure } from '@/app/request/fetchInterceptor';
import { isRefusal } from '@/app/request/isAnswer';
import { type AppBaseQuery, makeBaseQuery } from '@/app/request/makeBaseQuery';
import { staggeredBaseQuery } from '@/app/request/staggeredBaseQuery';
import { Translatable } from '@/app/request/translatable';
import { userLogout } from '@/app/session/userSlice';
import type { RootState } from '@/app/store/store';
import { languageMapping } from '@/app/text/serviceLocales';
import { switchToZoekende } from '../switchToZoekende';

export const TOKEN_PATH = '/oauth/token';
export const CLIENT_ID = 'tqe';

const REGISTRATION_ENDED = 'An authentication exception occurred.';
const REGISTRATION_ENDED_PATH = '/inschrijving-verlopen';

/** What the back end says when it refuses. */
export interface ErrorBody {
  errors?: { code?: string }[];
  message?: string;
  /** Added by the client: the text for the user. */
  translatable?: Translatable;
}

const bodyOf = (error: FetchBaseQueryError | undefined): ErrorBody | undefined =>
  typeof error?.data === 'object' && error.data !== null ? error.data : undefined;

const baseQuery = makeBaseQuery({
  getBaseUrl: () => `${getQyConfig().qabEndpoint}/v1`,
  prepareHeaders: (headers, { arg, type, getState }) => {
    if (type === 'mutation') {
      const language = languageMapping[(getState() as RootState).language.language];
      if (language) headers.set('Accept-Language', language);
    }
    const [zoekendeId] = switchToZoekende();
    // A request that names the header, even without a value, speaks for itself.
    const ownHeaders = (typeof arg === 'object' && arg.headers) || {};
    if (zoekendeId && !('X-Switch-User' in ownHeaders)) {
      headers.set('X-Switch-User', `zoekende:${zoekendeId}`);
    }
  },
});

const reauthQuery = baseQueryWithReauth(baseQuery, {
  shouldReauth: ({ error, meta }) => error?.status === 401 && !meta?.request.url.endsWith(TOKEN_PATH),
  getFetchArgs: (refreshToken) => ({
    url: TOKEN_PATH,
    method: 'POST',
    body: { client_id: CLIENT_ID, grant_type: 'refresh_token', refresh_token: refreshToken },
  }),
  mapData: (answer) => {
    const { access_token = null, refresh_token = null } = answer as Record<string, string>;
    return { authToken: access_token, refreshToken: refresh_token };
  },
  onError: ({ dispatch }) => dispatch(userLogout()),
});

/** Whether the back end has refused who is no home seeker any more. */
export const isRegistrationEnded = (error: FetchBaseQueryError | SerializedError | undefined) =>
  !!error && 'status' in error && error.status === 401 && bodyOf(error)?.message === REGISTRATION_ENDED;

export const registrationEnded = createAction('housing/registrationEnded');

/** A registration that has ended is refused like an expired token, fresh tokens or not. */
const inschrijvingQuery: AppBaseQuery = async (args, api, extraOptions) => {
  const result = await reauthQuery(args, api, extraOptions);
  if (isRegistrationEnded(result.error) && historyRef.current.location.pathname !== REGISTRATION_ENDED_PATH) {
    api.dispatch(registrationEnded());
    historyRef.current.push(REGISTRATION_ENDED_PATH);
  }
  return result;
};

const staggeredQuery = staggeredBaseQuery(inschrijvingQuery, ({ status }) =>
  [401, 403, 404, 410, 422].includes(Number(status)),
);

/** An answer that lacks what its readers can't do without would break their pages. */
const completeQuery: AppBaseQuery = async (args, api, extraOptions) => {
  const result = await staggeredQuery(args, api, extraOptions);
  const { requires } = extraOptions ?? {};
  if (result.error || !requires) return result;
  const answer = result.data as Record<string, unknown> | null;
  const missing = answer
    ? requires.filter((member) => answer[member] === undefined || answer[member] === null)
    : ['everything'];
  if (missing.length === 0) return result;
  const error = `The answer to ${api.endpoint} lacks ${missing.join(', ')}`;
  console.error(error);
  return { error: { status: 'CUSTOM_ERROR', error, data: result.data }, meta: result.meta };
};

/** How many changes may have reached the back end. */
let changeCount = 0;

const isChange = (args: Parameters<AppBaseQuery>[0], { type }: BaseQueryApi) =>
  type === 'mutation' && typeof args === 'object' && (args.method ?? 'GET') !== 'GET';

/** An answer that a change has overtaken may tell what held before: it is asked for again. */
const currentQuery: AppBaseQuery = async (args, api, extraOptions) => {
  const countBefore = changeCount;
  const result = await completeQuery(args, api, extraOptions);
  if (isChange(args, api)) {
    if (!isRefusal(result.error)) changeCount++;
    return result;
  }
  const isOvertaken = api.type === 'query' && !result.error && changeCount !== countBefore;
  return isOvertaken && !api.signal.aborted ? currentQuery(args, api, extraOptions) : result;
};

/** Whether a query failed that has brought nothing yet: then there is nothing left to show. */
const leavesNothing = ({ queryCacheKey = '', getState }: BaseQueryApi) => {
  const { api } = getState() as { api?: { queries: Record<string, { data?: unknown } | undefined> } };
  return api?.queries[queryCacheKey]?.data === undefined;
};

const translateError = ({ errors, message }: ErrorBody) => {
  const code = errors?.[0]?.code;
  if (code) return new Translatable(`error_${code.toLowerCase()}`);
  return message ? new Translatable(message.toLowerCase()) : undefined;
};

/** Sends a request to the housing back end or the offer search; errors come with a text for the user. */
export const extendedQuery: AppBaseQuery = async (args, api, extraOptions) => {
  const result = await currentQuery(args, api, extraOptions);
  if (result.error && result.meta?.response && leavesNothing(api)) reportFailure(result.meta.response);
  const body = bodyOf(result.error);
  const translatable = body && translateError(body);
  if (!result.error || !translatable) return result;
  return { ...result, error: { ...result.error, data: { ...body, translatable } } as FetchBaseQueryError };
};
