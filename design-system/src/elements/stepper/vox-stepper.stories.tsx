/*
 * Shows one set of four steps in three steppers: part of the way along, free of order, and
 * vertical. The step elements are made once and used by each story.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxStep, VoxStepper } from '../../../react/elements';

const steps = {
  Gegevens: 'Wie je bent',
  Inkomen: 'Wat je verdient',
  Documenten: 'Wat we nodig hebben',
  Controleren: 'Klopt alles?',
};

/**
 * The first three steps take their status by index; the fourth finds none in the list and falls
 * back to "unvisited".
 */
const content = Object.entries(steps).map(([title, subtitle], index) => (
  <VoxStep key={title} status={(['complete', 'incomplete', 'unvisited'] as const)[index] ?? 'unvisited'}>
    {title}
    <span slot="subtitle">{subtitle}</span>
  </VoxStep>
));

export const stories: Stories = {
  'Under way': () => (
    <VoxStepper activeStep={2} style={{ width: '100%' }}>
      {content}
    </VoxStepper>
  ),
  'In any order': () => (
    <VoxStepper nonLinear style={{ width: '100%' }}>
      {content}
    </VoxStepper>
  ),
  Vertical: () => (
    <VoxStepper activeStep={1} variant="vertical">
      {content}
    </VoxStepper>
  ),
};
