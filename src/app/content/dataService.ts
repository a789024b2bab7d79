import { getConfig } from '@/app/config/config';
import type { PortalContent, Structure } from './contentItem';

interface ContentQuery {
  version: string;
  namespace: string;
  path?: string;
}

/** Longer than a slow connection needs; without an end the app would wait for good behind its splash screen. */
const PATIENCE = 30_000;

const request = async (
  action: string,
  { version, namespace, path }: ContentQuery,
  endpoint: string,
): Promise<unknown> => {
  const query = new URLSearchParams({ version, namespace, ...(path && { path }) });
  const response = await fetch(`${endpoint}/portal/core/frontend/${action}/format/json?${query}`, {
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!response.ok) throw new Error(`The portal answered ${action} with status ${response.status}`);
  return response.json();
};

const ask = <Answer>(action: string, query: ContentQuery) => {
  const early = globalThis.window?.earlyAnswers;
  const answer = early?.get(action) ?? request(action, query, getConfig().endpoint);
  early?.delete(action);
  return answer as Promise<Answer>;
};

/** Starts the first requests while the app's files are still on their way. */
export const prefetchContent = (query: ContentQuery, endpoint: string) => {
  window.earlyAnswers = new Map();
  for (const action of ['getcontent', 'getstructure']) {
    const answer = request(action, query, endpoint);
    // Whoever takes the answer hears of a failure.
    answer.catch(() => {});
    window.earlyAnswers.set(action, answer);
  }
};

/** The content that the customer keeps in its portal. */
export const DataService = {
  getContent: (query: ContentQuery) => ask<{ content?: PortalContent }>('getcontent', query),
  getStructure: (query: ContentQuery) => ask<{ structure?: Structure }>('getstructure', query),
};
