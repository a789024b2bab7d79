import { getConfig } from '@/app/config/config';
import { observedFetch } from '@/app/request/fetchInterceptor';
import type { PortalContent, Structure } from './contentItem';

interface ContentQuery {
  version: string;
  namespace: string;
  path?: string;
}

/** Longer than a slow connection needs; without an end the app would wait for good behind its splash screen. */
const PATIENCE = 30_000;

const request = async <Answer>(
  action: string,
  { version, namespace, path }: ContentQuery,
): Promise<Answer> => {
  const query = new URLSearchParams({ version, namespace, ...(path && { path }) });
  const response = await observedFetch(
    `${getConfig().endpoint}/portal/core/frontend/${action}/format/json?${query}`,
    { signal: AbortSignal.timeout(PATIENCE) },
  );
  if (!response.ok) throw new Error(`The portal answered ${action} with status ${response.status}`);
  return response.json();
};

/** The content that the customer keeps in its portal. */
export const DataService = {
  getContent: (query: ContentQuery) => request<{ content?: PortalContent }>('getcontent', query),
  getStructure: (query: ContentQuery) => request<{ structure?: Structure }>('getstructure', query),
};
