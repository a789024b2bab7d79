// Only this build of the library runs on phones that are some years old.
import { GlobalWorkerOptions, getDocument, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';
import workerUrl from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { ScreenOrientationService } from '@/app/device/screenOrientationService';
import { fetchCode } from '@/app/request/fetchCode';
import { Answer } from '@/shell/ui/Answer';
import './documents.css';
import { MAX_ZOOM } from './transform';
import { useFile } from './useFile';
import { ZoomPan } from './ZoomPan';

GlobalWorkerOptions.workerSrc = workerUrl;

/** The library asks for its worker once, and never again when it got lost. */
export const fetchWorker = () => fetchCode(workerUrl);

/** What every browser can still draw. */
const MAX_PIXELS = 16_000_000;
/** Until a turned phone has its new size. */
const TURN_DELAY = 500;

const loadPdf = async (address: string, signal: AbortSignal) => {
  // The browser may have dropped it since the viewer was first opened.
  await fetchWorker();
  signal.throwIfAborted();
  const loading = getDocument(address);
  const end = () => void loading.destroy();
  signal.addEventListener('abort', end);
  return loading.promise.catch((error) => {
    end();
    throw error;
  });
};

/** Counts how often the phone was turned. */
const useTurns = () => {
  const [turns, setTurns] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listener = ScreenOrientationService.onChange(() => {
      clearTimeout(timer);
      timer = setTimeout(() => setTurns((count) => count + 1), TURN_DELAY);
    });
    return () => {
      clearTimeout(timer);
      listener.then(({ remove }) => remove());
    };
  }, []);
  return turns;
};

/** Draws a page as large as the screen, sharp enough to zoom in on. */
const draw = async (pdf: PDFDocumentProxy, pageNumber: number, canvas: HTMLCanvasElement) => {
  const page = await pdf.getPage(pageNumber);
  const { width, height } = page.getViewport({ scale: 1 });
  const fit = Math.min(window.innerWidth / width, window.innerHeight / height);
  const sharpness = Math.min(MAX_ZOOM, Math.sqrt(MAX_PIXELS / (width * height * fit * fit)));
  const viewport = page.getViewport({ scale: fit * sharpness });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  return page.render({ canvas, viewport });
};

const PageButton = ({ side, onClick }: { side: 'previous' | 'next'; onClick: () => void }) => {
  const { t } = useTranslation();
  const isNext = side === 'next';
  return (
    <VoxButton
      variant="text"
      preset="neutral"
      aspectSquare
      className={`pdf__button pdf__button--${side}`}
      inputAria={{ label: isNext ? t('general.next', 'Volgende') : t('general.previous', 'Vorige') }}
      onVoxClick={onClick}
    >
      <VoxIcon name={isNext ? 'chevron-right' : 'chevron-left'} library="fa-solid" size={6} />
    </VoxButton>
  );
};

const PdfPages = ({ pdf }: { pdf: PDFDocumentProxy }) => {
  const turns = useTurns();
  const [page, setPage] = useState(1);
  const canvas = useRef<HTMLCanvasElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone has another size
  useEffect(() => {
    if (!canvas.current) return;
    let isCurrent = true;
    const drawing = draw(pdf, page, canvas.current);
    drawing
      .then((task) => (isCurrent ? task.promise : task.cancel()))
      .catch((error) => isCurrent && console.error('The page can not be shown', error));
    return () => {
      isCurrent = false;
      drawing.then((task) => task.cancel(), console.error);
    };
  }, [pdf, page, turns]);

  const pages = pdf.numPages;
  return (
    <>
      <ZoomPan key={`${page} ${turns}`}>
        {/* On a page that reads from the right, a canvas puts each letter on the other side of its place. */}
        <canvas ref={canvas} dir="ltr" className="documents__page" />
      </ZoomPan>
      {page > 1 && <PageButton side="previous" onClick={() => setPage(page - 1)} />}
      {pages > 1 && (
        <span className="pdf__count" dir="ltr">
          {page} / {pages}
        </span>
      )}
      {page < pages && <PageButton side="next" onClick={() => setPage(page + 1)} />}
    </>
  );
};

/** The pages of a document, one at a time. */
export const PdfFullCanvas = ({ src }: { src: string }) => (
  <Answer query={useFile(loadPdf, src)}>{(pdf) => <PdfPages pdf={pdf} />}</Answer>
);
