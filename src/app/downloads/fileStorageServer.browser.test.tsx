/*
 * Checks how a blob is saved and opened on a phone, and downloaded in a browser. Fake plugins
 * record what the phone would be asked to do; in the browser a caught click on a link does so.
 * Clock and shell are shared, so both are reset after each test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { simulateShell } from '@/app/platform/shell';
import { FileStorageServer } from './fileStorageServer';

/**
 * The uri repeats the path, so a test can follow the file from writing to opening.
 */
const filesystem = {
  requestPermissions: vi.fn(async () => ({ publicStorage: 'granted' })),
  writeFile: vi.fn(async ({ path }: { path: string; data: string }) => ({
    uri: `file:///Documents/${path}`,
  })),
};
const viewer = { open: vi.fn(async (_file: { contentType: string }) => {}) };

const download = (name: string, type = 'text/plain') =>
  FileStorageServer.downloadBlob(new Blob(['hallo'], { type }), name);

afterEach(() => {
  vi.useRealTimers();
  simulateShell();
});

describe('on the phone', () => {
  beforeEach(() => {
    // Months count from 0, so 2 is March and the stamp reads 2024-3-7_9-5-2, without leading
    // zeros. Only Date is faked; timers keep running.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 7, 9, 5, 2) });
    simulateShell({ platform: 'android', plugins: { Filesystem: filesystem, FileOpener: viewer } });
  });

  it.each([
    ['brief.pdf', 'brief 2024-3-7_9-5-2.pdf', 'application/pdf'],
    ['report.final.PDF', 'report.final 2024-3-7_9-5-2.PDF', 'application/pdf'],
    ['notes.txt', 'notes 2024-3-7_9-5-2.txt', 'text/plain'],
    ['notes', ' 2024-3-7_9-5-2.notes', 'text/plain'],
    ['../../a/b:c\n.txt', 'b_c_ 2024-3-7_9-5-2.txt', 'text/plain'],
    ['..\\geheim.txt', 'geheim 2024-3-7_9-5-2.txt', 'text/plain'],
  ])('saves %j as %j and opens it', async (name, path, contentType) => {
    // The blob is text/plain in each case, so the type expected for a PDF has to come from the
    // name, in capitals too.
    await download(name);
    expect(filesystem.writeFile).toHaveBeenLastCalledWith({
      path,
      data: btoa('hallo'),
      directory: 'DOCUMENTS',
      recursive: true,
    });
    expect(viewer.open).toHaveBeenLastCalledWith({ filePath: `file:///Documents/${path}`, contentType });
  });

  it('waits for as long as an iPhone shows the document', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    let close = () => {};
    viewer.open.mockClear().mockReturnValueOnce(new Promise((resolve) => (close = resolve)));
    // Either outcome becomes a string, so a time limit that struck within the simulated hour would
    // show as its error instead of closed.
    const reading = download('brief.pdf').then(() => 'closed', String);
    await expect.poll(() => viewer.open).toHaveBeenCalledOnce();
    vi.advanceTimersByTime(3_600_000);
    close();
    expect(await reading).toBe('closed');
  });

  it('says why a document cannot be saved', async () => {
    await expect(download('..')).rejects.toThrow('no usable name');
    // Refuses only the next request; later ones are granted again.
    filesystem.requestPermissions.mockResolvedValueOnce({ publicStorage: 'denied' });
    await expect(download('brief.pdf')).rejects.toThrow('Writing files is not permitted');
  });
});

it('lets a browser download under the given name', async () => {
  let clicked: HTMLAnchorElement | undefined;
  // A plain function, because an arrow function would not get the clicked link as this.
  const dispatch = vi.spyOn(HTMLAnchorElement.prototype, 'dispatchEvent').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    clicked = this;
    return true;
  });
  await download('brief.txt');
  expect(dispatch).toHaveBeenCalledOnce();
  expect(clicked?.download).toBe('brief.txt');
  // The link's address must still give the blob after the download call has ended.
  expect(await (await fetch(clicked!.href)).text()).toBe('hallo');
});
