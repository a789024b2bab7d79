/*
 * Checks the texts and icons that the upload list derives from a file's size and name, at the
 * edges of each rule.
 */
import { describe, expect, it } from 'vitest';
import { formatFileSize, getFileTypeIcon, truncateFileName } from './uploadFile';

describe('uploadFile', () => {
  // 1536 bytes are 1.5 KB and round to 2, since only MB keeps a decimal. 1024 ** 6 stays in PB,
  // the last unit.
  it.each([
    [0, '0 B'],
    [1023, '1023 B'],
    [1536, '2 KB'],
    [1.5 * 1024 ** 2, '1.5 MB'],
    [1024 ** 3, '1 GB'],
    [1024 ** 6, '1024 PB'],
  ])('writes %d bytes as %s', (bytes, text) => {
    expect(formatFileSize(bytes)).toBe(text);
  });

  it('cuts long names in the middle', () => {
    expect(truncateFileName('12345678901234567890', 20)).toBe('12345678901234567890');
    expect(truncateFileName('verklaring-van-2025-a.pdf', 20)).toBe('verklaring...2025-a.pdf');
  });

  it.each([
    ['REPORT.PDF', 'file-pdf'],
    ['a.b.docx', 'file-word'],
    ['pdf.unknown', 'file'],
    ['README', 'file'],
  ])('knows %s by its ending', (fileName, icon) => {
    expect(getFileTypeIcon(fileName).name).toBe(icon);
  });
});
