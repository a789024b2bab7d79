/*
 * Shows the select in three sizes, disabled, and in the state after a failed check: the required
 * story calls validate(true) through its ref, so nobody has to visit the field first.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxSelect } from '../../../react/elements';

const reasons = ['Te duur', 'Te klein', 'Andere woning gevonden', 'De buurt past niet bij mij of mijn gezin'];
/**
 * Values count from 1, so the value 4 in the sizes picks the last and longest reason.
 */
const options = reasons.map((reason, index) => (
  <option key={reason} value={index + 1}>
    {reason}
  </option>
));
const wide = { width: '100%' };

export const stories: Stories = {
  Sizes: () =>
    ['sm', 'md', 'lg'].map((size) => (
      <VoxSelect key={size} style={wide} size={size} label={`Reden (${size})`} value="4">
        {options}
      </VoxSelect>
    )),
  'Required, nothing chosen': () => (
    <VoxSelect style={wide} label="Waarom weigert u?" required ref={(select) => void select?.validate(true)}>
      <option value="">Kies een reden</option>
      {options}
    </VoxSelect>
  ),
  Disabled: () => (
    <VoxSelect style={wide} label="Bestand" disabled>
      <option>Huurcontract.pdf</option>
    </VoxSelect>
  ),
};
