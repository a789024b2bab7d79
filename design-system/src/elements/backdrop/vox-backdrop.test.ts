/*
 * Takes one backdrop through a click, hiding and a move in the document, and then compares the
 * events it gave.
 */
import { expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

it('tells of each click on it and of Escape once, shown or not', async () => {
  const causes = listen<Event>('voxBackdropClosed');
  const backdrop = await mount<HTMLVoxBackdropElement>(
    '<vox-backdrop show z-index="0"><button slot="close">Sluiten</button></vox-backdrop>',
  );
  // Zero must arrive as a value and not count as a missing one.
  expect(inside(backdrop, '.vox-backdrop').style.zIndex).toBe('0');
  backdrop.querySelector('button')?.click();
  backdrop.show = false;
  // Moving it disconnects and connects it again; a key listener left behind would show as a second
  // "keydown".
  document.body.prepend(backdrop);
  await settled();
  await userEvent.keyboard('a{Escape}');
  expect(causes.map(({ type }) => type)).toEqual(['click', 'keydown']);
});
