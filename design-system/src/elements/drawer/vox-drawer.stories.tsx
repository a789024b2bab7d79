import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxContextMenu, VoxDivider, VoxDrawer, VoxItem } from '../../../react/elements';

const open = (id: string) => () => void (document.getElementById(id) as HTMLVoxDrawerElement | null)?.show();

export const stories: Stories = {
  Drawers: () =>
    (['bottom', 'left', 'right'] as const).map((origin) => (
      <div key={origin}>
        <VoxButton variant="outlined" onVoxClick={open(`drawer-${origin}`)}>
          {origin}
        </VoxButton>
        <VoxDrawer id={`drawer-${origin}`} origin={origin}>
          <span slot="header">Reactie geplaatst</span>
          <p>U staat op plaats 4 van 41.</p>
          <VoxItem activatedState>
            <span slot="primary-text">Bekijk uw reacties</span>
          </VoxItem>
        </VoxDrawer>
      </div>
    )),
  'Context menu': () => (
    <>
      <VoxButton id="menu-target" variant="text">
        Meer
      </VoxButton>
      <VoxContextMenu target="#menu-target" trigger="click" position="start">
        <VoxItem activatedState>
          <span slot="primary-text">Delen</span>
        </VoxItem>
        <VoxDivider />
        <VoxItem activatedState>
          <span slot="primary-text">Verwijderen</span>
        </VoxItem>
      </VoxContextMenu>
    </>
  ),
};
