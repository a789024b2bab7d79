/*
 * Shows the upload field in the catalogue: with stored files as rows and as compact tiles, empty
 * while required, and filled up to its limit.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxUpload } from '../../../react/elements';

const wide = { width: '100%', maxWidth: 500 };
/**
 * The last one has no size, so its row shows none. Together they reach the maxfiles of 3 used
 * below.
 */
const files = [
  { id: 1, name: 'Inkomensverklaring 2025.pdf', size: 482_000 },
  { id: 2, name: 'Verhuurdersverklaring van de vorige verhuurder.docx', size: 1_650_000 },
  { id: 3, name: 'plattegrond.png' },
];

export const stories: Stories = {
  'With files': () => (
    <VoxUpload style={wide} label="Documenten" required allowDownload existingFiles={files} />
  ),
  Compact: () => <VoxUpload style={wide} label="Documenten" variant="compact" existingFiles={files} />,
  'Required, and full': () => (
    <>
      <VoxUpload style={wide} label="Documenten" required ref={(upload) => void upload?.validate(true)} />
      <VoxUpload style={wide} label="Documenten" maxfiles={3} existingFiles={files} />
    </>
  ),
};
