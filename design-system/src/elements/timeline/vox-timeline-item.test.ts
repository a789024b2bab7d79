/*
 * Checks the timeline elements by what the browser really paints and focuses: line colours, marker
 * widths, heights and the active element. The folding is followed from both sides, by mouse and by
 * keyboard, as the focus has to survive the loss of the button that was used.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const item = '<vox-item><span slot="primary-text">Gereageerd</span></vox-item>';

/**
 * Both lines are in the markup whatever the attributes are; one that should not show is
 * transparent. The result tells for the upper and then the lower line whether it has a colour.
 */
const lineColors = (host: Element) =>
  [...host.shadowRoot!.querySelectorAll('.vox-timeline-item__progress__line')].map(
    (line) => getComputedStyle(line).backgroundColor !== 'rgba(0, 0, 0, 0)',
  );

describe('vox-timeline-item', () => {
  it.each([
    ['', [true, true]],
    ['top', [false, true]],
    ['bottom', [true, false]],
    ['top bottom current', [false, false]],
  ])('draws the line above and below it: "%s"', async (attributes, expected) => {
    const entry = await mount(`<vox-timeline-item ${attributes}>${item}</vox-timeline-item>`);
    expect(lineColors(entry)).toEqual(expected);
  });

  it.each([
    ['dot', 24],
    ['dashed', 2],
  ])('stresses what is current, also beside a marker of the kind "%s"', async (marker, width) => {
    const entry = await mount(`<vox-timeline-item marker="${marker}" current>${item}</vox-timeline-item>`);
    expect(inside<HTMLElement>(entry, '.vox-timeline-item__progress__marker').offsetWidth).toBe(width);
    // Measured on the slotted content, which inherits its colour and weight from the item around
    // it.
    const { color, fontWeight } = getComputedStyle(entry.firstElementChild!);
    expect([color, fontWeight]).toEqual(['rgb(27, 108, 168)', '700']);
  });

  it('lets the clicks of its content through', async () => {
    const clicks = listen('voxClick');
    const entry = await mount(`<vox-timeline-item>${item}</vox-timeline-item>`);
    // The event bubbles but is not composed, so it stays within the shadow root of the inner item.
    // What arrives outside is the voxClick that follows from it.
    inside(entry.firstElementChild!, '.vox-item').dispatchEvent(new MouseEvent('click', { bubbles: true }));
    expect(clicks).toHaveLength(1);
  });
});

describe('vox-timeline-collapsible', () => {
  it('shows its events in its place after a click, and stays that way', async () => {
    const run = await mount<HTMLVoxTimelineCollapsibleElement>(
      `<vox-timeline-collapsible expand-label="Toon 2">
        <vox-timeline-item>${item}</vox-timeline-item><vox-timeline-item>${item}</vox-timeline-item>
      </vox-timeline-collapsible>`,
    );
    const folded = () => run.shadowRoot!.querySelector<HTMLElement>('[class*="--collapsed"]');
    // While folded there is no slot in the render, so the events have no box and measure 0.
    const heights = () => [...run.children].map((entry) => entry.getBoundingClientRect().height > 0);
    expect([folded()?.textContent, heights()]).toEqual(['Toon 2', [false, false]]);
    run.expandLabel = 'Toon 3';
    await settled();
    expect(folded()?.textContent).toBe('Toon 3');
    // This click comes without focus, so the run unfolds and leaves the focus alone.
    folded()!.click();
    await settled();
    // A new label causes another render, which must not fold the events again.
    run.expandLabel = 'Toon 4';
    await settled();
    expect([folded(), heights()]).toEqual([null, [true, true]]);
  });

  it('unfolds by keyboard, and the focus goes on at what it shows', async () => {
    const run = await mount(
      `<vox-timeline-collapsible expand-label="Toon 1">
        <vox-timeline-item><button>Uitleg</button></vox-timeline-item>
      </vox-timeline-collapsible>`,
    );
    await userEvent.tab();
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => run.querySelector('button')!.checkVisibility()).toBe(true);
    // Enter removed the button and moved the focus to the host, so one more tab reaches the first
    // thing inside the run.
    await userEvent.tab();
    expect(document.activeElement?.textContent).toBe('Uitleg');
  });
});

describe('vox-timeline-divider', () => {
  it('reaches the right edge', async () => {
    const divider = await mount('<vox-timeline-divider></vox-timeline-divider>');
    const rule = inside(divider, 'vox-divider').getBoundingClientRect();
    expect(rule.right).toBe(divider.getBoundingClientRect().right);
    // Guards against a rule without width, which could still end at the right edge.
    expect(rule.width).toBeGreaterThan(100);
  });
});
