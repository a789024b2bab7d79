/*
 * Checks the menus and top tasks in a real browser, because rows, broken words and custom elements
 * need real layout. The tests render a component inside PortalTestApp with a new store, then read
 * the DOM, or click and look at the history and at a spy on window.open. What happens after a
 * delay is polled, the rest is asserted at once. The history object is shared by all tests in the
 * module.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { useMenuByIdQY } from '@/app/content/useMenu';
import { LoadingWaitGroupProvider } from '@/app/hooks/loadingWaitGroup';
import { historyRef } from '@/app/navigation/historyRef';
import { createPortalStore, outside, PortalTestApp } from '@/shell/testing/PortalTestApp';
import { DynamicKnowledgeBaseMenu } from './DynamicKnowledgeBaseMenu';
import { DynamicListMenu } from './DynamicListMenu';
import { DynamicTopTasks } from './DynamicTopTasks';

const history = historyRef.current;
/**
 * Gives the contact page a path of its own; a page without one opens by its id.
 */
const routes = { contact: { path: '/app/contact' } };

/**
 * The index stands in bold in the title, so that a test can tell whether markup is rendered or
 * shown as text.
 */
const createTasks = (count: number) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, index) => [
      `task${index}`,
      { container_tasks: { title: `Taak <b>${index}</b>`, description: `Uitleg ${index}` } },
    ]),
  );

const showTasks = (variant: string, tasks: object) =>
  render(
    <PortalTestApp store={createPortalStore()} routes={routes}>
      <DynamicTopTasks fields={{ pi_flexform: { settings: { variant, title: 'Taken', tasks } } }} />
    </PortalTestApp>,
  );

let open: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  // No window really opens; the tests look only at the calls.
  open = vi.spyOn(window, 'open').mockReturnValue(null);
});

// Each case gives the variant, the number of tasks, the rows that they fill and whether
// descriptions show. Variant 2 keeps 5 tasks on one row, for instance, while variant 3 spreads 4
// tasks over 2.
test.each([
  ['1', 12, 2, false],
  ['2', 5, 1, true],
  ['1', 20, 2, false],
  ['3', 4, 2, false],
  ['4', 4, 2, true],
  ['5', 3, 1, true],
])('variant %s shows %i tasks in %i rows; with descriptions: %s', async (variant, count, rows, explains) => {
  const { container } = await showTasks(variant, createTasks(count));
  const titles = [...container.querySelectorAll<HTMLElement>('.portal-markup')];
  expect(titles).toHaveLength(count);
  expect(titles[0]?.querySelector('b')?.textContent).toBe('0');
  // Titles on the same row share their top, so the number of different tops is the number of rows.
  // Rounding keeps fractions of a pixel from counting as a row.
  expect(new Set(titles.map((title) => Math.round(title.getBoundingClientRect().top))).size).toBe(rows);
  expect(container.textContent?.includes('Uitleg 0')).toBe(explains);
});

test.each(['4', '5'])('large text stays within the tiles of variant %s', async (variant) => {
  // Doubled text on a narrow screen is the hard case: a long word then has the least room in its
  // tile.
  document.documentElement.style.fontSize = '200%';
  await page.viewport(320, 568);
  // Font size and viewport belong to the page and not to the render, so they would carry over into
  // later tests. Registered here, the reset also runs when an assertion fails.
  onTestFinished(async () => {
    document.documentElement.style.removeProperty('font-size');
    await page.viewport(390, 844);
  });
  const task = { title: 'Mijn inkomen', description: 'Voeg uw verklaring toe' };
  const { container } = await showTasks(variant, { task: { container_tasks: task } });
  // Looked up anew each time: a card has no room for its text before it is drawn, and may draw it again.
  const place = () => {
    const text = container.querySelector('.vox-caption-sm')!.firstChild!;
    const word = document.createRange();
    // The range holds just the long word: in "Voeg uw verklaring toe" it runs from offset 8 to
    // offset 18.
    word.setStart(text, task.description.indexOf('verklaring'));
    word.setEnd(text, task.description.indexOf(' toe'));
    const { left, right } = word.getBoundingClientRect();
    const tile = container.querySelector('.tile-button, vox-card')!.getBoundingClientRect();
    // A word that is broken over two lines has two client rectangles, so one rectangle means that
    // it is whole.
    return { lines: word.getClientRects().length, isInside: left > tile.left && right < tile.right };
  };
  await expect.poll(place).toEqual({ lines: 1, isInside: true });
});

test('tasks wait behind placeholders until their page is ready', async () => {
  const { container } = await render(
    <PortalTestApp store={createPortalStore()} routes={routes}>
      <LoadingWaitGroupProvider>
        <DynamicTopTasks fields={{ pi_flexform: { settings: { variant: '3', tasks: createTasks(1) } } }} />
      </LoadingWaitGroupProvider>
    </PortalTestApp>,
  );
  // The task is in the DOM from the start, but inert; the attribute goes once the loading is over.
  expect(container.querySelector('[inert]')?.textContent).toContain('Taak 0');
  await expect.poll(() => container.querySelector('[inert]')).toBeNull();
});

test('a task opens its page, by its own path if the app has one, or leaves the app', async () => {
  const task = (title: string, link: object) => ({ container_tasks: { title, link } });
  const { getByText } = await showTasks('3', {
    1: task('Contact', { type: 'page', uid: 30 }),
    2: task('Verhuizen', { type: 'internalLink', uid: 61 }),
    3: task('Toeslag', { type: 'externalLink', url: outside }),
    4: task('Niets', { type: 'unknown', uid: 1 }),
  });
  await getByText('Contact').click();
  await expect
    .poll(() => history.location)
    .toMatchObject({ pathname: '/app/contact', state: { direction: 'forward' } });
  await getByText('Verhuizen').click();
  await expect.poll(() => history.location.pathname).toBe('/content/61');
  await getByText('Toeslag').click();
  await expect.poll(() => open).toHaveBeenCalledExactlyOnceWith(outside, '_blank', 'noopener');
  // A link of an unknown type must do nothing, so the address is still that of the page opened
  // before.
  await getByText('Niets').click();
  expect(history.location.pathname).toBe('/content/61');
});

test('the entries of an editor’s menu', async () => {
  // The entry without text is expected to show its address instead, and the video to be left out.
  // The first entry names an icon but no library, and is expected without an icon.
  const menuItems = [
    { text: 'Verhuizen', url: '/content/61', type: 'internal', iconName: 'home_work' },
    { text: '', url: outside, type: 'external', iconName: 'link', iconLibrary: 'mui' },
    { text: 'Film', url: '/film', type: 'video' },
  ];
  const { container, getByText } = await render(
    <PortalTestApp store={createPortalStore()}>
      <DynamicKnowledgeBaseMenu fields={{ pi_flexform: { header: 'Links', menuItems } }} />
    </PortalTestApp>,
  );
  const rows = [...container.querySelectorAll('.kit-list-item')];
  expect(rows.map((row) => [row.textContent, !!row.querySelector('vox-icon')])).toEqual([
    ['Verhuizen', false],
    [outside, true],
  ]);
  await getByText(outside).click();
  await expect.poll(() => open).toHaveBeenCalledExactlyOnceWith(outside, '_blank', 'noopener');
});

// Three sections have two dividers, as these stand only between sections. The second case shows
// another menu as a flat list, so it has no headings and its first button differs.
test.each([
  [{ withSections: true }, ['Hulp en uitleg', 'Instellingen', 'Account'], 2],
  [{ menuContentId: '60' }, [], 0],
])('the menu with %o has the sections %o', async (options, sections, dividers) => {
  const { container } = await render(
    <PortalTestApp store={createPortalStore()}>
      <DynamicListMenu id={50} options={options} useMenuById={useMenuByIdQY} />
    </PortalTestApp>,
  );
  expect([...container.querySelectorAll('h2')].map((title) => title.textContent)).toEqual(sections);
  expect(container.querySelectorAll('.variable-height-divider')).toHaveLength(dividers);
  const first = container.querySelector('.kit-list-item')?.textContent;
  expect(first).toBe(sections.length ? 'Snel regelen' : 'Verhuizen');
});
