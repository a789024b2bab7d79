/*
 * Builds the validators for the files of an upload field. The total size is worked out once, when
 * the list is made, while each rule tests its condition only when it is called. A list therefore
 * belongs to one moment, and VoxUpload makes a new one for every validation.
 */
import { translateValidationMessage, type Validator, validState } from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import { readAnswer, type UploadFile } from './uploadFile';

interface Limits {
  required?: boolean;
  maxfiles?: number;
  /** In MB. */
  maxTotalFileSize?: number;
}

const unanswered = ['added', 'queued', 'uploading', 'error'];

/**
 * Judges only files that have an answer: it needs an id, and its error must be null or absent. A
 * stored file without an id has no xhr and passes.
 */
const isRefused = (file: UploadFile) => {
  if (unanswered.includes(file.status) || !file.xhr) return false;
  const { error, id } = readAnswer(file);
  const refused = id === undefined || error != null;
  if (refused) console.warn('invalid files');
  return refused;
};

/** The rules for the chosen files, in the order in which they count. */
export const getFileValidators = (
  files: UploadFile[],
  { required, maxfiles, maxTotalFileSize }: Limits,
): Validator[] => {
  const bytes = files.reduce((sum, { size = 0 }) => sum + size, 0);
  // In MB with one decimal, and the limit is held against this rounded number: 1.04 MB counts as 1
  // and keeps to a limit of 1.
  const totalFileSize = Math.round((bytes / 1024 / 1024) * 10) / 10;
  const rule =
    (fails: () => boolean | undefined, reason: string, getMessage: () => string): Validator =>
    () =>
      fails() ? { valid: false, reason, message: getMessage() } : validState();
  const text = (key: string, parameters?: Record<string, unknown>) => () =>
    localeService.t(`voxUpload.validation.${key}`, parameters);

  return [
    rule(
      () => required && files.length === 0,
      'valueMissing',
      () => translateValidationMessage('valueMissing'),
    ),
    rule(() => files.some(({ status }) => status === 'error'), 'badInput', text('badFileResponse')),
    rule(() => files.filter(isRefused).length > 0, 'badFileResponse', text('responseError')),
    rule(
      () => Boolean(maxfiles) && files.length > maxfiles!,
      'tooManyFiles',
      maxfiles === 1 ? text('maxOneFile') : text('maxFilesExceeded', { maxFiles: maxfiles }),
    ),
    rule(
      () => Boolean(maxTotalFileSize) && totalFileSize > maxTotalFileSize!,
      'sumOfFileSizesExceeded',
      text('fileSizeTotalExceeded', { totalFileSize, maxTotalFileSize }),
    ),
  ];
};
