import { useCallback, useEffect, useRef } from 'react';
import type { InAppBrowserMessageHandler } from '@/app/browser/messageHandlers';
import { Translatable } from '@/app/request/translatable';
import { SessionService } from '@/app/session/sessionService';
import { untilUnlocked } from '@/app/session/untilUnlocked';
import { useAppStore } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useZoekende } from './useZoekende';

interface DownloadMessage {
  action: 'download';
  documentId: number | string;
  /** Set for a document of one of the people in the household. */
  persoonId?: number | string | null;
}

const isDownload = (data: unknown): data is DownloadMessage =>
  typeof data === 'object' && data !== null && 'action' in data && data.action === 'download';

const FAILURE_TOAST = 2000;

/** Handles portal pages that ask for a document: their window can't save files itself. */
export const useDownloadListener = (): InAppBrowserMessageHandler => {
  const store = useAppStore();
  const zoekendeId = useZoekende().data?.id;
  // A window keeps the handler that it was opened with.
  const latestZoekendeId = useRef(zoekendeId);
  useEffect(() => {
    latestZoekendeId.current = zoekendeId;
  }, [zoekendeId]);

  /** Two quick taps ask twice. What the phone shows is no longer underway: an iPhone may never tell that it was closed. */
  const underway = useRef(new Set<string>());

  return useCallback(
    async (message, hide, show) => {
      if (!isDownload(message)) return;
      const { documentId, persoonId } = message;
      const { dispatch } = store;
      const isOpenForUser = untilUnlocked(store);
      const name = `${persoonId ?? ''}/${documentId}`;
      if (underway.current.has(name)) return;
      underway.current.add(name);

      const fetchDocument = async () => {
        const { documentEndpoints } = await import('../client/documentEndpoints');
        const { downloadPersoonDocument, downloadZoekendeDocument } = documentEndpoints.endpoints;
        // Untracked: a document has no place in the store.
        const options = { track: false };
        const id = latestZoekendeId.current;
        const request = persoonId
          ? dispatch(downloadPersoonDocument.initiate({ persoonId, documentId }, options))
          : id && dispatch(downloadZoekendeDocument.initiate({ zoekendeId: id, documentId }, options));
        return request ? request.unwrap() : undefined;
      };

      const download = async () => {
        const file = await fetchDocument().finally(() => underway.current.delete(name));
        if (!file) return;
        // The phone opens the document by itself. Who comes back to the app may not have been locked out yet.
        await SessionService.isValid();
        if (!(await isOpenForUser())) return;
        const { FileStorageServer } = await import('@/app/downloads/fileStorageServer');
        await FileStorageServer.downloadBlob(file.data, file.fileName);
      };

      dispatch(
        toastSetMessage({
          message: new Translatable('downloadListener.inProgress'),
          type: ToastType.INFO,
          includeClose: true,
        }),
      );
      hide();
      try {
        await download();
      } catch (error) {
        console.error('The document could not be downloaded', error);
        dispatch(
          toastSetMessage({
            message: new Translatable('downloadListener.failed'),
            type: ToastType.ERROR,
            duration: FAILURE_TOAST,
          }),
        );
        // The window would cover the message.
        await new Promise((resolve) => setTimeout(resolve, FAILURE_TOAST));
      }
      show();
    },
    [store],
  );
};
