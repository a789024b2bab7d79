/*
 * Shows cards on their own and in groups: presets on and off, a required choice of one, and cards
 * with a checkbox or radio inside. The required group calls validate(true) through its ref, so it
 * counts as touched while nothing is chosen and shows its message.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxCheckbox, VoxRadio, VoxSelectable, VoxSelectableGroup } from '../../../react/elements';

/**
 * The manual preset is left out, because it needs a checkbox or radio inside.
 */
const presets = ['fill', 'subtle'];
const wide = { width: '100%' };

/**
 * A manual card passes its state to the mark only when that changes, so the chosen one sets both
 * selected and checked.
 */
export const stories: Stories = {
  Presets: () => (
    <div style={{ ...wide, display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 12 }}>
      {presets.flatMap((preset) => [
        <VoxSelectable key={`${preset}-off`} preset={preset} value={preset}>
          {preset}
        </VoxSelectable>,
        <VoxSelectable key={preset} preset={preset} value={preset} selected>
          {preset}, gekozen
        </VoxSelectable>,
      ])}
      <VoxSelectable value="uit" disabled>
        Niet te kiezen
      </VoxSelectable>
    </div>
  ),
  'One of them, required': () => (
    <VoxSelectableGroup exclusive required style={wide} ref={(group) => void group?.validate(true)}>
      {['Met een app', 'Met een sms', 'Met een e-mail'].map((method) => (
        <VoxSelectable key={method} value={method}>
          <b>{method}</b>
          <div>U krijgt bij elke aanmelding een code</div>
        </VoxSelectable>
      ))}
    </VoxSelectableGroup>
  ),
  'With a mark inside': () => (
    <VoxSelectableGroup inline>
      <VoxSelectable preset="manual" value="balkon">
        <VoxCheckbox>Balkon</VoxCheckbox>
      </VoxSelectable>
      <VoxSelectable preset="manual" value="tuin" selected>
        <VoxRadio checked>Tuin</VoxRadio>
      </VoxSelectable>
    </VoxSelectableGroup>
  ),
};
