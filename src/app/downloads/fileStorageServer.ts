import { files } from '@/app/platform/files';
import { isNative } from '@/app/platform/shell';

/** Year-month-day_hours-minutes-seconds, as short as the numbers are. */
const fileDateTimeFormat = (date: Date) =>
  `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}_${date.getHours()}-${date.getMinutes()}-${date.getSeconds()}`;

/** The name comes from outside and becomes a path: only a plain name may be left of it. */
const toPlainName = (fileName: string) => {
  const name = (fileName.split(/[/\\]/).pop() ?? '').replace(/[:*?"<>|\p{Cc}]/gu, '_');
  if (name === '' || name === '.' || name === '..') throw new Error('The file has no usable name');
  return name;
};

const getExtension = (name: string) => name.slice(name.lastIndexOf('.') + 1);

/** The same document can be saved more than once. */
const addDateTime = (name: string) => {
  const base = name.slice(0, Math.max(name.lastIndexOf('.'), 0));
  return `${base} ${fileDateTimeFormat(new Date())}.${getExtension(name)}`;
};

const readAsDataUrl = (blob: Blob) =>
  new Promise<unknown>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

const saveAndOpen = async (blob: Blob, fileName: string) => {
  const dataUrl = await readAsDataUrl(blob);
  if (typeof dataUrl !== 'string' || !dataUrl) throw new Error("Couldn't get writeable data");
  const name = toPlainName(fileName);
  if (!(await files.requestPermission())) throw new Error('Writing files is not permitted');
  const uri = await files.writeDocument(addDateTime(name), dataUrl.split('base64,').pop()!);
  await files.open(uri, getExtension(name).toLowerCase() === 'pdf' ? 'application/pdf' : blob.type);
};

const downloadInBrowser = (blob: Blob, fileName: string) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(blob);
  link.download = fileName;
  link.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: false }));
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

export const FileStorageServer = {
  /** On the phone, saves the document and opens it in the phone's viewer; a browser downloads it. */
  async downloadBlob(blob: Blob, fileName: string) {
    if (isNative()) await saveAndOpen(blob, fileName);
    else downloadInBrowser(blob, fileName);
  },
};
