/*
 * Tests the side sheet with synthetic mouse events and real key presses. The sheet helper mounts
 * it in a container of known place and size and gathers the events it sends, so that expected
 * widths can be reckoned from pointer positions. Nothing here resizes the container, so each width
 * is one that the sheet asks for, not one it gets.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

/**
 * The container runs from 20 to 220 px, so a pointer at x asks for x - 20 when the sheet is at the
 * left, and for 220 - x when it is at the right.
 */
const sheet = async (attributes = '', content = '') => {
  const container = await mount(
    `<div style="position: absolute; left: 20px; width: 200px; height: 300px">
      <vox-side-sheet ${attributes}>${content}<p slot="body">Inhoud</p></vox-side-sheet>
    </div>`,
  );
  const element = container.querySelector('vox-side-sheet')!;
  const heard: string[] = [];
  for (const name of ['Collapse', 'Expand']) {
    element.addEventListener(`voxSideSheet${name}`, () => heard.push(name));
  }
  return { element, heard, widths: listen<number>('voxSideSheetResize') };
};

const chevron = (element: Element) => inside(element, 'vox-icon').getAttribute('name');
const mouse = (type: string, clientX: number) =>
  new MouseEvent(type, { clientX, bubbles: true, composed: true });

describe('vox-side-sheet', () => {
  it('collapses and expands by its button, by keyboard too, and tells so', async () => {
    const { element, heard } = await sheet('collapsible');
    const button = inside(element, 'button');
    expect(chevron(element)).toBe('chevron-left');
    button.click();
    await settled();
    expect([heard, chevron(element)]).toEqual([['Collapse'], 'chevron-right']);
    button.focus();
    // Enter makes the browser send a click to the focused button, so the keyboard takes the same
    // path as the mouse.
    await userEvent.keyboard('{Enter}');
    expect(heard).toEqual(['Collapse', 'Expand']);
    // Set from code, it turns the chevron but adds no event to the two already heard.
    element.collapsed = true;
    await settled();
    expect([heard.length, chevron(element)]).toEqual([2, 'chevron-right']);
  });

  // At the left, 320 gives 320 - 20 = 300, while 50 gives 30, raised to the minimum of 100, and
  // 900 gives 880, cut to 400. At the right, 120 gives 220 - 120 = 100, and 20 gives 200, cut to
  // 150. The last row is reckoned from the right as well, because the direction turns the side
  // around.
  it.each([
    ['left', 'drag-min-width="100" drag-max-width="400"', 50, 100],
    ['left', 'drag-min-width="100" drag-max-width="400"', 320, 300],
    ['left', 'drag-min-width="100" drag-max-width="400"', 900, 400],
    ['right', 'drag-max-width="150"', 120, 100],
    ['right', 'drag-max-width="150"', 20, 150],
    ['left', 'drag-max-width="150" dir="rtl"', 120, 100],
  ])('on the %s with %s: dragged to %i it would be %i wide', async (position, bounds, clientX, width) => {
    const { element, widths } = await sheet(`position="${position}" ${bounds}`);
    // A move before the press does nothing, as mousedown is what puts the listener on the
    // document.
    document.dispatchEvent(mouse('mousemove', clientX));
    expect(widths).toEqual([]);
    inside(element, '[class*="collapse-bar"]').dispatchEvent(mouse('mousedown', 220));
    document.dispatchEvent(mouse('mousemove', clientX));
    document.dispatchEvent(mouse('mouseup', clientX));
    // By now mouseup has taken the listener away, so this move adds no second width.
    document.dispatchEvent(mouse('mousemove', 0));
    expect(widths).toEqual([width]);
  });

  // The key moves the edge, not the width: 200 + 16 = 216 at the left, but 200 - 16 = 184 at the
  // right, where the inner edge is the left one.
  it.each([
    ['left', 216],
    ['right', 184],
  ])('on the %s: the right arrow key would make it %i wide', async (position, width) => {
    const { element, widths } = await sheet(`position="${position}" drag-min-width="100"`);
    inside(element, '[role="separator"]').focus();
    await userEvent.keyboard('{ArrowRight}');
    expect(widths).toEqual([width]);
  });

  // Five pixels still pass as a click, since only more than the tolerance makes a drag; with six
  // the sheet stays as it is.
  it.each([
    [5, ['Collapse']],
    [6, []],
  ])('after a drag of %i px a click on the bar tells %j', async (distance, told) => {
    const { element, heard } = await sheet('collapsible drag-min-width="100"');
    const bar = inside(element, '[class*="collapse-bar"]');
    bar.dispatchEvent(mouse('mousedown', 220));
    expect(document.body.style.userSelect).toBe('none');
    // Bubbles up to the document, where the end of the drag is listened for. The click follows in
    // the same task, while the start of the press is still known.
    bar.dispatchEvent(mouse('mouseup', 220 + distance));
    bar.dispatchEvent(mouse('click', 220 + distance));
    expect(heard).toEqual(told);
    expect(document.body.style.userSelect).toBe('');
  });

  it('lets text be selected again when it goes during a drag', async () => {
    const { element } = await sheet('drag-min-width="100"');
    inside(element, '[class*="collapse-bar"]').dispatchEvent(mouse('mousedown', 220));
    // No mouseup comes, so it is the removal itself that has to end the drag.
    element.remove();
    expect(document.body.style.userSelect).toBe('');
  });

  it('has a header and a footer only with something in them', async () => {
    const { element } = await sheet();
    const parts = () =>
      ['header', 'title-bar', 'header-content', 'footer'].filter((part) =>
        element.shadowRoot?.querySelector(`.vox-side-sheet__${part}`),
      );
    expect(parts()).toEqual([]);
    element.insertAdjacentHTML('beforeend', '<span slot="subtitle">Onder</span>');
    // The child comes after the first render, so its part shows up only with a later one.
    await expect.poll(parts).toEqual(['header', 'title-bar']);
    element.insertAdjacentHTML('beforeend', '<span slot="footer">Voet</span>');
    await expect.poll(parts).toEqual(['header', 'title-bar', 'footer']);
  });
});
