/*
 * Catalogue examples of the context menu beside a button. Two are open from the start and have no
 * trigger, while the last begins closed and opens by a click on its target. The wrappers with a
 * fixed height belong to the two open ones.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxContextMenu, VoxDivider, VoxItem } from '../../../react/elements';

const content = (
  <>
    <VoxItem activatedState>
      <span slot="primary-text">Delen</span>
    </VoxItem>
    <VoxItem activatedState>
      <span slot="primary-text">Bewaren</span>
    </VoxItem>
    <VoxDivider />
    <VoxItem activatedState>
      <span slot="primary-text">Verwijderen</span>
    </VoxItem>
  </>
);

/**
 * Menus find their button by a selector, so each story has an id of its own. With a shared id,
 * stories on one page could end up at the same button.
 */
export const stories: Stories = {
  Open: () => (
    <div style={{ height: 260 }}>
      <VoxButton id="open-menu-target" variant="outlined">
        Meer
      </VoxButton>
      <VoxContextMenu open target="#open-menu-target" position="start">
        {content}
      </VoxContextMenu>
    </div>
  ),
  'With a heading': () => (
    <div style={{ height: 300 }}>
      <VoxButton id="headed-menu-target" variant="outlined">
        Meer
      </VoxButton>
      <VoxContextMenu open target="#headed-menu-target" position="start">
        <div className="vox-label">Deze woning</div>
        {content}
      </VoxContextMenu>
    </div>
  ),
  'By a click': () => (
    <>
      <VoxButton id="menu-target" variant="outlined">
        Meer
      </VoxButton>
      <VoxContextMenu target="#menu-target" trigger="click" position="start">
        {content}
      </VoxContextMenu>
    </>
  ),
};
