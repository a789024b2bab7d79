/*
 * Shows the popout in the catalogue: open and as wide as its target, open on each side with an
 * arrow, and opened by a press. Each popout finds its button by id, so the ids must differ.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxPopout } from '../../../react/elements';

/**
 * The padding lies on the side where the panel opens: "top" gets 72px above the button, so the
 * open panel has room there.
 */
const sides = { top: '72px 0 0', right: '0 84px 0 0', bottom: '0 0 72px', left: '0 0 0 84px' };

export const stories: Stories = {
  'As wide as its target': () => (
    <div style={{ height: 150 }}>
      <VoxButton id="popout-stretch" variant="outlined">
        Kies een woonplaats
      </VoxButton>
      <VoxPopout open target="#popout-stretch">
        Eindhoven, Helmond of Best
      </VoxPopout>
    </div>
  ),
  'On every side, with an arrow': () =>
    Object.entries(sides).map(([side, padding]) => (
      <div key={side} style={{ padding }}>
        <VoxButton id={`popout-${side}`} variant="outlined">
          {side}
        </VoxButton>
        <VoxPopout open arrow position="center" placement={side} target={`#popout-${side}`}>
          Tekst
        </VoxPopout>
      </div>
    )),
  'By a press': () => (
    <div>
      <VoxButton id="popout-press" variant="outlined">
        Druk hier
      </VoxButton>
      <VoxPopout trigger="click" animation="grow" position="start" target="#popout-press">
        Een druk ernaast sluit dit weer.
      </VoxPopout>
    </div>
  ),
};
