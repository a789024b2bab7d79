/*
 * Checks which pages of a trail are visible, and that the trail keeps up with changes to its
 * children. `trail` builds numbered pages and returns a function that reads the visible ones as a
 * line of text, so that each expectation looks like the trail itself.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { mount } from '../../../test/mount';

const trail = async (count: number, attributes = '') => {
  const crumbs = Array.from(
    { length: count },
    (_, index) => `<vox-breadcrumb link="#${index + 1}">${index + 1}</vox-breadcrumb>`,
  );
  const element = await mount(`<vox-breadcrumbs ${attributes}>${crumbs.join('')}</vox-breadcrumbs>`);
  // Pages left out remain in the document but are hidden, so visibility decides here and not
  // presence. Each separator is read as ">".
  const shown = () =>
    [...element.children]
      .filter((child) => child.checkVisibility())
      .map((child) => (child.localName === 'vox-icon' ? '>' : child.textContent))
      .join(' ');
  return { element, shown };
};

describe('vox-breadcrumbs', () => {
  // With 5 pages and a limit of 3, the indexes 1 and 2 are hidden and the dots take their place.
  // Zero counts as no limit. The first page stays even at -1. A limit of 1 leaves a ">" at the end
  // with 5 pages but not with 2, because there the first hidden page is also the last one.
  it.each([
    [5, '', '1 > 2 > 3 > 4 > 5'],
    [5, 'max-items="0"', '1 > 2 > 3 > 4 > 5'],
    [5, 'max-items="5"', '1 > 2 > 3 > 4 > 5'],
    [5, 'max-items="3"', '1 > ... > 4 > 5'],
    [5, 'max-items="2"', '1 > ... > 5'],
    [5, 'max-items="1"', '1 > ... >'],
    [5, 'max-items="-1"', '1 > ... >'],
    [2, 'max-items="1"', '1 > ...'],
    [1, 'max-items="1"', '1'],
  ])('%i pages with %j: %s', async (count, attributes, expected) => {
    const { shown } = await trail(count, attributes);
    expect(shown()).toBe(expected);
  });

  it('follows pages that come and go, and shows all once asked to', async () => {
    const { element, shown } = await trail(5, 'max-items="3"');
    const add = (text: string) =>
      element.insertAdjacentHTML('beforeend', `<vox-breadcrumb>${text}</vox-breadcrumb>`);
    add('6');
    await expect.poll(shown).toBe('1 > ... > 5 > 6');
    // The first Tab reaches page 1, the second the dots, as hidden pages cannot have the focus.
    await userEvent.tab();
    await userEvent.tab();
    await userEvent.keyboard('{Enter}');
    expect(shown()).toBe('1 > 2 > 3 > 4 > 5 > 6');
    // The dots are removed when pressed, so the focus has to move on to the first page that
    // replaced them.
    expect(document.activeElement?.textContent).toBe('2');
    add('7');
    await expect.poll(shown).toBe('1 > 2 > 3 > 4 > 5 > 6 > 7');
  });

  it('catches up with what changed while it was off the page', async () => {
    const { element, shown } = await trail(2);
    // The observer is disconnected while the element is away, so only connecting it again can
    // bring the third separator in order.
    element.remove();
    element.insertAdjacentHTML('beforeend', '<vox-breadcrumb>3</vox-breadcrumb>');
    document.body.append(element);
    await expect.poll(shown).toBe('1 > 2 > 3');
  });

  it('changes its separators', async () => {
    const { element } = await trail(3);
    element.setAttribute('separator-icon', 'angle-right');
    const icons = () => [...element.querySelectorAll('vox-icon')].map(({ name }) => name);
    await expect.poll(icons).toEqual(['angle-right', 'angle-right']);
  });

  it('has the whole of a text that is cut off', async () => {
    const text = 'Een lange titel '.repeat(10).trim();
    const element = await mount(
      `<vox-breadcrumbs><vox-breadcrumb>${text}</vox-breadcrumb></vox-breadcrumbs>`,
    );
    const crumb = element.querySelector('vox-breadcrumb')!;
    expect(crumb.title).toBe(text);
    expect(crumb.offsetWidth).toBeLessThanOrEqual(element.clientWidth);
    // Changes the text node itself, which adds or removes no child.
    crumb.firstChild!.nodeValue = 'Een andere titel';
    await expect.poll(() => crumb.title).toBe('Een andere titel');
  });
});
