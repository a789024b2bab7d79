/*
 * Runs the knowledge base in a browser against a served test portal, from the stored settings to
 * what is on screen. show renders KnowledgeBaseContent with the given settings; requests starts
 * afresh for each test and records the addresses asked for, from which requestsFor picks those of
 * one action. The tests cover opening nodes level by level, the display settings, and the retry
 * after a failure.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import type { ContentElement } from '@/app/content/contentItem';
import { createPortalStore, PortalTestApp, servePortal } from '@/shell/testing/PortalTestApp';
import { KnowledgeBaseContent } from './KnowledgeBaseContent';

const show = (content: object, language?: string) =>
  render(
    <PortalTestApp store={createPortalStore()} language={language}>
      <KnowledgeBaseContent element={{ type: 'plugin', data: { settings: { content } } } as ContentElement} />
    </PortalTestApp>,
  );

let requests: URL[];
beforeEach(() => {
  requests = servePortal();
});

const requestsFor = (action: string) =>
  requests.map(({ searchParams }) => searchParams).filter((query) => query.get('action') === action);

test('opens nodes in place two levels deep and deeper ones in a drawer, each loaded when it is opened', async () => {
  const isLoaded = vi.fn();
  document.addEventListener('kb:content:loaded', isLoaded);
  const { getByText } = await show({ startNodeUid: '1', showContentTitle: '1' }, 'nl');
  await expect.element(getByText('Veelgestelde vragen')).toBeVisible();
  expect(requestsFor('nodes').map(String)).toEqual([
    'type=1611744861&action=nodes&nodes=1&customer=Website&token=&language=0',
  ]);
  // The view is logged by an effect once the node has arrived, so rerenders add nothing.
  expect(requestsFor('logNodeView').map((query) => query.get('nodeId'))).toEqual(['1']);
  expect(isLoaded).toHaveBeenCalledOnce();

  await getByText('Inschrijven').click();
  await getByText('Wat kost inschrijven?').click();
  await getByText('Hoe betaal ik?').click();
  const answer = page.getByText('Betaal met iDEAL of geef ons een machtiging.');
  await expect.element(answer).toBeVisible();
  // 2 and 21 opened in accordions and 211 in the drawer; the order shows that none was fetched
  // ahead of its click.
  expect(requestsFor('nodes').map((query) => query.get('nodes'))).toEqual(['1', '2', '21', '211']);

  // The answer slides away with the drawer, and only then goes.
  const textAtEnd = new Promise((resolve) => {
    // Capturing on the window comes before the drawer's own listener, which clears the node, so
    // the text is read while it is still there.
    const options = { capture: true, once: true };
    window.addEventListener(
      'voxDrawerHidden',
      ({ target }) => resolve((target as Element).textContent),
      options,
    );
  });
  // Plays the hardware back button: register calls a handler at once, whatever its priority, and
  // that hides the drawer.
  document.dispatchEvent(
    new CustomEvent('ionBackButton', {
      detail: { register: (_: number, goBack: () => void) => goBack() },
    }),
  );
  expect(await textAtEnd).toContain('Betaal met iDEAL');
  await expect.element(answer).not.toBeInTheDocument();
});

// In the first row a missing setting parses to NaN and counts as off: no title, but nothing else
// is hidden.
test.each([
  [{}, false, true, true],
  [{ showContentTitle: '1', hideMenuStartNode: '1' }, false, false, true],
  [{ showContentTitle: '1', hideMenuSubNodes: '1' }, true, true, false],
])('with %o shows title %s, answer %s, nodes below %s', async (settings, title, answer, subnodes) => {
  const { container } = await show({ startNodeUid: '1', ...settings }, 'en');
  // Waits for either text, as the second and third rows each hide one of them.
  await expect.poll(() => container.textContent).toMatch(/Choose a subject|Registering/);
  const isShown = (text: string) => container.textContent?.includes(text);
  expect([
    isShown('Frequently asked questions'),
    isShown('Choose a subject'),
    isShown('Registering'),
  ]).toEqual([title, answer, subnodes]);
});

test('a node that failed is asked for again, in Dutch for languages that the portal does not speak', async () => {
  const { getByRole } = await show({ startNodeUid: '404' }, 'fi');
  const retry = getByRole('button', { name: 'Probeer opnieuw' });
  await expect.element(retry).toBeVisible();
  // Emptied in place, so the same array goes on recording and the requests before the click do not
  // count.
  requests.length = 0;
  await retry.click();
  await expect.poll(() => requestsFor('nodes').length).toBeGreaterThan(0);
  // 0 is Dutch in the provider's table, and also the query's default for a language without a
  // number.
  expect(requestsFor('nodes').at(-1)?.get('language')).toBe('0');
});
