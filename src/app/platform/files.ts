import type { Directory, FilesystemPlugin } from '@capacitor/filesystem';
import type { FileOpenerPlugin } from '@capacitor-community/file-opener';
import { answerWithin } from './answerWithin';
import { nativePlugin } from './shell';

const plugin = nativePlugin<FilesystemPlugin>('Filesystem');
const opener = nativePlugin<FileOpenerPlugin>('FileOpener');

/** For the phone only: a browser downloads by itself. */
export const files = {
  /** Asks the user where needed. */
  requestPermission: async () =>
    (await plugin.call((system) => system.requestPermissions())).publicStorage === 'granted',

  /** Writes Base64 data to a path in the Documents directory and gives the file's address. */
  writeDocument: async (path: string, data: string) => {
    const directory = 'DOCUMENTS' as Directory;
    return (await plugin.call((system) => system.writeFile({ path, data, directory }))).uri;
  },

  /** Hands a file to the phone's viewer for its type. Who waits for it has a window hidden meanwhile. */
  open: (filePath: string, contentType: string) =>
    answerWithin(10_000, () => opener.call((viewer) => viewer.open({ filePath, contentType }))),

  delete: (uri: string) => plugin.call((system) => system.deleteFile({ path: uri })),
};
