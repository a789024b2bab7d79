import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxModal, VoxTooltip } from '../../../react/elements';

const open = (id: string) => () => void (document.getElementById(id) as HTMLVoxModalElement | null)?.show();

export const stories: Stories = {
  Dialogs: () =>
    ['', 'sm-down'].map((fullscreen) => (
      <div key={fullscreen}>
        <VoxButton onVoxClick={open(`modal-${fullscreen}`)}>{fullscreen || 'Dialoog'}</VoxButton>
        <VoxModal id={`modal-${fullscreen}`} fullscreen={fullscreen}>
          <span slot="header">Reactie intrekken</span>
          <p slot="body">Weet u het zeker? U verliest uw plaats in de rij.</p>
          <VoxButton slot="footer" variant="text" vox-modal-action="close">
            Annuleren
          </VoxButton>
          <VoxButton slot="footer" preset="danger" vox-modal-action="ok">
            Intrekken
          </VoxButton>
        </VoxModal>
      </div>
    )),
  Tooltip: () => (
    <>
      <VoxButton id="tooltip-target" variant="outlined">
        Wijs mij aan
      </VoxButton>
      <VoxTooltip target="#tooltip-target" arrow>
        Zo lang staat u ingeschreven
      </VoxTooltip>
    </>
  ),
};
