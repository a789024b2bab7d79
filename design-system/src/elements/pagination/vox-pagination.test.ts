/*
 * Checks the pagination in a real document: which entries it shows, what a click changes and
 * reports, and whether its labels follow the locale. `entriesOf` turns the row into short texts,
 * which `click` also uses to find an entry.
 */
import { describe, expect, it } from 'vitest';
import { listen, mount, settled } from '../../../test/mount';

/**
 * Takes the one child of each list item, a link or a gap, so the positions match those in `click`.
 * The current page stands in brackets.
 */
const entriesOf = (pagination: Element) =>
  [...(pagination.shadowRoot?.querySelectorAll('li > *') ?? [])].map((entry) => {
    if (entry.className.includes('previous')) return '<';
    if (entry.className.includes('next')) return '>';
    return entry.className.includes('active') ? `[${entry.textContent}]` : entry.textContent;
  });

const click = async (pagination: Element, text: string) => {
  // A text that isn't shown gives -1, and then nothing is clicked.
  const index = entriesOf(pagination).indexOf(text);
  pagination.shadowRoot?.querySelectorAll<HTMLElement>('li > *')[index]?.click();
  await settled();
};

describe('vox-pagination', () => {
  // Up to five pages there is no gap. The last two rows hold a page outside the list, so no entry
  // is in brackets.
  it.each([
    [1, 0, ''],
    [1, 1, '[1]'],
    [3, 5, '< 1 2 [3] 4 5 >'],
    [3, 6, '< 1 2 [3] 4 ... 6 >'],
    [4, 6, '< 1 ... 3 [4] 5 6 >'],
    [1, 10, '[1] 2 3 4 ... 10 >'],
    [4, 10, '< 1 ... 3 [4] 5 ... 10 >'],
    [8, 10, '< 1 ... 7 [8] 9 10 >'],
    [12, 10, '< 1 ... 7 8 9 10'],
    [0, 10, '1 2 3 4 ... 10 >'],
  ])('shows page %s of %s as "%s"', async (page, pages, entries) => {
    const pagination = await mount(`<vox-pagination page="${page}" pages="${pages}"></vox-pagination>`);
    expect(entriesOf(pagination).join(' ')).toBe(entries);
  });

  it('goes to the chosen page and says so, without following the link', async () => {
    const address = location.href;
    const changes = listen('voxPageChange');
    const pagination = await mount<HTMLVoxPaginationElement>(
      '<vox-pagination page="2" pages="3"></vox-pagination>',
    );
    await click(pagination, '>');
    await click(pagination, '<');
    await click(pagination, '1');
    await click(pagination, '[1]');
    // Starting from 2, the arrows lead to 3 and back to 2, then "1" is chosen. Choosing the
    // current page again is reported too, hence the second 1.
    expect(changes).toEqual([3, 2, 1, 1].map((page) => ({ page })));
    expect([pagination.page, pagination.getAttribute('page'), location.href]).toEqual([1, '1', address]);
  });

  it('speaks the language of the page', async () => {
    const config = await mount<HTMLVoxConfigElement>(
      '<vox-config locale="en"><vox-pagination pages="2"></vox-pagination></vox-config>',
    );
    const getLabel = () =>
      config.querySelector('vox-pagination')?.shadowRoot?.querySelector('a')?.getAttribute('aria-label');
    expect(getLabel()).toBe('Page 1');
    config.locale = 'nl';
    // Polled, as the new label may take a while to appear after the locale is set.
    await expect.poll(getLabel).toBe('Pagina 1');
  });
});
