/*
 * Drives the row, the link and the map marker in a real browser: each test mounts markup, acts by
 * mouse or keyboard, and reads the shadow DOM or the events that were heard. Listeners are set
 * before the action they count. Rendering is asynchronous, so results that need a new render are
 * polled.
 */
import { describe, expect, it } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

describe('vox-item', () => {
  it('is a link that also tells its click, once', async () => {
    const heard = listen('voxClick');
    const clicks = listen('click');
    const item = await mount('<vox-item link="#verder"><b slot="primary-text">Verder</b></vox-item>');
    inside(item, 'a.vox-item--activated-state').click();
    // One voxClick and no native click: whoever listens outside hears the custom event in place of
    // the browser's own.
    expect([location.hash, heard.length, clicks.length]).toEqual(['#verder', 1, 0]);
    expect(item.shadowRoot?.querySelector('.vox-item__label-text, .vox-item__content-start')).toBeNull();
    // The address belongs to the whole page, and the next test expects an empty hash.
    history.replaceState(null, '', ' ');
  });

  it('leads nowhere while it is disabled, by keyboard either', async () => {
    const item = await mount(
      '<vox-item link="#verder" disabled><b slot="primary-text">Verder</b></vox-item>',
    );
    // Without an address or activated-state the row is a div without tabindex, so this focus has
    // no effect and Enter has nothing to follow.
    inside(item, '.vox-item').focus();
    await userEvent.keyboard('{Enter}');
    expect(location.hash).toBe('');
  });

  it('is a button for the keyboard when something happens at a click', async () => {
    const heard = listen('voxClick');
    await mount('<vox-item activated-state><b slot="primary-text">Verder</b></vox-item>');
    page.getByRole('button', { name: 'Verder' }).element().focus();
    // Enter and the space after it each count as one click, hence two events.
    await userEvent.keyboard('{Enter} ');
    expect(heard).toHaveLength(2);
  });

  it('tells whether what it opens is open', async () => {
    const item = await mount<HTMLVoxItemElement>(
      '<vox-item activated-state expanded="false">Meer</vox-item>',
    );
    const row = inside(item, '.vox-item');
    expect(row.getAttribute('aria-expanded')).toBe('false');
    item.expanded = true;
    await expect.poll(() => row.getAttribute('aria-expanded')).toBe('true');
  });

  it('leaves the keys of a field in it alone', async () => {
    const heard = listen('voxClick');
    const item = await mount('<vox-item activated-state><input slot="content-end"></vox-item>');
    const field = item.querySelector('input')!;
    field.focus();
    // The space is the telling key: on the row itself it would be a click, but here it must end up
    // in the field.
    await userEvent.keyboard('a b');
    expect([field.value, heard]).toEqual(['a b', []]);
  });
});

describe('vox-link', () => {
  it('is a button for the keyboard when it has no address', async () => {
    const heard = listen('voxClick');
    await mount('<vox-link>Toon meer</vox-link>');
    await userEvent.tab();
    await userEvent.keyboard('{Enter} ');
    expect(heard).toHaveLength(2);
  });

  it('drops an address that would run a script, and names itself', async () => {
    const link = await mount(
      `<vox-link link="javascript:alert(1)" input-aria="{'label': 'Terug'}"><i slot="icon">x</i>Terug</vox-link>`,
    );
    const anchor = inside(link, 'a');
    // The refused address leaves no href at all, and the label comes from an object written as
    // text with single quotes.
    expect([anchor.getAttribute('href'), anchor.ariaLabel]).toEqual([null, 'Terug']);
    // No icon position was given; the filled icon slot alone makes it "start".
    expect(anchor.className).toContain('vox-link--icon-start');
  });
});

describe('vox-map-marker', () => {
  it('answers to click, Enter and Space', async () => {
    const heard = listen('voxClick');
    const marker = await mount('<vox-map-marker>3</vox-map-marker>');
    inside(marker, '.vox-map-marker').focus();
    // Enter and Space count, the letter does not; with the click below that makes three.
    await userEvent.keyboard('{Enter} a');
    inside(marker, '.vox-map-marker').click();
    expect(heard).toHaveLength(3);
  });

  it('grows with its number', async () => {
    const marker = await mount('<vox-map-marker cluster>1</vox-map-marker>');
    await settled();
    const width = marker.offsetWidth;
    marker.textContent = '12345';
    await expect.poll(() => marker.offsetWidth).toBeGreaterThan(width + 10);
  });
});
