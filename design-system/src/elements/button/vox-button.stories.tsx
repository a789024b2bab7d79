/*
 * Shows buttons by preset, size and shape, and joined in groups together with badges. The stories
 * for presets and for a picture both run through the same list of variants, so a variant added
 * there appears in both.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxBadge, VoxBadgeGroup, VoxButton, VoxButtonGroup, VoxIcon } from '../../../react/elements';

/**
 * Crossed with the three variants this makes 27 buttons, in a row for each preset. "white" is not
 * among them, as it has a story of its own on a dark ground.
 */
const presets = ['primary', 'secondary', 'accent', 'neutral', 'danger', 'info', 'success', 'loud', 'muted'];
const variants = ['contained', 'outlined', 'text'];

export const stories: Stories = {
  Presets: () =>
    presets.map((preset) => (
      <div key={preset} className="vox-flex vox-gap-2" style={{ flexWrap: 'wrap' }}>
        {variants.map((variant) => (
          <VoxButton key={variant} preset={preset} variant={variant}>
            {preset}
          </VoxButton>
        ))}
      </div>
    )),
  'On a picture': () => (
    <div style={{ background: '#345', padding: 16, display: 'flex', flexWrap: 'wrap', gap: 8 }}>
      {variants.map((variant) => (
        <VoxButton key={variant} preset="white" variant={variant}>
          {variant}
        </VoxButton>
      ))}
    </div>
  ),
  Sizes: () =>
    ['sm', 'md', 'lg'].map((size) => (
      <VoxButton key={size} size={size}>
        <VoxIcon name="done" />
        Reageren
      </VoxButton>
    )),
  // The square button holds just an icon, so `inputAria` gives it the name that its content lacks.
  // The one with a `link` shows a button that leads to another page, in a new tab.
  Shapes: () => (
    <>
      <VoxButton pill>Pil</VoxButton>
      <VoxButton aspectSquare pill inputAria={{ label: 'Sluiten' }}>
        <VoxIcon name="close" />
      </VoxButton>
      <VoxButton disabled>Niet beschikbaar</VoxButton>
      <VoxButton link="https://example.org" linkTarget="_blank" variant="outlined">
        Naar de website
      </VoxButton>
    </>
  ),
  // The group only joins what is put in it: size and variant are set on each button separately.
  Groups: () => (
    <>
      <VoxButtonGroup>
        <VoxButton size="sm">Lijst</VoxButton>
        <VoxButton size="sm" variant="outlined">
          Foto's
        </VoxButton>
        <VoxButton size="sm" variant="outlined">
          Kaart
        </VoxButton>
      </VoxButtonGroup>
      <VoxBadgeGroup>
        <VoxBadge color="success">Nieuw</VoxBadge>
        <VoxBadge color="info">12 reacties</VoxBadge>
      </VoxBadgeGroup>
    </>
  ),
};
