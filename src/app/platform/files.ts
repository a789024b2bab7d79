import type { Directory, FilesystemPlugin } from '@capacitor/filesystem';
import type { FileOpenerPlugin } from '@capacitor-community/file-opener';
import { nativePlugin } from './shell';

const plugin = nativePlugin<FilesystemPlugin>('Filesystem');
const opener = nativePlugin<FileOpenerPlugin>('FileOpener');

/** For the phone only: a browser downloads by itself. */
export const files = {
  /** Asks the user where needed. */
  requestPermission: async () =>
    (await plugin.call((system) => system.requestPermissions())).publicStorage === 'granted',

  /** Writes Base64 data to a path in the Documents directory, which users may have deleted; gives the file's address. */
  writeDocument: async (path: string, data: string) => {
    const directory = 'DOCUMENTS' as Directory;
    return (await plugin.call((system) => system.writeFile({ path, data, directory, recursive: true }))).uri;
  },

  /** Hands a file to the phone's viewer for its type. An iPhone answers when the user has closed it again. */
  open: (filePath: string, contentType: string) =>
    opener.call((viewer) => viewer.open({ filePath, contentType })),

  delete: (uri: string) => plugin.call((system) => system.deleteFile({ path: uri })),
};
