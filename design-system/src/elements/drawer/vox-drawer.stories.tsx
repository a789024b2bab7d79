/*
 * Shows the drawer in the catalogue, three times already open inside a story's frame and once as
 * three closed drawers with a button each. The framed ones take their state from the open
 * property. Those to try are opened through their show() method, found by an id that the button
 * and the drawer build from the same origin.
 */
import type { CSSProperties } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxDivider, VoxDrawer, VoxItem } from '../../../react/elements';
import { wrapElement } from '../../../react/wrapElement';

/** Stays inside the frame of its story. */
const FramedDrawer = wrapElement('vox-drawer');

/**
 * Returns a handler, so the element is looked up at the click and not while the story renders. An
 * id that isn't found does nothing.
 */
const open = (id: string) => () => void (document.getElementById(id) as HTMLVoxDrawerElement | null)?.show();

const rows = (
  <>
    <VoxItem activatedState>
      <span slot="primary-text">Bekijk uw reacties</span>
    </VoxItem>
    <VoxDivider />
    <VoxItem activatedState>
      <span slot="primary-text">Zoek verder</span>
    </VoxItem>
  </>
);

/**
 * The cast is needed because CSSProperties doesn't know custom properties.
 */
const side = { '--vox-drawer-size': '240px' } as CSSProperties;

export const stories: Stories = {
  'From below': () => (
    <>
      <div style={{ height: 320 }} />
      <FramedDrawer open>
        <span slot="header">Reactie geplaatst</span>
        <p style={{ marginTop: 0 }}>U staat op plaats 4 van 41.</p>
        {rows}
      </FramedDrawer>
    </>
  ),
  'From the left, with a way to close in the corner': () => (
    <>
      <div style={{ height: 240 }} />
      <FramedDrawer open origin="left" noCloseButton closeButton="backdrop" style={side}>
        {rows}
      </FramedDrawer>
    </>
  ),
  'From the right': () => (
    <>
      <div style={{ height: 240 }} />
      <FramedDrawer open origin="right" boxShadow="light-lg" style={side}>
        <span slot="header">Filters</span>
        {rows}
      </FramedDrawer>
    </>
  ),
  'To try': () =>
    (['bottom', 'left', 'right'] as const).map((origin) => (
      <div key={origin}>
        <VoxButton variant="outlined" onVoxClick={open(`drawer-${origin}`)}>
          {origin}
        </VoxButton>
        <VoxDrawer id={`drawer-${origin}`} origin={origin}>
          <span slot="header">Reactie geplaatst</span>
          {rows}
        </VoxDrawer>
      </div>
    )),
};
