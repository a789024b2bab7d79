/*
 * Shows the backdrop over a line of text, bare and with an icon in its `close` slot; the minimum
 * height of the paragraph gives it something to cover.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxBackdrop, VoxIcon } from '../../../react/elements';

export const stories: Stories = {
  Shown: () => (
    <>
      <p style={{ minHeight: 120 }}>Wat eronder ligt, blijft vaag te zien.</p>
      <VoxBackdrop show />
    </>
  ),
  'With a way to close': () => (
    <>
      <p style={{ minHeight: 120 }}>Wat eronder ligt, blijft vaag te zien.</p>
      <VoxBackdrop show>
        <VoxIcon slot="close" name="xmark" library="fa-solid" style={{ color: 'white' }} />
      </VoxBackdrop>
    </>
  ),
};
