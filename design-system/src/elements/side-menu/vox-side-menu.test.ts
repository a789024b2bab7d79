/*
 * Tests the side menu by what is rendered: its width, whether the label shows and the opacity of
 * an item's marker. The menu helper mounts one section with one badged item and returns functions
 * that read these afresh, which the tests poll until a fold is through. The cases cover folding by
 * button and by property, sections added later, the badge colour and clicks on items.
 */
import { describe, expect, it } from 'vitest';
import { inside, listen, mount } from '../../../test/mount';

const menu = async (attributes = '') => {
  const element = await mount<HTMLVoxSideMenuElement>(`
    <vox-side-menu ${attributes} style="height: 400px">
      <vox-side-menu-section>
        <span slot="label">Woningen</span>
        <vox-side-menu-item slot="body" link="#aanbod">
          <span slot="title">Aanbod</span><vox-badge slot="badge" color="warning">1</vox-badge>
        </vox-side-menu-item>
      </vox-side-menu-section>
    </vox-side-menu>`);
  const item = element.querySelector('vox-side-menu-item')!;
  const marker = inside(item, '.vox-side-menu-item__marker');
  const label = element.querySelector<HTMLElement>('[slot="label"]')!;
  // A function rather than a value, so that expect.poll gets new measurements on each try.
  const looks = () => ({
    width: inside(element, '.vox-side-menu').offsetWidth,
    label: label.checkVisibility({ visibilityProperty: true }),
    marker: getComputedStyle(marker).opacity,
  });
  // The button sits two shadow roots deep: in the side sheet, which is itself in the menu's shadow
  // DOM.
  const button = () => inside(inside(element, 'vox-side-sheet'), 'button');
  return { element, item, marker, looks, button };
};

const collapsed = { width: 60, label: false, marker: '1' };
const expanded = { width: 350, label: true, marker: '0' };

describe('vox-side-menu', () => {
  it('folds and unfolds by its button, and tells so once all of it has heard', async () => {
    const { element, looks, button } = await menu();
    // The menu stops these events of its inner sheet and sends its own instead, so this list has
    // to stay empty to the end.
    const sheetEvents = listen('voxSideSheetCollapse');
    const heard: string[] = [];
    for (const name of ['voxSideMenuCollapse', 'voxSideMenuExpand']) {
      element.addEventListener(name, () => heard.push(name));
    }
    await expect.poll(looks).toEqual(expanded);
    button().click();
    await expect.poll(looks).toEqual(collapsed);
    button().click();
    await expect.poll(looks).toEqual(expanded);
    expect(heard).toEqual(['voxSideMenuCollapse', 'voxSideMenuExpand']);

    // Set from code, the property folds the menu without an event: heard stays at the two from the
    // clicks.
    element.collapsed = true;
    await expect.poll(looks).toEqual(collapsed);
    expect(heard).toHaveLength(2);
    expect(sheetEvents).toEqual([]);
  });

  it('starts folded, as do sections that come later', async () => {
    const { element, looks } = await menu('collapsed');
    await expect.poll(looks).toEqual(collapsed);
    // Copies the section into a menu that has already told its sections, so the copy has to find
    // the collapsed state itself.
    element.insertAdjacentHTML('beforeend', element.innerHTML);
    const label = element.lastElementChild!.querySelector('[slot="label"]')!;
    await expect.poll(() => label.checkVisibility({ visibilityProperty: true })).toBe(false);
  });

  it('marks a folded item in the colour of its badge', async () => {
    const { marker } = await menu('collapsed');
    // Resolves the custom property to a computed colour, the form in which getComputedStyle gives
    // the marker's.
    const probe = await mount('<p style="background: var(--vox-color-warning)"></p>');
    expect(getComputedStyle(marker).backgroundColor).toBe(getComputedStyle(probe).backgroundColor);
  });

  it('tells of a click on an item, and follows its link', async () => {
    const clicks = listen<number>('voxClick');
    const nativeClicks = listen('click');
    const { item } = await menu();
    inside(item, 'a').dispatchEvent(
      new MouseEvent('click', { detail: 1, bubbles: true, composed: true, cancelable: true }),
    );
    await expect.poll(() => location.hash).toBe('#aanbod');
    // The item's own event is heard once, with 1 as its detail, while the native click does not
    // get out.
    expect([clicks, nativeClicks]).toEqual([[1], []]);
    // Takes the hash off without navigating; otherwise it would still be there for whatever runs
    // next on this page.
    history.replaceState(null, '', location.pathname + location.search);
  });
});
