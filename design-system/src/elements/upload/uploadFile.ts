/** A file as the upload engine keeps it. */
export interface UploadFile {
  name: string;
  /** In bytes. */
  size?: number;
  /** "added", "queued", "uploading", "success", "error" or "canceled". */
  status: string;
  errorMessage?: string;
  /** A small picture of it. */
  dataURL?: string;
  upload: { progress: number; uuid: string };
  xhr?: { response: string };
  /** What the server calls it. */
  id?: string | number;
}

/** A file that the server has already. */
export interface ExistingFile {
  name: string;
  size?: number;
  id?: string | number;
  [field: string]: unknown;
}

const units = ['B', 'KB', 'MB', 'GB', 'TB', 'PB'];

export const formatFileSize = (bytes: number): string => {
  let [size, step] = [bytes, 0];
  while (size >= 1024 && step < units.length - 1) {
    size /= 1024;
    step += 1;
  }
  return `${units[step] === 'MB' ? size.toFixed(1) : Math.round(size)} ${units[step]}`;
};

/** Cuts a long name in the middle: its end tells files apart. */
export const truncateFileName = (name: string, length: number): string =>
  name.length <= length ? name : `${name.slice(0, length - 10)}...${name.slice(-10)}`;

const fileTypeIcons: { endings: string[]; name: string; color?: string }[] = [
  { endings: ['ace', 'rar', 'zip'], name: 'file-zipper' },
  { endings: ['avi', 'mp4', 'mpeg', 'mpg'], name: 'file-video' },
  { endings: ['csv'], name: 'file-csv' },
  { endings: ['doc', 'docx'], name: 'file-word', color: 'rgb(27 100 198)' },
  { endings: ['gif', 'jpeg', 'jpg', 'png', 'svg', 'tif'], name: 'file-image' },
  { endings: ['mp3'], name: 'file-audio' },
  { endings: ['pdf'], name: 'file-pdf', color: 'rgb(208 0 0)' },
  { endings: ['ppt', 'pptx'], name: 'file-powerpoint', color: 'rgb(198 64 28)' },
  { endings: ['txt'], name: 'file-lines' },
  { endings: ['xls', 'xlsx'], name: 'file-excel', color: 'rgb(14 120 61)' },
];

export const getFileTypeIcon = (fileName: string): { name: string; color?: string } => {
  const ending = fileName.split('.').pop()!.toLowerCase();
  return fileTypeIcons.find(({ endings }) => endings.includes(ending)) ?? { name: 'file' };
};

interface ServerAnswer {
  id?: string | number;
  error?: unknown;
}

/** What the server said about a file; nothing readable counts as an empty answer. */
export const readAnswer = ({ xhr }: UploadFile): ServerAnswer => {
  try {
    const answer: unknown = JSON.parse(xhr?.response ?? '');
    return typeof answer === 'object' && answer !== null ? answer : {};
  } catch {
    return {};
  }
};

export const parseExistingFiles = (files: string | ExistingFile[] | undefined): ExistingFile[] => {
  if (!files) return [];
  if (typeof files !== 'string') return files;
  try {
    const parsed: unknown = JSON.parse(files);
    if (Array.isArray(parsed)) return parsed.filter((file) => typeof file?.name === 'string');
  } catch {
    // Told below.
  }
  console.warn('vox-upload: could not parse existingFiles, is it valid JSON?');
  return [];
};
