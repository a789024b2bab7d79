/*
 * Catalogue examples of vox-range-slider with one knob and with two, disabled, in error and in a
 * narrow space. The error comes from the page: a voxValidate listener writes its own
 * validationState into the event's detail, and the call of validate in the ref sets that event
 * off.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxRangeSlider } from '../../../react/elements';

export const stories: Stories = {
  Range: () => (
    <VoxRangeSlider label="Huurprijs" min={0} max={2500} multipleKnobs value="[400, 1250]">
      <span slot="content-start-1">€</span>
      <span slot="content-start-2">€</span>
    </VoxRangeSlider>
  ),
  'One number': () => <VoxRangeSlider label="Afstand in km" min={0} max={50} step={5} value="15" />,
  States: () => (
    <>
      <VoxRangeSlider label="Uitgeschakeld" disabled max={10} multipleKnobs value="[2, 7]" />
      <VoxRangeSlider
        label="Ongeldig"
        max={10}
        multipleKnobs
        onVoxValidate={({ detail }) => {
          detail.validationState = { valid: false, reason: 'x', message: 'Kies een kleiner bereik' };
        }}
        ref={(slider) => void slider?.validate?.(true)}
      />
    </>
  ),
  Narrow: () => (
    <div style={{ width: 200 }}>
      <VoxRangeSlider label="Kamers" min={1} max={8} multipleKnobs />
    </div>
  ),
};
