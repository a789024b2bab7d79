import { useCallback, useEffect, useRef } from 'react';
import type { InAppBrowserMessageHandler } from '@/app/browser/messageHandlers';
import { FileStorageServer } from '@/app/downloads/fileStorageServer';
import { Translatable } from '@/app/request/translatable';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { documentEndpoints } from '../client/documentEndpoints';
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
  const dispatch = useAppDispatch();
  const zoekendeId = useZoekende().data?.id;
  // A window keeps the handler that it was opened with.
  const latestZoekendeId = useRef(zoekendeId);
  useEffect(() => {
    latestZoekendeId.current = zoekendeId;
  }, [zoekendeId]);

  return useCallback(
    async (message, hide, show) => {
      if (!isDownload(message)) return;
      const { documentId, persoonId } = message;
      const { downloadPersoonDocument, downloadZoekendeDocument } = documentEndpoints.endpoints;

      const download = () => {
        // Untracked: a document has no place in the store.
        const options = { track: false };
        if (persoonId) return dispatch(downloadPersoonDocument.initiate({ persoonId, documentId }, options));
        const id = latestZoekendeId.current;
        return id && dispatch(downloadZoekendeDocument.initiate({ zoekendeId: id, documentId }, options));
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
        const request = download();
        if (request) {
          const { data, fileName } = await request.unwrap();
          await FileStorageServer.downloadBlob(data, fileName);
        }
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
    [dispatch],
  );
};
