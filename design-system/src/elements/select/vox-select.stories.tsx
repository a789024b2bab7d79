import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxForm, VoxSelect } from '../../../react/elements';

const reasons = (
  <>
    <option value="">Kies een reden</option>
    <option value="1">De woning is te klein</option>
    <option value="2">De huur is te hoog</option>
    <option value="3">De buurt past niet bij mij, bij mijn werk en bij de school van mijn kinderen</option>
  </>
);

export const stories: Stories = {
  Choice: () => (
    <VoxForm>
      <VoxSelect label="Reden van weigering" required>
        {reasons}
      </VoxSelect>
      <VoxSelect label="Gekozen" value="3">
        {reasons}
      </VoxSelect>
      <VoxButton type="submit">Versturen</VoxButton>
    </VoxForm>
  ),
  Sizes: () => (
    <>
      {['sm', 'md', 'lg'].map((size) => (
        <VoxSelect key={size} label={`Maat ${size}`} size={size} value="2">
          {reasons}
        </VoxSelect>
      ))}
    </>
  ),
  States: () => (
    <>
      <VoxSelect label="Uitgeschakeld" disabled value="1">
        {reasons}
      </VoxSelect>
      <VoxSelect label="Ongeldig" required ref={(select) => void select?.validate?.(true)}>
        {reasons}
      </VoxSelect>
    </>
  ),
};
