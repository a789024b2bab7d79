/*
 * Checks the dialog in a real browser: the events with their reasons, focus, scroll lock, what
 * stays reachable behind it, and its reaction to changing content. Tests open and close it through
 * its methods, its property, its buttons or Escape, because these ways differ in which events they
 * send. Effects that wait for a transition or a render are polled.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount } from '../../../test/mount';

afterEach(() => {
  // An open dialog locks scrolling with a class on the page, which would otherwise leak into the
  // next test.
  for (const element of [document.documentElement, document.body]) element.className = '';
});

const modal = (attributes = '') =>
  mount<HTMLVoxModalElement>(
    `<vox-modal ${attributes}><b slot="header">Vraag</b><p slot="body">Zeker?</p><vox-button slot="footer" vox-modal-action="ok">Ja</vox-button></vox-modal>`,
  );

describe('vox-modal', () => {
  it('says which button closed it', async () => {
    const hides = listen('voxModalHide');
    const hidden = listen('voxModalHidden');
    const element = await modal();
    await element.show();
    // The closing transition needs a visible start: without a change of opacity there is no
    // transitionend, and voxModalHidden would not come.
    await expect.poll(() => getComputedStyle(inside(element, '.vox-modal')).opacity).toBe('1');
    inside(element.querySelector('vox-button')!, '.vox-button').click();
    // Checked without waiting: once the dialog has loaded, hide runs through to its event within
    // the click.
    expect([element.open, hides]).toEqual([false, [{ action: 'ok' }]]);
    await expect.poll(() => hidden).toEqual([{ action: 'ok' }]);
  });

  it.each([
    ['', false, [{ action: 'backdrop-closed' }]],
    ['no-auto-close', true, []],
  ])('answers Escape with "%s"', async (attribute, staysOpen, reasons) => {
    const hides = listen('voxModalHide');
    const presses = listen('voxBackdropClick');
    const element = await modal(attribute);
    await element.show();
    await userEvent.keyboard('{Escape}');
    // This event is sent after the closing is done, so the reasons below are complete by then.
    await expect.poll(() => presses).toHaveLength(1);
    expect([Boolean(element.open), hides]).toEqual([staysOpen, reasons]);
  });

  it('is silent about closing to the owner who closed it, and tells when it goes away', async () => {
    const hides = listen('voxModalHide');
    const shows = listen('voxModalShow');
    const element = await modal();
    element.open = true;
    element.open = false;
    // Opening by property is announced, closing by property is not.
    expect([shows.length, hides.length]).toEqual([1, 0]);
    element.open = true;
    const heard = vi.fn();
    // Listens on the element itself, since events of a removed element no longer reach the
    // document.
    element.addEventListener('voxModalHide', heard);
    element.remove();
    await expect.poll(() => heard).toHaveBeenCalledOnce();
    expect(heard.mock.calls[0]![0].detail).toEqual({ action: 'disconnected' });
    expect(document.body.className).toBe('');
  });

  it('takes the focus to where its title is read out, the next time too', async () => {
    const element = await modal();
    const focused = () => element.shadowRoot!.activeElement;
    element.open = true;
    await expect.poll(() => focused()?.role).toBe('dialog');
    await element.hide();
    // The second opening has to start from a dialog that is really hidden, because a hidden
    // element cannot take the focus.
    await expect.poll(() => getComputedStyle(inside(element, '[role=dialog]')).visibility).toBe('hidden');
    element.open = true;
    await expect.poll(() => focused()?.role).toBe('dialog');
    const title = inside(element, `#${focused()!.getAttribute('aria-labelledby')}`);
    expect(title.contains(inside(element, 'slot[name="header"]'))).toBe(true);
  });

  it('leaves nothing else in reach but messages, whatever opens in front', async () => {
    await mount('<main><button>Achter</button></main>');
    await mount('<div style="position: fixed; z-index: 4001"><button>Melding</button></div>');
    const [first, second] = [await modal(), await modal()];
    // Gives the places of all parts outside an inert subtree: 0 is the main content, 1 the
    // message, 2 and 3 the dialogs. The list is built anew each time, so after the first dialog is
    // removed, 2 is the second one.
    const reachable = () => {
      const parts = [...document.querySelectorAll('main, div, vox-modal')];
      return parts.filter((part) => !part.closest('[inert]')).map((part) => parts.indexOf(part));
    };
    const steps = [() => first.show(), () => second.show(), () => second.hide(), () => first.remove()];
    const found: number[][] = [];
    for (const step of steps) {
      await step();
      // Lets the timer run in which a removed dialog finds out that it is gone.
      await new Promise((resolve) => setTimeout(resolve));
      found.push(reachable());
    }
    expect(found).toEqual([
      [1, 2],
      [1, 3],
      [1, 2],
      [0, 1, 2],
    ]);
  });

  it('shows buttons that come later', async () => {
    const element = await mount<HTMLVoxModalElement>('<vox-modal open><p slot="body">Zeker?</p></vox-modal>');
    // The footer is rendered only for a filled slot, so this needs the dialog to notice its new
    // child.
    element.insertAdjacentHTML('beforeend', '<button slot="footer">Ja</button>');
    await expect.poll(() => inside(element, '.vox-modal__footer')).toBeTruthy();
  });

  it('leaves the page to the dialog that takes its place', async () => {
    const [first, second] = [await modal('open'), await modal()];
    first.remove();
    second.open = true;
    // By now the late closing of the first dialog has run too; it must not take away the lock of
    // the second.
    await new Promise((resolve) => setTimeout(resolve));
    expect(document.body.className).toContain('vox-overflow-hidden');
  });

  it('marks content that goes on below, and starts at its top again', async () => {
    const element = await modal('style="--vox-modal-max-height: 200px"');
    // Far more than the 200px allowed, so the body has to scroll.
    element.querySelector('p')!.style.height = '900px';
    await element.show();
    const body = inside(element, '.vox-modal__body');
    await expect.poll(() => body.className).toContain('has-shadow');
    body.scrollTop = 300;
    await element.hide();
    await element.show();
    expect(body.scrollTop).toBe(0);
  });
});
