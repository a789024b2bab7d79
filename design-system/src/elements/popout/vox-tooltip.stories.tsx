/*
 * Shows a dark and a light tooltip, each tied by an id selector to its own button, with room below
 * for the panel to open in.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxTooltip } from '../../../react/elements';

export const stories: Stories = {
  'Point at it': () =>
    ['dark', 'light'].map((theme) => (
      <div key={theme} style={{ paddingBottom: 56 }}>
        <VoxButton id={`tooltip-${theme}`} variant="outlined">
          {theme}
        </VoxButton>
        <VoxTooltip theme={theme} target={`#tooltip-${theme}`} arrow>
          Zo lang staat u ingeschreven
        </VoxTooltip>
      </div>
    )),
};
