/*
 * Shows the dialog opened inside its story frame, with short and with overflowing content, and as
 * a real overlay opened by a button. The close and footer buttons are shared between stories; they
 * need no handlers, because the dialog itself reacts to their vox-modal-action attribute.
 */
import type { CSSProperties } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxIcon, VoxModal } from '../../../react/elements';
import { wrapElement } from '../../../react/wrapElement';

/** Stays inside the frame of its story. */
const FramedModal = wrapElement('vox-modal');
/**
 * In a window of 400px this gives 332px; from 568px on it stays 500px. The cast is needed because
 * the React type knows no custom properties.
 */
const framed = { '--vox-modal-width': 'min(500px, 100vw - 68px)' } as CSSProperties;

/**
 * Makes a click handler that looks up the dialog only at the click, when it is on the page; an
 * unknown id does nothing.
 */
const open = (id: string) => () => void (document.getElementById(id) as HTMLVoxModalElement | null)?.show();

const close = (
  <VoxButton
    slot="header-end"
    variant="text"
    preset="muted"
    aspectSquare
    overhang="all"
    inputAria={{ label: 'Sluiten' }}
    vox-modal-action="close"
  >
    <VoxIcon name="xmark" library="fa-regular" />
  </VoxButton>
);

/**
 * Both buttons close the dialog; only the action in the event detail, "close" or "ok", tells them
 * apart.
 */
const buttons = (
  <>
    <VoxButton slot="footer" variant="text" vox-modal-action="close">
      Annuleren
    </VoxButton>
    <VoxButton slot="footer" preset="danger" vox-modal-action="ok">
      Intrekken
    </VoxButton>
  </>
);

/**
 * In the last story the fullscreen value also builds the id, so the values must differ: "sm-down"
 * gives "modal-sm-down". The empty value stands for an ordinary dialog.
 */
export const stories: Stories = {
  'With a question': () => (
    <FramedModal open style={framed}>
      <span slot="header">Reactie intrekken</span>
      <div slot="body">Weet u het zeker? U verliest uw plaats in de rij.</div>
      {buttons}
    </FramedModal>
  ),
  'Title at the start, and more than fits': () => (
    <FramedModal
      open
      headerAlign="start"
      style={{ ...framed, '--vox-modal-max-height': '320px' } as CSSProperties}
    >
      <span slot="header">Voorwaarden</span>
      {close}
      <div slot="body">
        {Array.from({ length: 8 }, (_, index) => (
          <p key={index}>U kunt reageren zolang de woning wordt aangeboden.</p>
        ))}
      </div>
    </FramedModal>
  ),
  'To try': () =>
    ['', 'sm-down', 'true'].map((fullscreen) => (
      <div key={fullscreen}>
        <VoxButton variant="outlined" onVoxClick={open(`modal-${fullscreen}`)}>
          {fullscreen || 'Dialoog'}
        </VoxButton>
        <VoxModal id={`modal-${fullscreen}`} fullscreen={fullscreen} ignoreSB>
          <span slot="header">Reactie intrekken</span>
          {close}
          <div slot="body">Weet u het zeker? U verliest uw plaats in de rij.</div>
          {buttons}
        </VoxModal>
      </div>
    )),
};
