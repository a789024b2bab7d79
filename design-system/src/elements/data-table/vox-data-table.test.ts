/*
 * Tests the table elements in a real browser, since column positions, focus and animations need
 * one. Small builders put HTML strings together and mount them; helpers then reach into shadow
 * roots to click boxes or measure cells. Events are logged with listen(), started before the
 * action that sends them. After a change a test awaits settled() or polls where it depends on a
 * new render, because elements render later than a prop is set.
 */
import { describe, expect, it, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { finishAnimations, inside, listen, mount, settled } from '../../../test/mount';

type Core = HTMLVoxDataTableCoreElement;
type Row = HTMLVoxDataTableRowElement;

const title = (id: string, attributes = 'sortable') =>
  `<vox-data-table-header-cell column-id="${id}" ${attributes}>${id}</vox-data-table-header-cell>`;

/**
 * Two cells to match the two titles of mountTable(), so that edges can be compared row by row.
 */
const row = (id: string, attributes = 'selectable', content = '') =>
  `<vox-data-table-row row-id="${id}" ${attributes}>
    <vox-data-table-cell>${id}</vox-data-table-cell><vox-data-table-cell></vox-data-table-cell>${content}
  </vox-data-table-row>`;

const mountTable = (rows: string) =>
  mount<Core>(
    `<vox-data-table-core>
      <vox-data-table-header-row slot="header">${title('name')}${title('rent')}</vox-data-table-header-row>${rows}
    </vox-data-table-core>`,
  );

const mountRows = (...ids: string[]) => mountTable(ids.map((id) => row(id)).join(''));

/**
 * Goes by the attribute, which stays when a test changes the rowId prop.
 */
const rowOf = (core: Core, id: string) => core.querySelector<Row>(`[row-id="${id}"]`)!;
const headerRow = (core: Core) => core.querySelector('vox-data-table-header-row')!;

const tick = async (host: Element, shiftKey = false) => {
  const label = inside(inside(host, 'vox-checkbox'), 'label');
  // Made by hand because click() can not carry the Shift key; composed lets it leave the shadow
  // root.
  label.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, composed: true, shiftKey }));
  await settled();
};

const bulkBox = (core: Core) => {
  // A mixed box is checked as well, so indeterminate is looked at first.
  const { checked, indeterminate } = inside<HTMLVoxCheckboxElement>(headerRow(core), 'vox-checkbox');
  return indeterminate ? 'mixed' : checked;
};

/** Left edges of the cells of each row: they say whether the columns are in line. */
const columns = (core: Core) =>
  [headerRow(core), ...core.querySelectorAll('vox-data-table-row')].map((host) => {
    // Cells for boxes and actions are in the shadow root, the others are slotted. Sorting by
    // position puts them in the order on screen, and rounding evens out small fractions.
    const own = [...host.shadowRoot!.querySelectorAll('vox-data-table-cell, vox-data-table-header-cell')];
    return [...own, ...host.querySelectorAll('vox-data-table-cell, vox-data-table-header-cell')]
      .map((cell) => Math.round(inside(cell, 'td, th').getBoundingClientRect().left))
      .sort((one, other) => one - other);
  });

/**
 * As strings the lists can be compared by content: "0,40,200" for header and rows alike leaves one
 * entry in the set. A row with a cell more or less gives another string.
 */
const areInLine = (core: Core) => new Set(columns(core).map(String)).size === 1;

describe('selecting rows', () => {
  it('takes along the rows in between with Shift, in either direction, except those that can not be', async () => {
    const core = await mountTable(
      ['a', 'b', 'c'].map((id) => row(id)).join('') +
        row('d', 'selectable disabled') +
        row('e', '') +
        row('f'),
    );
    await tick(rowOf(core, 'b'));
    // Selectable are a, b, c and f, so the range from b to f takes c along and skips d and e.
    await tick(rowOf(core, 'f'), true);
    expect(await core.getSelectedRows()).toEqual(['b', 'c', 'f']);
    await tick(rowOf(core, 'a'), true);
    expect(await core.getSelectedRows()).toEqual(['a', 'b', 'c', 'f']);
    // Row c was selected and is turned off, and so is the range back to a, the row toggled before;
    // f is left.
    await tick(rowOf(core, 'c'), true);
    expect(await core.getSelectedRows()).toEqual(['f']);
  });

  it('selects only the row itself with Shift when no row was toggled before', async () => {
    const core = await mountRows('a', 'b', 'c');
    // No row was toggled before, so the range has no other end and the neighbours stay as they
    // are.
    await tick(rowOf(core, 'a'), true);
    expect(await core.getSelectedRows()).toEqual(['a']);
  });

  it('has a box for all rows that follows them', async () => {
    const changes = listen('voxSelectionChange');
    const bulkChanges = listen('voxBulkSelectionChange');
    const core = await mountRows('a', 'b', 'c');
    expect(bulkBox(core)).toBe(false);
    await tick(rowOf(core, 'a'));
    expect(bulkBox(core)).toBe('mixed');
    // One of three is selected and the box is mixed; it counts as checked, so this click clears
    // and the next one selects all.
    await tick(headerRow(core));
    expect([bulkBox(core), await core.getSelectedRows()]).toEqual([false, []]);
    await tick(headerRow(core));
    expect([bulkBox(core), await core.getSelectedRows()]).toEqual([true, ['a', 'b', 'c']]);
    await tick(rowOf(core, 'b'));
    await tick(rowOf(core, 'b'));
    expect(bulkBox(core)).toBe(true);
    // Five selection changes: three clicks on rows and two on the header box, which also send the
    // bulk event.
    expect([changes.length, bulkChanges.length]).toEqual([5, 2]);
  });

  it('leaves rows that can not be selected out of that box', async () => {
    // Row b is selected but disabled and does not count: the box goes by a alone, first 0 of 1,
    // then 1 of 1.
    const core = await mountTable(row('a') + row('b', 'selectable selected disabled'));
    expect(bulkBox(core)).toBe(false);
    await tick(rowOf(core, 'a'));
    expect(bulkBox(core)).toBe(true);
  });

  it('asks for ids', async () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    const core = await mountRows('a', 'b');
    rowOf(core, 'a').rowId = undefined as unknown as string;
    await expect(core.getSelectedRows()).rejects.toThrow('1 selectable row(s) have no');
    // The row checks its id when selectable changes, so it is turned off and on.
    rowOf(core, 'a').selectable = false;
    rowOf(core, 'a').selectable = true;
    expect(error).toHaveBeenCalledWith(expect.stringContaining("must have a 'row-id' set"), rowOf(core, 'a'));
  });
});

describe('columns', () => {
  it('stay in line, whichever rows have a box or actions, also in rows that come later', async () => {
    const core = await mountTable('');
    expect(areInLine(core)).toBe(true);
    core.insertAdjacentHTML('beforeend', row('a') + row('b', ''));
    await settled();
    // Two titles and the box make 3; row b has no box and gets an empty cell.
    expect([areInLine(core), columns(core)[0]!.length]).toEqual([true, 3]);
    const action = '<button slot="actions">x</button>';
    core.insertAdjacentHTML('beforeend', row('c', 'actions-visibility="always"', action));
    await settled();
    expect([areInLine(core), columns(core)[0]!.length]).toEqual([true, 4]);
    // Actions under the mouse take no column, so the count goes from 4 back to 3.
    rowOf(core, 'c').actionsVisibility = 'hover';
    await settled();
    expect([areInLine(core), columns(core)[0]!.length]).toEqual([true, 3]);
  });

  it('stay in line when rows get and lose their boxes', async () => {
    const core = await mountTable(row('a', '') + row('b', '') + row('c', 'disabled'));
    const select = (id: string, selectable: boolean) => {
      rowOf(core, id).selectable = selectable;
    };
    const look = () => [areInLine(core), columns(core)[0]!.length];
    select('c', true);
    await expect.poll(look).toEqual([true, 3]);
    // One box comes as another goes, and the column has to stay.
    select('a', true);
    select('c', false);
    await expect.poll(look).toEqual([true, 3]);
    select('a', false);
    await expect.poll(look).toEqual([true, 2]);
  });

  it('know the first and the last that is shown', async () => {
    const core = await mountTable(row('a', ''));
    const [name, rent] = [...core.querySelectorAll('vox-data-table-header-cell')];
    expect([name!.first, rent!.first, name!.last, rent!.last]).toEqual([true, false, false, true]);
    name!.style.display = 'none';
    // Hiding by style tells the header row nothing; resize makes it measure again at once, so no
    // waiting is needed.
    window.dispatchEvent(new Event('resize'));
    expect(rent!.first).toBe(true);
  });

  it('are sorted one at a time', async () => {
    const changes = listen('voxSortChange');
    const inner = listen('voxColumnSortChange');
    const core = await mountTable(row('a'));
    const [name, rent] = [...core.querySelectorAll('vox-data-table-header-cell')];
    const press = async (cell: Element) => {
      inside<HTMLElement>(cell, '[role="button"]').click();
      await settled();
    };
    await press(name!);
    await press(name!);
    expect(inside(name!, 'th').ariaSort).toBe('descending');
    // The third press goes back to unsorted, reported as nulls. The fourth starts over with "asc",
    // so that the press on rent finds name sorted and has to reset it.
    await press(name!);
    await press(name!);
    await press(rent!);
    expect([name!.sortable, rent!.sortable]).toEqual([true, 'asc']);
    expect(changes).toEqual([
      { columnId: 'name', sort: 'asc' },
      { columnId: 'name', sort: 'desc' },
      { columnId: null, sort: null },
      { columnId: 'name', sort: 'asc' },
      { columnId: 'rent', sort: 'asc' },
    ]);
    // The table stops the event of its cells, so voxSortChange is what arrives outside it.
    expect(inner).toEqual([]);
  });
});

describe('vox-data-table-row', () => {
  it('tells a click on itself from one on its actions', async () => {
    const clicks = listen('voxClick');
    const core = await mountTable(
      row('a', 'actions-visibility="always"', '<vox-button slot="actions">x</vox-button>'),
    );
    inside<HTMLElement>(core.querySelector('vox-button')!, 'button').click();
    expect(clicks).toHaveLength(0);
    core.querySelector<HTMLElement>('vox-data-table-cell')!.click();
    expect(clicks).toHaveLength(1);
  });

  it('has actions for the keyboard that slide in under the mouse', async () => {
    const action = '<button slot="actions">Bewerk</button>';
    const core = await mountTable(row('a', 'actions-visibility="hover"', action));
    const actions = inside(rowOf(core, 'a'), '.actions-hover');
    // An earlier test may have left the mouse here.
    await cdp().send('Input.dispatchMouseEvent', { type: 'mouseMoved', x: 0, y: 0 });
    await expect.poll(() => getComputedStyle(actions).opacity).toBe('0');
    // Focus alone has to show the actions, with the mouse away.
    core.querySelector('button')!.focus();
    await expect.poll(() => getComputedStyle(actions).opacity).toBe('1');
  });

  it('shows its preview to a mouse that rests on it', async () => {
    const core = await mountTable(row('a', 'preview-hover-delay="0"', '<p slot="preview">Meer</p>'));
    const preview = core.querySelector<HTMLElement>('[slot="preview"]')!;
    const point = (pointerType: string) =>
      inside(rowOf(core, 'a'), 'tr').dispatchEvent(new PointerEvent('pointerenter', { pointerType }));
    expect(preview.checkVisibility()).toBe(false);
    point('mouse');
    await expect.poll(() => preview.checkVisibility()).toBe(true);
  });

  it('pulses once each time', async () => {
    const core = await mountTable(row('a', 'highlighted'));
    const host = rowOf(core, 'a');
    // Finishing the animation brings its end event, on which the row lowers highlighted; polled,
    // as that may take a moment.
    const isHighlighted = () => {
      finishAnimations();
      return host.highlighted;
    };
    await expect.poll(isHighlighted).toBe(false);
    // The row has lowered it itself, so true is a change and starts the pulse again.
    host.highlighted = true;
    await settled();
    expect(getComputedStyle(inside(host, 'tr')).animationName).toBe('pulse-animation');
  });
});
