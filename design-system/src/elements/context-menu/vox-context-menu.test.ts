/*
 * Tests the menu in both its forms: a drawer in a window 390 pixels wide and a popout beside the
 * button at 800. Opening and closing take time to draw, so most outcomes are polled for instead of
 * read once. Tests begin in the narrow window and widen it themselves when they need the popout.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, mount, settled } from '../../../test/mount';

afterEach(async () => {
  await page.viewport(390, 844);
  // Classes set on the page itself would outlast the menu that caused them and reach the next
  // test.
  for (const element of [document.documentElement, document.body]) element.className = '';
});

const menu = async () => {
  const target = await mount('<button id="more">Meer</button>');
  const element = await mount<HTMLVoxContextMenuElement>(
    '<vox-context-menu target="#more" trigger="click"><vox-item>Delen</vox-item></vox-context-menu>',
  );
  // Looked up anew at each call, because a change of width replaces one form by the other.
  const drawer = () => element.shadowRoot?.querySelector('vox-drawer');
  const popout = () => element.shadowRoot?.querySelector('vox-popout');
  return { target, element, drawer, popout };
};

it('opens from below on a phone, again and again', async () => {
  const { target, element, drawer } = await menu();
  for (let time = 0; time < 2; time += 1) {
    target.click();
    await expect.poll(() => drawer()?.open).toBe(true);
    // The key counts once the drawer has been drawn.
    await expect
      .poll(async () => {
        await userEvent.keyboard('{Escape}');
        // The drawer is shut here while the menu itself still counts as open. The second round
        // clicks in that state and must open the drawer again.
        return [drawer()?.open, element.open];
      })
      .toEqual([false, true]);
  }
});

it('opens by a target that comes later', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const element = await mount<HTMLVoxContextMenuElement>(
    '<vox-context-menu trigger="click"><vox-item>Delen</vox-item></vox-context-menu>',
  );
  const [first, second] = [await mount('<button>Meer</button>'), await mount('<button>Minder</button>')];
  element.target = first;
  element.target = second;
  first.click();
  // The first button was replaced as target, so its click must no longer count.
  expect(element.open).toBeFalsy();
  second.click();
  await expect.poll(() => inside<HTMLVoxDrawerElement>(element, 'vox-drawer').open).toBe(true);
});

it('takes the form that fits the window, and stays closed when it was', async () => {
  const { target, element, drawer, popout } = await menu();
  target.click();
  await page.viewport(800, 844);
  // The menu was opened as a drawer and has to stay open when it turns into a popout.
  await expect.poll(() => popout()?.open).toBe(true);
  expect(document.body.className).toBe('');
  document.body.click();
  await expect.poll(() => popout()?.open).toBe(false);
  await page.viewport(390, 844);
  await expect.poll(drawer).toBeTruthy();
  // Gives the new drawer time to draw, as one that wrongly opened might do so late.
  await settled();
  expect([drawer()?.open, element.open]).toEqual([false, false]);
});

it('waits with closing until the mouse button is released', async () => {
  await page.viewport(800, 844);
  const { element } = await menu();
  await element.show();
  const block = inside(element, '.vox-context-menu');
  block.dispatchEvent(new MouseEvent('mousedown'));
  await element.hide();
  // The call to hide is remembered, not dropped: releasing the button closes the menu without a
  // second call.
  expect(element.open).toBe(true);
  block.dispatchEvent(new MouseEvent('mouseup'));
  expect(element.open).toBe(false);
});

it('opens and closes by keyboard beside its button too', async () => {
  await page.viewport(800, 844);
  const { target, element, popout } = await menu();
  // A native button can take focus, which the Tab steps below rely on.
  element.innerHTML = '<button>Delen</button>';
  const item = element.querySelector('button')!;
  // Gives Tab somewhere to go after the menu.
  await mount('<button>Verder</button>');
  const isOpen = () => popout()?.open;
  const open = async () => {
    target.focus();
    await userEvent.keyboard('{Enter}');
    // Being open is not enough: Tab can reach the item only once it has a height.
    await expect.poll(() => isOpen() && item.offsetHeight > 0).toBe(true);
  };
  await open();
  // Focus is still on the target, so the same key now closes the menu.
  await userEvent.keyboard('{Enter}');
  await expect.poll(isOpen).toBe(false);

  await open();
  await userEvent.tab();
  expect(document.activeElement).toBe(item);
  await userEvent.keyboard('{Escape}');
  await expect.poll(isOpen).toBe(false);
  // Escape hands focus back to the button that opened the menu.
  expect(document.activeElement).toBe(target);

  await open();
  await userEvent.tab();
  // The first Tab enters the menu and this one leaves it, which closes it and lets focus move on
  // instead of returning to the target.
  await userEvent.tab();
  await expect.poll(isOpen).toBe(false);
  expect(document.activeElement?.textContent).toBe('Verder');
});
