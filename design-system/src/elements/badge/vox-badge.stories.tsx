/*
 * Shows the badge in its colours, in its shapes and on the corner of other content, where the
 * `overlayed` slot holds what it sits on.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxBadge, VoxIcon } from '../../../react/elements';

/**
 * Handed to `color` as they are, and used as the text of each badge too.
 */
const colors = ['primary', 'secondary', 'accent-01', 'danger', 'success', 'info-subtle', 'grey-100', 'loud'];

export const stories: Stories = {
  Colours: () => colors.map((color) => <VoxBadge key={color} color={color}>{`Badge ${color}`}</VoxBadge>),
  // The last one has no content and so shows the dot. The pills with "3" and "120" show how the
  // shape grows with the text.
  Shapes: () => (
    <>
      <VoxBadge>3</VoxBadge>
      <VoxBadge pill>3</VoxBadge>
      <VoxBadge pill>120</VoxBadge>
      <VoxBadge outlined>Nieuw</VoxBadge>
      <VoxBadge pill outlined>
        Nieuw
      </VoxBadge>
      <VoxBadge className="vox-badge-square">Vierkant</VoxBadge>
      <VoxBadge />
    </>
  ),
  'On other content': () => (
    <>
      <VoxBadge pill color="danger">
        <VoxIcon slot="overlayed" name="notifications" />3
      </VoxBadge>
      <VoxBadge pill color="danger">
        <VoxIcon slot="overlayed" name="notifications" />
      </VoxBadge>
      <VoxBadge pill color="danger" offsetX={-4} offsetY={-4}>
        <span slot="overlayed" className="vox-bg-grey-50 vox-padding-4 vox-block">
          Berichten
        </span>
        12
      </VoxBadge>
    </>
  ),
};
