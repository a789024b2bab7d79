/*
 * Presses the chip by mouse and keyboard in a browser and compares which of its three events were
 * heard. Listening starts before mounting, so an event sent while the chip loads would be counted
 * too.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

const text = '<span slot="primary-text">Lindeveld</span>';
const hear = () => ({
  clicks: listen('voxClick'),
  selects: listen('voxSelect'),
  deletes: listen('voxDelete'),
});
/**
 * Counts come in the order of the keys in hear: [0, 0, 2] means no clicks, no selections and two
 * deletions.
 */
const count = (heard: Record<string, unknown[]>) => Object.values(heard).map(({ length }) => length);

describe('vox-chip', () => {
  it('is pressed by click, Enter and Space', async () => {
    const heard = hear();
    const chip = await mount(`<vox-chip>${text}</vox-chip>`);
    await userEvent.click(chip);
    // The space after {Enter} is a key press as well, which makes three with the click.
    await userEvent.keyboard('{Enter} ');
    expect(count(heard)).toEqual([3, 0, 0]);
  });

  it('selects once a press, and once when the page does', async () => {
    const heard = hear();
    const chip = await mount<HTMLVoxChipElement>(`<vox-chip selectable>${text}</vox-chip>`);
    await userEvent.click(chip);
    await settled();
    expect([chip.selected, chip.getAttribute('selected')]).toEqual([true, 'true']);
    // A change by the page emits voxSelect but not voxClick, hence two selections against one
    // click.
    chip.selected = false;
    await settled();
    expect(heard.selects).toEqual([true, false]);
    expect(heard.clicks).toHaveLength(1);
    await expect.poll(() => inside(chip, '.vox-chip__checkmark').offsetWidth).toBe(0);
  });

  it('is removed without being pressed', async () => {
    const heard = hear();
    const chip = await mount(`<vox-chip deletable selectable>${text}</vox-chip>`);
    await userEvent.click(inside(chip, '.vox-chip__delete-button'));
    await userEvent.keyboard('{Enter}');
    expect(count(heard)).toEqual([0, 0, 2]);
  });

  it('does nothing while disabled', async () => {
    const heard = hear();
    const chip = await mount(`<vox-chip disabled deletable selectable>${text}</vox-chip>`);
    for (const button of chip.shadowRoot!.querySelectorAll<HTMLElement>('[role="button"]')) {
      // An element with tabIndex -1 still takes focus from script, so the key does reach the
      // disabled button.
      button.focus();
      await userEvent.keyboard('{Enter}');
      button.click();
    }
    expect(count(heard)).toEqual([0, 0, 0]);
  });
});
