import type { FetchBaseQueryMeta } from '@reduxjs/toolkit/query';
import { apiSlice } from './apiSlice';

export interface DownloadedDocument {
  fileName: string;
  data: Blob;
}

/** The back end's documents are PDFs, and a phone opens a file by its name. */
const UNNAMED = 'document.pdf';

const decode = (name: string) => {
  try {
    return decodeURIComponent(name);
  } catch {
    return undefined;
  }
};

/** The name in a "content-disposition" header; the encoded one can hold more letters and goes first. */
export const getFileName = (disposition: string) => {
  const [, encoded] = disposition.match(/filename\*\s*=\s*[\w-]+'[^']*'([^;\s]+)/i) ?? [];
  const [, quoted, bare] = disposition.match(/filename\s*=\s*(?:"((?:\\.|[^"\\])*)"|([^;\s]+))/i) ?? [];
  return (encoded && decode(encoded)) || quoted?.replace(/\\(.)/g, '$1') || bare || UNNAMED;
};

/** In ms: scans of many pages take their time on a slow connection. */
const DOWNLOAD_TIMEOUT = 300_000;

const download = (url: string) => ({
  url,
  timeout: DOWNLOAD_TIMEOUT,
  // A refusal is told in JSON, as everywhere.
  responseHandler: async (response: Response): Promise<unknown> => {
    if (response.ok) return response.blob();
    const text = await response.text();
    return text ? JSON.parse(text) : null;
  },
});

const toDocument = (data: Blob, meta: FetchBaseQueryMeta | undefined): DownloadedDocument => ({
  fileName: getFileName(meta?.response?.headers.get('content-disposition') ?? ''),
  data,
});

export const documentEndpoints = apiSlice.injectEndpoints({
  endpoints: (builder) => ({
    downloadPersoonDocument: builder.mutation<
      DownloadedDocument,
      { persoonId: number | string; documentId: number | string }
    >({
      query: ({ persoonId, documentId }) =>
        download(`/persoon/${encodeURIComponent(persoonId)}/document/${encodeURIComponent(documentId)}`),
      transformResponse: toDocument,
    }),
    downloadZoekendeDocument: builder.mutation<
      DownloadedDocument,
      { zoekendeId: number; documentId: number | string }
    >({
      query: ({ zoekendeId, documentId }) =>
        download(`/zoekenden/${zoekendeId}/documenten/${encodeURIComponent(documentId)}`),
      transformResponse: toDocument,
    }),
  }),
});
