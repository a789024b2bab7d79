/*
 * Catalogue examples of the number field: amounts with groups, a currency or bounds, and the
 * disabled and invalid states.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxInputNumber } from '../../../react/elements';

const wide = { width: '100%' };

export const stories: Stories = {
  Numbers: () => (
    <>
      <VoxInputNumber style={wide} label="Inkomen per jaar" value="41250,5" separateThousands>
        <span slot="content-start">€</span>
      </VoxInputNumber>
      <VoxInputNumber style={wide} label="Huur per maand" value="879,3" currency="EUR" minDecimalPlaces={2} />
      <VoxInputNumber
        style={wide}
        label="Aantal personen"
        value="2"
        min={1}
        max={8}
        maxDecimalPlaces={0}
        required
      />
    </>
  ),
  // The value 12 exceeds the max of 8, but it is validate(true) that brings out the error. React
  // also calls the ref with null, hence the optional chaining.
  States: () => (
    <>
      <VoxInputNumber style={wide} label="Uitgeschakeld" value="3" disabled />
      <VoxInputNumber
        style={wide}
        label="Te hoog"
        value="12"
        max={8}
        ref={(input) => void input?.validate?.(true)}
      />
    </>
  ),
};
