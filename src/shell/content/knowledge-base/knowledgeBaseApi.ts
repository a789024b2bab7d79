import { contentApi } from '@/kits/core/contentApi';

export interface KnowledgeBaseNodeRecord {
  uid: number;
  title: string;
  /** The first entry is the node's answer. */
  content: { html: string }[];
  /** One with an external link leads there; it has no node. */
  subnodes: { uid: number; title: string; externalLink?: string | null }[];
}

const KNOWLEDGE_BASE = 1611744861;

interface Requester {
  customerUid?: string;
  token?: string;
}

const knowledgeBaseApi = contentApi.injectEndpoints({
  endpoints: (build) => ({
    getNodes: build.query<KnowledgeBaseNodeRecord[], Requester & { nodeUids: number[]; language?: number }>({
      query: ({ nodeUids, customerUid = '', token = '', language = 0 }) => ({
        url: '/',
        params: {
          type: KNOWLEDGE_BASE,
          action: 'nodes',
          nodes: nodeUids.join(','),
          customer: customerUid,
          token,
          language,
        },
      }),
    }),
    logNodeView: build.mutation<unknown, Requester & { nodeUid: number }>({
      query: ({ nodeUid, customerUid = '', token = '' }) => ({
        url: '/',
        params: {
          type: KNOWLEDGE_BASE,
          action: 'logNodeView',
          nodeId: nodeUid,
          customer: customerUid,
          token,
        },
      }),
      // A view may have been counted, though no answer came.
      extraOptions: { maxRetries: 0 },
    }),
  }),
});

export const { useGetNodesQuery, useLogNodeViewMutation } = knowledgeBaseApi;
