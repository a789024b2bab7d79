/*
 * Lets components that load portal content run in a browser test without a server. A store is
 * filled with generated content, `fetch` is replaced by a stub that answers for the portal's
 * origin, and the wrapper points the content base URL at that same origin. A test has to call
 * `servePortal` before it renders, or the first requests go to the real network.
 */
import type { ReactNode } from 'react';
import { vi } from 'vitest';
import type { PortalContent } from '@/app/content/contentItem';
import { setContent } from '@/app/content/contentSlice';
import { SlugRouteProvider, type SlugRoutes } from '@/app/content/slugRoutes';
import { CustomerRootProvider } from '@/kits/core/CustomerRootProvider';
import { contentApi } from '@/kits/core/contentApi';
import { kitStore } from '@/kits/core/kitStore';
import { createContent } from '../../../services/portal/content';
import { findNodes } from '../../../services/portal/knowledgeBase';
import { createTestStore, portal, TestApp } from './TestApp';

export const outside = 'https://outside.example';

export const createPortalStore = () => {
  const store = createTestStore();
  const { content, structure } = createContent(portal, outside);
  store.dispatch(setContent(content as unknown as PortalContent, structure));
  return store;
};

/**
 * Taken before any spy is set: calling `window.fetch` from inside the stub would call the stub
 * again without end.
 */
const realFetch = window.fetch.bind(window);

/** Answers as the portal does, and gives the requests it got. */
export const servePortal = ({ googleTranslate = '0' } = {}) => {
  // The store is shared between tests, and answers cached by an earlier one would keep requests
  // from being made.
  kitStore.dispatch(contentApi.util.resetApiState());
  const requests: URL[] = [];
  vi.spyOn(window, 'fetch').mockImplementation(async (input, settings) => {
    const { url: address } = new Request(input, settings);
    const url = new URL(address);
    if (url.origin !== portal) return realFetch(input, settings);
    requests.push(url);
    const { action, nodes = '', language = '0' } = Object.fromEntries(url.searchParams);
    if (url.pathname.endsWith('settings.json')) {
      return Response.json({ tx_norvositepackage: { googleTranslate } });
    }
    if (action !== 'nodes') return Response.json({});
    return Response.json(findNodes(nodes.split(',').map(Number), Number(language), outside));
  });
  // The stub goes on filling this same array, so a test can read it after later requests too.
  return requests;
};

interface PortalTestAppProps {
  store: ReturnType<typeof createTestStore>;
  language?: string;
  routes?: SlugRoutes;
  children: ReactNode;
}

/** What surrounds the portal's content in the app. */
export const PortalTestApp = ({ store, language = 'nl', routes = {}, children }: PortalTestAppProps) => (
  <CustomerRootProvider
    config={{ contentBaseUrl: portal }}
    auth={{ tokens: {} }}
    language={language}
    viewport="app"
    skipSnackbarProvider
  >
    <TestApp store={store}>
      <SlugRouteProvider list={routes}>{children}</SlugRouteProvider>
    </TestApp>
  </CustomerRootProvider>
);
