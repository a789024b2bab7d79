/*
 * Draws one file of an upload list, either as a row with a picture or as a small compact tile.
 * UploadFileItem chooses the layout and hands the file to Picture or straight to FileIcon, while
 * presses go back to the caller through onDelete and onDownload. No state is kept here: what shows
 * follows from the file's status, name, size and progress, so the caller has to draw again when
 * the engine changes a file in place.
 */
import { type FunctionalComponent, h } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { localeService } from '../../locales/localeService';
import { formatFileSize, getFileTypeIcon, truncateFileName, type UploadFile } from './uploadFile';

const BLOCK = 'vox-upload__file';

interface Props {
  file: UploadFile;
  compact: boolean;
  allowDownload: boolean;
  onDelete: () => void;
  onDownload: () => void;
}

/**
 * A failed file gets the fault icon whatever its ending, so the type is looked up only after the
 * status.
 */
const FileIcon: FunctionalComponent<Pick<Props, 'file' | 'compact'>> = ({ file, compact }) => {
  const size = compact ? 6 : 8;
  if (file.status === 'error') {
    return <vox-icon class={`${BLOCK}-fault`} name="circle-exclamation" library="fa-regular" size={size} />;
  }
  const { name, color } = getFileTypeIcon(file.name);
  return <vox-icon name={name} library="fa-solid" size={size} style={color ? { color } : {}} />;
};

/**
 * A thumbnail doesn't hide a failure: with status "error" the picture gives way to FileIcon, which
 * then shows the fault.
 */
const Picture: FunctionalComponent<Pick<Props, 'file'>> = ({ file }) => (
  <div class={`${BLOCK}-picture`}>
    {file.dataURL && file.status !== 'error' ? (
      <img src={file.dataURL} alt="" />
    ) : (
      <FileIcon file={file} compact={false} />
    )}
  </div>
);

const buttons = {
  download: { icon: 'download', compactIcon: 'download' },
  delete: { icon: 'trash', compactIcon: 'xmark' },
};

const FileButton: FunctionalComponent<{
  action: keyof typeof buttons;
  compact: boolean;
  onPress: () => void;
}> = ({ action, compact, onPress }) => (
  <vox-button
    variant="text"
    preset="muted"
    size={compact ? 'sm' : 'md'}
    aspectSquare
    pill={compact}
    inputAria={{ label: localeService.t(`voxUpload.labels.${action}`) }}
    onVoxClick={onPress}
  >
    <vox-icon
      name={buttons[action][compact ? 'compactIcon' : 'icon']}
      library={compact ? 'fa-regular' : 'fa-solid'}
      size={compact ? 4 : 5}
    />
  </vox-button>
);

export const UploadFileItem: FunctionalComponent<Props> = ({
  file,
  compact,
  allowDownload,
  onDelete,
  onDownload,
}) => {
  const { errorMessage, name, size, status, upload } = file;
  const hasFailed = status === 'error';
  // A size of 0 is shown as "0 B"; only an undefined size is left out, and a failed compact tile
  // drops it too, leaving room for the message. The progress bar is scaled, so 25 percent becomes
  // scaleX(0.25).
  return (
    <li
      class={generateCssClasses(BLOCK, { compact })}
      key={name}
      title={compact ? name : undefined}
      onClick={compact ? onDownload : undefined}
    >
      {compact ? <FileIcon file={file} compact /> : <Picture file={file} />}
      <div class={`${BLOCK}-text`}>
        <div>{compact ? truncateFileName(name, 20) : name}</div>
        {size !== undefined && !(compact && hasFailed) && (
          <div class={`${BLOCK}-size`}>{formatFileSize(size)}</div>
        )}
        {hasFailed && <div class={`${BLOCK}-fault`}>{errorMessage}</div>}
      </div>
      {allowDownload && status === 'success' && (
        <FileButton action="download" compact={compact} onPress={onDownload} />
      )}
      <FileButton action="delete" compact={compact} onPress={onDelete} />
      {status === 'uploading' && (
        <div class={`${BLOCK}-progress`} style={{ transform: `scaleX(${upload.progress / 100})` }} />
      )}
    </li>
  );
};
