/*
 * Mounts each element empty, then appends a span to the given slot and waits for the redraw. A
 * child has client rectangles only while it is rendered, so exactly one shows that the slot was
 * drawn after the child arrived.
 */
import { expect, it } from 'vitest';
import { mount, settled } from '../../test/mount';

it.each([
  ['vox-checkbox', ''],
  ['vox-header-set', 'header-start'],
  ['vox-input-number', 'content-start'],
  ['vox-input-search', 'label'],
  ['vox-input-text', 'label'],
  ['vox-item', 'secondary-text'],
  ['vox-link', 'icon'],
  ['vox-progress-arrow', 'shorthand'],
  ['vox-radio', ''],
  ['vox-range-slider', 'content-start-1'],
  ['vox-switch', ''],
  ['vox-tab', 'icon'],
  ['vox-textarea', 'label'],
])('%s shows what is put into it later (slot "%s")', async (tag, slot) => {
  const element = await mount(`<${tag}></${tag}>`);
  const child = document.createElement('span');
  child.slot = slot;
  child.textContent = 'Later';
  element.append(child);
  await settled();
  await expect.poll(() => child.getClientRects().length).toBe(1);
});
