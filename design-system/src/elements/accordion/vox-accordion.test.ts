/*
 * Drives the collapsible, the accordion and the content reveal in a real browser, because heights,
 * frames and key presses are what is tested. Markup is mounted, a property, style or key changes
 * it, and the outcome is read from `offsetHeight`, the shadow root or the events heard.
 * Expectations that follow a movement are polled. Those read at once demand that the layout is
 * right without waiting.
 */
import { describe, expect, it, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { inside, listen, mount, nextFrame, settled } from '../../../test/mount';

/**
 * Content of a known height, so that expected heights can be added up.
 */
const block = (height: number) => `<div style="height: ${height}px"></div>`;

describe('vox-collapsible', () => {
  it('tells when it starts and when it is done, and then follows its content', async () => {
    const names = ['Open', 'Opened', 'Close', 'Closed'];
    const heard: string[] = [];
    // The four listeners share one list, so it records the order of the events as well as their
    // number.
    for (const name of names) document.addEventListener(`voxCollapsible${name}`, () => heard.push(name));
    const element = await mount<HTMLVoxCollapsibleElement>(`<vox-collapsible>${block(80)}</vox-collapsible>`);
    // No height alone would leave links and buttons inside within reach of the Tab key;
    // `visibility: hidden` takes them out.
    expect([element.offsetHeight, inside(element, '[aria-hidden="true"]').style.visibility]).toEqual([
      0,
      'hidden',
    ]);
    element.open = true;
    await expect.poll(() => heard).toEqual(['Open', 'Opened']);
    // Only a height of `auto` follows later content. A fixed 80px left over from the movement
    // would cut off the block added next.
    await expect.poll(() => inside(element, '.vox-collapsible__panel').style.height).toBe('auto');
    element.insertAdjacentHTML('beforeend', block(20));
    // 80 + 20, read without polling: the browser has to find it in its next layout.
    expect(element.offsetHeight).toBe(100);
    element.open = false;
    await expect.poll(() => heard).toEqual(names);
    expect(element.offsetHeight).toBe(0);
  });

  // The minimum is a limit and not a fixed height: 60px of content under a limit of 100 stays 60,
  // while 160 is cut to 100 and has more to show. Two lines of 20px make 40, and the six words
  // need more lines than that in a width of 60px.
  it.each([
    ['min-height="100"', block(60), 60, false],
    ['min-height="100"', block(160), 100, true],
    [
      'min-lines="2"',
      '<p style="margin: 0; width: 60px; line-height: 20px">een twee drie vier vijf zes</p>',
      40,
      true,
    ],
  ])('closed with %s shows the beginning', async (minimum, content, height, more) => {
    const element = await mount<HTMLVoxCollapsibleElement>(
      `<vox-collapsible style="line-height: 20px; width: 60px" ${minimum}>${content}</vox-collapsible>`,
    );
    await expect.poll(() => element.offsetHeight).toBe(height);
    expect(await element.isCollapsingNeeded()).toBe(more);
  });

  it('is closed from its first frame on', async () => {
    document.body.insertAdjacentHTML('beforeend', `<vox-collapsible>${block(80)}</vox-collapsible>`);
    const element = document.querySelector('vox-collapsible')!;
    await element.componentOnReady();
    // A set keeps each different height once, so a single frame at 80px would add a second entry
    // and fail the test.
    const heights = new Set<number>();
    for (let frame = 0; frame < 6; frame++) {
      await nextFrame();
      heights.add(element.offsetHeight);
    }
    expect([...heights]).toEqual([0]);
  });

  it('stands still when it is opened again before it began to close', async () => {
    const element = await mount<HTMLVoxCollapsibleElement>(
      `<vox-collapsible open>${block(80)}</vox-collapsible>`,
    );
    await expect.poll(() => element.offsetHeight).toBe(80);
    // Both writes happen in one go, before a frame can be drawn, so no frame may show a height
    // other than 80.
    element.open = false;
    element.open = true;
    const heights = new Set<number>();
    for (let frame = 0; frame < 12; frame++) {
      await nextFrame();
      heights.add(element.offsetHeight);
    }
    expect([...heights]).toEqual([80]);
  });

  it('has no more to show when its lines just fit', async () => {
    const element = await mount<HTMLVoxCollapsibleElement>(
      '<vox-collapsible style="line-height: 21.3px" min-lines="2">een<br />twee</vox-collapsible>',
    );
    // Two lines of 21.3px are 42.6px, which `offsetHeight` rounds to 43. Comparing a rounded
    // height with an exact one could report a remainder that isn't there.
    await expect.poll(() => element.offsetHeight).toBe(43);
    expect(await element.isCollapsingNeeded()).toBe(false);
  });

  it('knows whether there is more as soon as it has loaded', async () => {
    const markup = '<vox-collapsible style="line-height: 20px" min-lines="2">een</vox-collapsible>';
    document.body.insertAdjacentHTML('beforeend', markup);
    const element = document.querySelector('vox-collapsible')!;
    await element.componentOnReady();
    // Asked straight after loading, without a frame in between: the answer can't depend on a
    // measurement that comes later.
    expect(await element.isCollapsingNeeded()).toBe(false);
  });

  it('is measured together with all others', async () => {
    await cdp().send('Performance.enable');
    // The browser counts layouts from the start of the page, so only the difference between two
    // readings says something.
    const countLayouts = async () => {
      const { metrics } = await cdp().send('Performance.getMetrics');
      return metrics.find(({ name }) => name === 'LayoutCount')!.value;
    };
    const before = await countLayouts();
    const one = '<vox-collapsible min-lines="1">een<br />twee</vox-collapsible>';
    const page = await mount(`<div style="line-height: 20px">${one.repeat(300)}</div>`);
    expect(page.offsetHeight).toBe(6000);
    // 300 elements of one 20px line give the 6000 above. Fewer than 150 layouts for 300 elements
    // means they can't each force their own, as reading and writing heights in turn would.
    expect((await countLayouts()) - before).toBeLessThan(150);
  });

  // An empty collapsible has no distance to move, and one under `display: none` has no layout.
  // Neither can count on a transition to end, yet both must end up following their content.
  it.each(['', 'display: none'])(
    'opened while nothing can move (%s), it shows what comes later',
    async (style) => {
      const page = await mount(`<div style="${style}"><vox-collapsible></vox-collapsible></div>`);
      const element = page.querySelector('vox-collapsible')!;
      element.open = true;
      await settled();
      await settled();
      element.insertAdjacentHTML('beforeend', block(70));
      page.style.display = 'block';
      await expect.poll(() => element.offsetHeight).toBe(70);
    },
  );
});

describe('a collapsible on a hidden page', () => {
  it('finds its closed height as soon as the page shows', async () => {
    const page = await mount<HTMLElement>(
      `<div style="display: none"><vox-collapsible min-height="100">${block(300)}</vox-collapsible></div>`,
    );
    // Under `display: none` there was no height to measure, so the limit of 100 for 300px of
    // content has to be found now.
    page.style.display = 'block';
    await expect.poll(() => page.offsetHeight).toBe(100);
  });
});

describe('vox-accordion', () => {
  it('opens by key, tells so, and stays deaf to what opens inside it', async () => {
    const opened = listen('voxAccordionOpened');
    const closes = listen('voxAccordionClose');
    const accordion = await mount<HTMLVoxAccordionElement>(
      `<vox-accordion><b slot="header"><i>Kop</i><i>2 regels</i></b><div slot="body"><vox-collapsible open>${block(50)}</vox-collapsible></div></vox-accordion>`,
    );
    const header = inside(accordion, '[role="button"]');
    header.focus();
    // The space bar goes to the focused header, a `div` that has no key behaviour of its own.
    await userEvent.keyboard(' ');
    expect(accordion.open).toBe(true);
    await expect.poll(() => opened).toHaveLength(1);
    // The two parts of the header, "Kop" and "2 regels", lie against each other in the markup, but
    // the name needs a space between them.
    expect([header.ariaExpanded, header.ariaLabel]).toEqual(['true', 'Kop 2 regels']);

    const innerClosed = listen('voxCollapsibleClosed');
    accordion.querySelector('vox-collapsible')!.open = false;
    await expect.poll(() => innerClosed).toHaveLength(1);
    // The inner collapsible's events pass through the accordion on their way up. An empty `closes`
    // shows that they weren't taken for its own.
    expect([accordion.open, closes]).toEqual([true, []]);
  });
});

describe('the header of a vox-accordion', () => {
  it('is named by its text of the moment', async () => {
    const accordion = await mount('<vox-accordion><b slot="header">Prijs</b></vox-accordion>');
    const label = () => inside(accordion, '[role="button"]').ariaLabel;
    // Changing a text node fires no `slotchange`, so this reaches the label through the mutation
    // observer.
    accordion.firstElementChild!.firstChild!.nodeValue = 'Prijs (2)';
    await expect.poll(label).toBe('Prijs (2)');
    // Now the header element itself is replaced: the observer has to move to the new one.
    accordion.innerHTML = '<b slot="header">Huur</b>';
    await expect.poll(label).toBe('Huur');
  });

  it('leaves the keys of a button in it alone', async () => {
    const accordion = await mount<HTMLVoxAccordionElement>(
      '<vox-accordion><div slot="header">Prijs <button>Uitleg</button></div></vox-accordion>',
    );
    const button = accordion.querySelector('button')!;
    // Stopping the click keeps it from the header. The key events still bubble, and the header has
    // to leave those alone by itself.
    const explain = vi.fn((event: Event) => event.stopPropagation());
    button.addEventListener('click', explain);
    button.focus();
    await userEvent.keyboard('{Enter} ');
    // Enter and space each press the button once, which makes two clicks and no opening.
    expect([explain.mock.calls.length, accordion.open]).toEqual([2, false]);
  });
});

describe('vox-content-reveal', () => {
  // The limit is 200px here: 150 fits without a button, 600 is cut to 200, and content of exactly
  // 200 already gets the button.
  it.each([
    [150, 150, false],
    [200, 200, true],
    [600, 200, true],
  ])('with %d px of content shows %d px', async (height, shown, hasToggle) => {
    const reveal = await mount(`<vox-content-reveal>${block(height)}</vox-content-reveal>`);
    const look = () => [
      inside(reveal, 'vox-collapsible').offsetHeight,
      Boolean(reveal.shadowRoot?.querySelector('vox-link')),
    ];
    await expect.poll(look).toEqual([shown, hasToggle]);
  });

  it('opens by a press anywhere on the line of its button', async () => {
    const reveal = await mount<HTMLVoxContentRevealElement>(
      `<vox-content-reveal>${block(600)}</vox-content-reveal>`,
    );
    const link = inside(reveal, 'vox-link');
    // Presses 4px from the right edge, at half the height, which is beside the text if the link
    // fills the line.
    await userEvent.click(link, { position: { x: link.offsetWidth - 4, y: link.offsetHeight / 2 } });
    expect(reveal.open).toBe(true);
  });

  it('gets its button when the content grows by itself', async () => {
    const reveal = await mount(`<vox-content-reveal><div></div></vox-content-reveal>`);
    // Content in a shadow root changes without any change to the children of the reveal, so its
    // size is the only sign that it grew.
    const picture = reveal.firstElementChild!.attachShadow({ mode: 'open' });
    picture.innerHTML = block(100);
    await expect.poll(() => reveal.shadowRoot?.querySelector('vox-link')).toBeNull();
    picture.innerHTML = block(600);
    await expect.poll(() => inside(reveal, 'vox-collapsible').offsetHeight).toBe(200);
    await expect.poll(() => reveal.shadowRoot?.querySelector('vox-link')).toBeTruthy();
  });

  it('is as high as it was when its page comes back', async () => {
    const page = await mount<HTMLElement>(
      `<div><vox-content-reveal>${block(600)}</vox-content-reveal></div>`,
    );
    const panel = () => inside(page.querySelector('vox-content-reveal')!, 'vox-collapsible').offsetHeight;
    await expect.poll(panel).toBe(200);
    page.style.display = 'none';
    await settled();
    await settled();
    page.style.display = 'block';
    // Not polled: the height has to be right in the first layout after the page returns, or the
    // page would jump.
    expect(panel()).toBe(200);
  });

  it('closes and drops its button when there is nothing left to show', async () => {
    const reveal = await mount<HTMLVoxContentRevealElement>(
      `<vox-content-reveal open>${block(600)}</vox-content-reveal>`,
    );
    await settled();
    // From 600px down to 50, which is below the limit, so being open no longer means anything.
    (reveal.firstElementChild as HTMLElement).style.height = '50px';
    await expect
      .poll(() => [reveal.open, reveal.shadowRoot?.querySelector('vox-link')])
      .toEqual([false, null]);
  });
});
