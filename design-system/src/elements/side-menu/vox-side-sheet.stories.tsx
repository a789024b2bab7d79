/*
 * Shows the side sheet in two settings: one to collapse, at the left and at the right, and one to
 * resize. In both, the sheet lies in a div whose width depends on React state, and the sheet's
 * events set that state. Without those handlers the div would keep its width.
 */
import { useState } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxIcon, VoxSideSheet } from '../../../react/elements';

const Resizable = () => {
  // Starts at 220, between the sheet's bounds of 160 and 500, and then takes the width from the
  // detail of each resize event.
  const [width, setWidth] = useState(220);
  return (
    <div style={{ width, maxWidth: '90%', height: 200 }}>
      <VoxSideSheet
        dragMinWidth={160}
        dragMaxWidth={500}
        onVoxSideSheetResize={({ detail }) => setWidth(detail)}
      >
        <div slot="body">Sleep aan de rand.</div>
      </VoxSideSheet>
    </div>
  );
};

const Collapsible = ({ position }: { position: string }) => {
  // Also takes the title, subtitle, body and footer out while collapsed, so that only the icon is
  // left in the 72 px.
  const [isCollapsed, setCollapsed] = useState(false);
  return (
    <div style={{ width: isCollapsed ? 72 : 250, height: 320, margin: '0 16px' }}>
      <VoxSideSheet
        collapsible
        position={position}
        onVoxSideSheetCollapse={() => setCollapsed(true)}
        onVoxSideSheetExpand={() => setCollapsed(false)}
      >
        <VoxIcon slot="title-start" name="home" />
        {!isCollapsed && <span slot="title">Dorpsstraat 12</span>}
        {!isCollapsed && <span slot="subtitle">Eindhoven</span>}
        {!isCollapsed && <div slot="body">Drie kamers, een balkon en een berging.</div>}
        {!isCollapsed && (
          <VoxButton slot="footer" variant="outlined">
            Reageren
          </VoxButton>
        )}
      </VoxSideSheet>
    </div>
  );
};

export const stories: Stories = {
  'To collapse': () => (
    <>
      <Collapsible position="left" />
      <Collapsible position="right" />
    </>
  ),
  'To resize': () => <Resizable />,
};
