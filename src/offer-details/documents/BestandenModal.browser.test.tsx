/*
 * Checks in a real browser that the modal with files disappears when another page opens, and
 * returns with its own page. The modal gets a fixed page location, while the shared history moves
 * on beneath it.
 */
import { createRef } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { historyRef } from '@/app/navigation/historyRef';
import { type PageLocation, PageLocationContext } from '@/app/navigation/pageLocation';
import { TestApp } from '@/shell/testing/TestApp';
import { BestandenModal } from './BestandenModal';

test('the files of an advert give way to a page that opens meanwhile', async () => {
  const { current: history } = historyRef;
  history.push('/offers/148');
  const modal = createRef<HTMLVoxModalElement>();
  await render(
    <TestApp>
      <PageLocationContext value={history.location as PageLocation}>
        <BestandenModal ref={modal} bestanden={[{ uri: '/plan.png', label: 'Plan' }]} titel="Bestanden" />
      </PageLocationContext>
    </TestApp>,
  );
  // Opened through the ref, the same way in for any owner of the modal.
  await modal.current!.show();
  const dialog = page.getByRole('dialog', { name: 'Bestanden' });
  await expect.element(dialog).toBeVisible();
  history.push('/track-reactions');
  await expect.element(dialog).not.toBeInTheDocument();
  // Back at the address of the modal, the dialog must reappear without a second call of show.
  history.replace('/offers/148');
  await expect.element(dialog).toBeVisible();
});
