import { LoggingService } from '@/app/logging/loggingService';
import { languageMapping } from '@/app/text/serviceLocales';
import { formatTranslations } from './formatTranslations';
import { addAliases, type KeyTable, type StaticResources } from './staticResources';

export interface LoaderOptions {
  loadPath: string;
  requestOptions: { staticResources: StaticResources };
}

export type LoaderCallback = (
  error: string | null,
  answer: { status: number; data: KeyTable | undefined },
) => void;

/** The start waits for the portal's texts, but not for a portal that never answers. */
const patience = 10_000;

const keysWithOtherCapitals = ['inschrijfduur', 'jaar', 'person'];

/**
 * Keys that the portal writes with other capitals than the app; a full stop ends the back end's messages. Most keys are
 * asked for as they are written: "conditions" and "Conditions" are two texts, and a portal that has one of them leaves
 * the other to the app.
 */
const hasOtherCapitals = (key: string) =>
  keysWithOtherCapitals.includes(key.toLowerCase()) || /^error_|filtertitle$|_content$|\.$/i.test(key);

class LoadError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

const requestPortalTexts = async (address: string, language: string): Promise<KeyTable> => {
  const portalLocale = languageMapping[language];
  if (!portalLocale) {
    LoggingService.error(`portalLocale ${language} not supported`);
    throw new LoadError('Requested language not supported by portal translations', 400);
  }
  const response = await fetch(address, {
    headers: { 'Content-Type': 'application/json; charset=utf-8', 'X-Portal-Language': portalLocale },
    redirect: 'follow',
    referrerPolicy: 'no-referrer',
    signal: AbortSignal.timeout(patience),
  });
  if (!response.ok) {
    LoggingService.error(await response.text());
    throw new LoadError('Failed to fetch backend translations', response.status);
  }
  const { result } = (await response.json()) as { result?: unknown };
  return addAliases(formatTranslations(result), hasOtherCapitals);
};

const requestTable = async (resources: StaticResources, url: string): Promise<KeyTable> => {
  const [address = '', query] = url.split('?');
  const parameters = new URLSearchParams(query);
  const language = parameters.get('lng') ?? '';
  const namespace = parameters.get('ns') ?? '';
  if (namespace === 'portal') return requestPortalTexts(address, language);

  const load = resources[language]?.[namespace];
  if (!load) throw new LoadError('Non-portal translation namespace not found in static resources', 404);
  return load();
};

/** Loads the table of the language and namespace in the address, from the build or from the portal. */
export const requestLocales = async (
  options: LoaderOptions,
  url: string,
  _payload: unknown,
  callback: LoaderCallback,
) => {
  const [error, answer] = await requestTable(options.requestOptions.staticResources, url).then(
    (data) => [null, { status: 200, data }] as const,
    (reason: unknown) => {
      const failure =
        reason instanceof LoadError
          ? reason
          : new LoadError('Something went wrong whilst trying to load translations remotely', 500);
      return [failure.message, { status: failure.status, data: undefined }] as const;
    },
  );
  callback(error, answer);
};
