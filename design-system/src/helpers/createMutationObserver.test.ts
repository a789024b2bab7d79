/*
 * Adds a slotted child and moves its element within the same task, before a mutation observer
 * could report the child; a single client rect shows that it is drawn nevertheless.
 */
import { expect, it } from 'vitest';
import { mount, settled } from '../../test/mount';

it.each([
  ['vox-card', 'footer'],
  ['vox-dwelling-card', 'description'],
  ['vox-modal open', 'footer'],
])('<%s> shows what it got just before it was moved on the page (slot "%s")', async (tag, slot) => {
  const element = await mount(`<${tag}></${tag.split(' ')[0]}>`);
  const child = document.createElement('span');
  child.slot = slot;
  child.textContent = 'Later';
  element.append(child);
  document.body.prepend(element);
  await settled();
  await expect.poll(() => child.getClientRects().length).toBe(1);
});
