/*
 * Catalogue examples for the progress bar and the progress arrows. The bar is shown with a button
 * that moves it on and without an amount; the arrows with equal widths, with widths by content,
 * and empty.
 */
import { useState } from 'react';
import type { Stories } from '../../../catalogue/stories';
import {
  VoxButton,
  VoxIcon,
  VoxProgressArrow,
  VoxProgressArrowGroup,
  VoxProgressBar,
} from '../../../react/elements';

const wide = { width: '100%' };
/**
 * The soft hyphens stay invisible until a word has to be broken there.
 */
const steps = ['Contact opnemen', 'Aange\u00adboden', 'Eindcon\u00adtrole'];

const Wizard = () => {
  // Runs from 1 to 4 and then starts over, since 4 % 4 + 1 is 1. The bar thus shows 0.25, 0.5,
  // 0.75 and 1.
  const [page, setPage] = useState(1);
  return (
    <div style={{ ...wide, display: 'grid', gap: 16 }}>
      <VoxProgressBar aria-label="Voortgang" progress={page / 4} />
      <div>
        <VoxButton size="sm" onVoxClick={() => setPage((page % 4) + 1)}>
          Volgende stap
        </VoxButton>
      </div>
    </div>
  );
};

export const stories: Stories = {
  Progress: Wizard,
  'Without an amount': () => <VoxProgressBar style={wide} aria-label="Bezig met laden" indeterminate />,
  // Indexes 0 and 1 count as reached, so only the third step is drawn as future.
  Arrows: () => (
    <VoxProgressArrowGroup style={wide} distributeEvenly>
      {steps.map((step, index) => (
        <VoxProgressArrow key={step} color="success" future={index > 1}>
          {step}
        </VoxProgressArrow>
      ))}
    </VoxProgressArrowGroup>
  ),
  'Arrows by their content': () => (
    <VoxProgressArrowGroup style={wide}>
      <VoxProgressArrow>
        <VoxIcon name="done" />
      </VoxProgressArrow>
      <VoxProgressArrow color="secondary">
        Documenten nagekeken
        <span slot="shorthand">Papieren</span>
      </VoxProgressArrow>
      <VoxProgressArrow color="info">Klaar</VoxProgressArrow>
    </VoxProgressArrowGroup>
  ),
  'Empty arrows': () => (
    <VoxProgressArrowGroup>
      {steps.map((step, index) => (
        <VoxProgressArrow key={step} color="success" future={index > 0} />
      ))}
    </VoxProgressArrowGroup>
  ),
};
