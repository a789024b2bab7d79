/*
 * Checks the button in a real browser page, by what it renders and which events it sends. Tests
 * mount markup, press the inner control by script or by real key strokes, and compare the recorded
 * events. Styles and the swap of tag come only with a later render, so those tests wait with
 * `settled` or poll. The last block checks, without a page, how overhang words are expanded.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';
import { expandOverhang } from './overhang';

// The countdown test replaces the interval functions; left in place, they would stall the timers
// of later tests.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Looked up anew at each call, since the control changes its tag with the address and the disabled
 * state.
 */
const control = (host: Element) => inside(host, '.vox-button');

describe('vox-button', () => {
  it.each([
    ['default', []],
    ['submit', ['voxFormDoSubmit']],
    ['reset', ['voxFormDoReset']],
  ])('tells a click, and asks the form to %s', async (type, asked) => {
    // One list for all three names, so that the order counts too: the click is told before the
    // form is asked.
    const heard: string[] = [];
    const button = await mount(`<vox-button type="${type}">Verder</vox-button>`);
    for (const name of ['voxClick', 'voxFormDoSubmit', 'voxFormDoReset'])
      button.addEventListener(name, () => heard.push(name));
    control(button).click();
    expect(heard).toEqual(['voxClick', ...asked]);
  });

  // Enter is answered on keydown, without a mouse event, hence the detail null. Space comes as a
  // click of the browser and carries one, so only the number is compared there.
  it('submits once for one Enter, and once for one Space', async () => {
    const submits = listen('voxFormDoSubmit');
    const clicks = listen('voxClick');
    const button = await mount<HTMLVoxButtonElement>('<vox-button type="submit">Verder</vox-button>');
    await button.focusComponent();
    await userEvent.keyboard('{Enter}');
    expect([clicks, submits.length]).toEqual([[null], 1]);
    await userEvent.keyboard(' ');
    expect([clicks.length, submits.length]).toEqual([2, 2]);
  });

  // The first button moves the focus while its keydown is still being handled. Without
  // `preventDefault` the browser would click whatever has the focus next, here the second button,
  // and two clicks would be heard.
  it('does not press what its own Enter moved the focus to', async () => {
    const [first, second] = (
      await mount('<div><vox-button>Open</vox-button><vox-button>Ja</vox-button></div>')
    ).children as unknown as HTMLVoxButtonElement[];
    const clicks = listen('voxClick');
    first!.addEventListener('voxClick', () => control(second!).focus());
    await first!.focusComponent();
    await userEvent.keyboard('{Enter}');
    expect(clicks).toHaveLength(1);
  });

  // Beside the paragraph "Verder" stays whole on one line. Then the button has the 200px to itself
  // and gets a longer word by a change of its text node, which must break into two lines, hence
  // twice the height, without widening the button.
  it('breaks a word that it has no room for, also one that comes later, and no other', async () => {
    const box = await mount(
      '<div style="display: flex; width: 200px"><p>Een tekst die omloopt</p><vox-button>Verder</vox-button></div>',
    );
    const button = box.querySelector('vox-button')!;
    const wrapper = inside(button, '.vox-button__wrapper');
    const height = wrapper.offsetHeight;
    expect(wrapper.scrollWidth).toBe(wrapper.clientWidth);
    box.querySelector('p')!.remove();
    button.firstChild!.nodeValue = 'Inschrijfvoorwaarden';
    await expect.poll(() => wrapper.offsetHeight).toBe(height * 2);
    expect([wrapper.scrollWidth, button.offsetWidth]).toEqual([wrapper.clientWidth, 200]);
  });

  // A disabled button gives up its address, so the control is a real `button` even with a link.
  // The key event is sent by script because a disabled control takes no focus.
  it('is dead while disabled, also as a link', async () => {
    const clicks = listen('voxClick');
    const button = await mount('<vox-button disabled link="https://example.org">Verder</vox-button>');
    control(button).click();
    control(button).dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
    expect(control(button).localName).toBe('button');
    expect(clicks).toEqual([]);
  });

  // Both Enter and Space are typed while the control is only marked with `aria-disabled`. The real
  // `disabled` follows after the blur, when there is no focus left to lose.
  it('keeps the focus when it is disabled under it, without a use', async () => {
    const clicks = listen('voxClick');
    const button = await mount<HTMLVoxButtonElement>('<vox-button>Bewaar</vox-button>');
    control(button).focus();
    button.disabled = true;
    await settled();
    await userEvent.keyboard('{Enter} ');
    expect([document.activeElement, control(button).ariaDisabled, clicks]).toEqual([button, 'true', []]);
    control(button).blur();
    await settled();
    expect(control(button).matches(':disabled')).toBe(true);
  });

  // An address that `safeLink` does not accept leaves a plain button, not a link without a target.
  it.each([
    ['https://example.org/a', 'a'],
    ['javascript:alert(1)', 'button'],
  ])('with the address %s is a %s', async (link, tag) => {
    const button = await mount(`<vox-button link="${link}">Verder</vox-button>`);
    expect(control(button).localName).toBe(tag);
  });

  // The radius lands on the control and the room for it on the wrapper, both as inline styles
  // measured after the first render.
  it('moves text away from round corners', async () => {
    const button = await mount('<vox-button pill style="--vox-button-inset-y: 8px">Verder</vox-button>');
    await settled();
    expect(control(button).style.borderTopLeftRadius).toBe('20px');
    expect(inside(button, '.vox-button__wrapper').style.paddingLeft).toBe('4px');
  });

  // The style object may be held on to, as the tag stays the same. Both properties change before
  // one render, and the radius is read only after the margin has gone, thus after the new
  // measuring.
  it('takes another shape when the page wants it', async () => {
    const button = await mount<HTMLVoxButtonElement>('<vox-button overhang="left">Verder</vox-button>');
    const { style } = control(button);
    expect(style.marginInlineStart).toContain('calc');
    button.overhang = '';
    button.pill = true;
    await expect.poll(() => style.marginInlineStart).toBe('');
    expect(Number.parseInt(style.borderTopLeftRadius, 10)).toBe(Math.floor(button.offsetHeight / 2));
  });

  // Only the interval functions are faked, so that mounting and rendering go on in real time. With
  // 3 seconds, two ticks leave 1 and the third reaches 0 and submits. The second button submits by
  // its click, which brings the total to 2; moving it must not start the countdown again.
  it('counts down and then submits, unless it was pressed before', async () => {
    const submits = listen('voxFormDoSubmit');
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
    const button = await mount('<vox-button type="submit" auto-submit="3">Verder</vox-button>');
    vi.advanceTimersByTime(2000);
    expect(submits).toHaveLength(0);
    vi.advanceTimersByTime(1000);
    expect(submits).toHaveLength(1);
    button.remove();

    const pressed = await mount('<vox-button type="submit" auto-submit="3">Verder</vox-button>');
    control(pressed).click();
    // Pages move their elements now and then.
    document.body.append(pressed);
    vi.advanceTimersByTime(10_000);
    expect(submits).toHaveLength(2);
  });

  // Inside `display: none` there is nothing to measure, so the button is not marked ready.
  // Connecting it elsewhere starts a new visibility observer, which measures again.
  it('shows itself again after it was moved before it had a size', async () => {
    const box = await mount('<div style="display: none"><vox-button>Verder</vox-button></div>');
    const button = box.firstElementChild!;
    document.body.append(button);
    await expect.poll(() => control(button).className).toContain('vox-button--ready');
  });
});

// The order of the sides is part of the expectation: "all" gives them by alphabet, a list gives
// them word by word. Spaces around a comma do not count.
describe('expandOverhang', () => {
  it.each([
    ['left , top', ['left', 'top']],
    ['all', ['bottom', 'left', 'right', 'top']],
    [
      ['horizontal', 'vertical'],
      ['left', 'right', 'bottom', 'top'],
    ],
  ])('reads %j', (overhang, sides) => {
    expect(expandOverhang(overhang)).toEqual(sides);
  });
});
