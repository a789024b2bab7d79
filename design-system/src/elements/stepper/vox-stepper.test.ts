/*
 * Runs the stepper with real steps in a browser and checks what it hands down to them: which is
 * active, which are locked and which line follows. The helper below mounts a stepper and sums each
 * step up in a short string, so a test can compare the whole row at once. Navigation events are
 * collected from the page and polled for, because they come after a delay.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

// The last test resizes the window; the others expect this size.
afterEach(() => page.viewport(390, 844));

/**
 * Each entry of steps holds the attributes of one step, so the array's length is also the number
 * of steps.
 */
const stepper = async (attributes = '', steps = ['', '', '']) => {
  const element = await mount<HTMLVoxStepperElement>(
    `<vox-stepper ${attributes}>${steps.map((own, index) => `<vox-step ${own}>Stap ${index}</vox-step>`).join('')}</vox-stepper>`,
  );
  const list = [...element.querySelectorAll('vox-step')];
  // Reads properties, not attributes: an active, locked step with a dotted line becomes "active
  // disabled dotted", and flags that are off leave no gap.
  const looks = () =>
    list.map(({ active, disabled, lineType }) =>
      [active && 'active', disabled && 'disabled', lineType].filter(Boolean).join(' '),
    );
  // Clicks the inner button, because that is where a locked step is really disabled.
  const press = (index: number) => inside(list[index]!, '.vox-step').click();
  return { element, list, looks, press, navigations: listen<{ step: number }>('voxStepperNavigate') };
};

describe('vox-stepper', () => {
  it('locks what the user has not got to yet', async () => {
    const { list, looks, navigations } = await stepper();
    // Even the active step is locked while it is unvisited. The last one has no line after it.
    expect(looks()).toEqual(['active disabled dotted', 'disabled dotted', 'disabled none']);
    expect(list.map((step) => inside(step, '.vox-step__indicator').textContent)).toEqual(['1', '2', '3']);
    expect(navigations).toEqual([]);
  });

  it('moves on to the last of two steps asked for, and tells of that one', async () => {
    const { element, looks, navigations } = await stepper();
    await element.activateStep(1);
    await element.activateStep(2);
    // Right after the calls no step is active: the old one has been released and the new one still
    // waits for the timer. The second call has cancelled the first one's timer, so step 1 is never
    // announced.
    expect(looks()).toEqual(['solid', 'solid', 'disabled none']);
    await expect.poll(() => navigations).toEqual([{ step: 2 }]);
    expect(looks()).toEqual(['solid', 'solid', 'active disabled none']);
  });

  it('opens a step that has been started, and ticks off what is complete', async () => {
    const { element, list, looks, press, navigations } = await stepper();
    await element.setStepStatus(2, 'incomplete');
    await element.setStepStatus(0, 'complete');
    expect(looks()).toEqual(['active dotted', 'disabled dotted', 'none']);
    // The buttons must be redrawn before the clicks, or step 2 would still be disabled in the DOM.
    await settled();
    // Step 1 is still locked, so this click must leave no trace in the events.
    press(1);
    press(2);
    await expect.poll(() => navigations).toEqual([{ step: 2 }]);
    await settled();
    expect(inside(list[0]!, 'vox-icon').getAttribute('name')).toBe('check');
  });

  it('leaves only the locks of the page where steps have no order', async () => {
    // The attribute disabled="false" counts as no lock, unlike a bare disabled.
    const { element, list, looks } = await stepper('non-linear', ['', 'disabled', 'disabled="false"']);
    expect(looks()).toEqual(['active dotted', 'disabled dotted', 'none']);
    list[1]!.removeAttribute('disabled');
    await expect.poll(() => looks()[1]).toBe('dotted');
    // The new step makes the third one no longer the last, so its line changes from none to
    // dotted.
    element.append(document.createElement('vox-step'));
    await expect.poll(() => looks()[2]).toBe('dotted');
  });

  it('refuses a step that is not there', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const { element, looks } = await stepper();
    const before = looks();
    await element.activateStep(3);
    await element.activateStep(-1);
    await element.setStepStatus(5, 'complete');
    expect(error.mock.calls.flat()).toEqual([
      'vox-stepper: trying to navigate to an out-of-bounds step index: 3 (registered steps: 0 - 2)',
      'vox-stepper: trying to navigate to an out-of-bounds step index: -1 (registered steps: 0 - 2)',
      'vox-stepper: step index 5 not round (registered steps: 0 - 2)',
    ]);
    // A refused index leaves both the active step and the looks of the row as they were.
    expect([element.activeStep, looks()]).toEqual([0, before]);
  });

  it('leaves a step with an address to the browser, as long as it is not locked', async () => {
    const activations = listen('voxActivate');
    // The first step is complete and so open even while active; the second is unvisited and loses
    // its href.
    const { list } = await stepper('', ['status="complete" link="#een"', 'link="#twee"']);
    const [open, locked] = list.map((step) => inside<HTMLAnchorElement>(step, 'a'));
    expect([open!.hash, locked!.hasAttribute('href')]).toEqual(['#een', false]);
    open!.focus();
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => location.hash).toBe('#een');
    expect(activations).toEqual([]);
    // Takes the hash off the address again, so the next test doesn't start with it.
    history.replaceState(null, '', location.pathname + location.search);
  });

  // The two widths lie on either side of the point where titles appear; a title box of 1 px or
  // less counts as hidden.
  it.each([
    [839, false],
    [840, true],
  ])('%i px wide: shows titles: %s', async (width, shows) => {
    await page.viewport(width, 844);
    const { list } = await stepper();
    expect(inside(list[0]!, '.vox-step__title-container').offsetWidth > 1).toBe(shows);
  });
});
