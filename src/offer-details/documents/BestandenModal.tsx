/*
 * Shows the files of an advert in a fullscreen modal, one at a time, with a select in the footer
 * to change between them. The owner opens it through the ref; events of the modal then bring that
 * state back into React, and only while it is shown is a viewer mounted. The end of the uri
 * chooses between the PDF viewer, whose code is loaded lazily, and the zoomable picture.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxModal, VoxSelect } from 'vox-design-system/react';
import { useFullScreen } from '@/app/device/useFullScreen';
import { toPortalAddress } from '@/housing/advert/portalAddress';
import type { Picture } from '@/housing/records/advertentie';
import { lazyPage } from '@/shell/routing/lazyPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { ImageZoomPan } from './ImageZoomPan';
import './documents.css';

/**
 * The viewer counts as loaded only when its worker has arrived too, so a failure of either one
 * makes this load fail.
 */
const loadPdfFullCanvas = async () => {
  const module = await import('./PdfFullCanvas');
  await module.fetchWorker();
  return module;
};
const PdfFullCanvas = lazyPage(loadPdfFullCanvas, 'PdfFullCanvas');

type Bestand = Pick<Picture, 'uri'> & { label?: string | null };

interface BestandenModalProps {
  bestanden: Bestand[];
  titel: string;
  ref?: Ref<HTMLVoxModalElement>;
}

/** The files of an advert, one at a time over the whole screen. */
export const BestandenModal = ({ bestanden, titel, ref }: BestandenModalProps) => {
  const { t } = useTranslation();
  const modal = useRef<HTMLVoxModalElement>(null);
  // The owner gets the very element that this component also needs for itself, to hide it.
  useImperativeHandle(ref, () => modal.current!, []);
  const [isShown, setShown] = useState(false);
  const [position, setPosition] = useState(0);
  const hide = () => void modal.current?.hide();
  // It lies over all pages, and would hide one that opens meanwhile.
  const isOpen = useFullScreen(isShown, hide);

  // An empty label falls back to a number as well, counted from 1: the file at index 0 is number
  // 1.
  const nameOf = ({ label }: Bestand, index: number) =>
    label || t('bestandenViewer.label', { number: index + 1 });
  const chosen = bestanden[position];
  if (!chosen) return null;
  // The address is also the key of the viewer, so another file starts with a new viewer, without
  // the zoom of the last one.
  const address = toPortalAddress(chosen.uri);
  return (
    <VoxModal
      ref={modal}
      fullscreen
      open={isOpen}
      className="documents"
      onVoxModalShow={() => setShown(true)}
      onVoxModalHide={() => setShown(false)}
    >
      <span slot="header-start">
        <GoBackButton iconName="close" color="var(--vox-color-grey-600)" onVoxClick={hide} />
      </span>
      <span slot="header">{titel}</span>
      <div slot="body" className="documents__body">
        {isShown &&
          (chosen.uri.toLowerCase().endsWith('.pdf') ? (
            <PdfFullCanvas key={address} src={address} />
          ) : (
            <ImageZoomPan key={address} src={address} alt={nameOf(chosen, position)} />
          ))}
      </div>
      <VoxSelect
        slot="footer"
        inputAria={{ label: titel }}
        value={String(position)}
        onVoxChange={({ target }) => setPosition(Number((target as HTMLVoxSelectElement).value))}
      >
        {bestanden.map((bestand, index) => (
          <option key={bestand.uri} value={index}>
            {nameOf(bestand, index)}
          </option>
        ))}
      </VoxSelect>
    </VoxModal>
  );
};
