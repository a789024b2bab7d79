/*
 * Tries the upload element in a browser with its real engine, while FakeRequest stands in for
 * XMLHttpRequest so that nothing is sent. A test mounts the element, drops or chooses files, takes
 * the request with nextRequest, answers it, and then reads the rows, the error or the events.
 * Requests travel through the static list FakeRequest.all, which is emptied after each test. The
 * element has to settle after a change before its shadow root is read.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type Upload = HTMLVoxUploadElement;

/** Answers uploads when the test says so. */
class FakeRequest {
  /**
   * Holds what was sent and not yet taken by nextRequest, so an empty list means that no further
   * upload has begun.
   */
  static all: FakeRequest[] = [];
  /**
   * The engine hangs its progress handler on this object, and a test calls it to report progress.
   */
  upload: { onprogress?: (event: object) => void } = {};
  onload?: (event: object) => void;
  readyState = 1;
  responseType = '';
  status = 0;
  response = '';
  address = '';
  aborted = false;
  body = new FormData();

  open(_method: string, address: string) {
    this.address = address;
  }
  setRequestHeader() {}
  /**
   * As this isn't a JSON type, the engine leaves the answer as text, and the ids in these tests
   * come from readAnswer.
   */
  getResponseHeader() {
    return 'text/html';
  }
  send(body: FormData) {
    this.body = body;
    FakeRequest.all.push(this);
  }
  abort() {
    this.aborted = true;
  }
  get responseText() {
    return this.response;
  }
  /**
   * The state has to be 4 before onload is called, because the engine passes over a request that
   * isn't finished.
   */
  answer(response: string, status = 200) {
    Object.assign(this, { readyState: 4, response, status });
    this.onload?.({});
  }
}

/**
 * Polls, because the engine starts an upload some time after a file was added. Taking the request
 * out of the list lets the next call wait for the next one.
 */
const nextRequest = async () => {
  await expect.poll(() => FakeRequest.all.length).toBeGreaterThan(0);
  return FakeRequest.all.shift()!;
};

const mountUpload = (attributes = '') =>
  mount<Upload>(`<vox-upload name="bijlage" url="/bijlagen" ${attributes}></vox-upload>`);

/**
 * The content stays one byte, and the size is only claimed, so limits of megabytes can be tried
 * without making such files.
 */
const makeFile = (name: string, size = 10, type = 'application/pdf') => {
  const file = new File(['x'], name, { type });
  Object.defineProperty(file, 'size', { value: size });
  return file;
};

/**
 * The files are put on the event by hand. It is composed so that it also leaves the shadow root
 * and reaches an engine that sits on the form around the element.
 */
const drop = async (upload: Upload, ...files: File[]) => {
  const event = new DragEvent('drop', { bubbles: true, cancelable: true, composed: true });
  Object.defineProperty(event, 'dataTransfer', { value: { files, types: ['Files'] } });
  inside(upload, 'button').dispatchEvent(event);
  await settled();
};

const rowsOf = (upload: Upload) =>
  [...upload.shadowRoot!.querySelectorAll('li')].map((row) => row.textContent);
const errorOf = (upload: Upload) => upload.shadowRoot?.querySelector('vox-form-error')?.textContent;
const dropZoneOf = (upload: Upload) => inside<HTMLButtonElement>(upload, 'button');
const deleteFirst = async (upload: Upload) => {
  await userEvent.click(inside(inside(upload, 'li vox-button:last-of-type'), 'button'));
  await settled();
};

beforeEach(() => {
  vi.stubGlobal('XMLHttpRequest', FakeRequest);
});
afterEach(() => {
  FakeRequest.all = [];
  vi.unstubAllGlobals();
});

describe('vox-upload', () => {
  it('uploads what is chosen, one file after the other', async () => {
    const completed = listen<{ file: { name: string; id: unknown } }>('voxFileUploadCompleted');
    const progress = listen<{ progress: number }>('voxFileUploadProgress');
    const registered = listen<{ id: string; value: string[] }>('voxInputDidUpdate');
    const upload = await mountUpload('required allow-download');
    expect(await upload.validate()).toBe(false);
    // The engine puts its file input in the document itself, so it isn't found in the shadow root.
    const input = document.querySelector<HTMLInputElement>('.dz-hidden-input')!;
    await userEvent.upload(input, [new File(['een'], 'een.pdf'), new File(['twee'], 'twee.pdf')]);

    const first = await nextRequest();
    expect([first.address, (first.body.get('bijlage') as File).name]).toEqual(['/bijlagen', 'een.pdf']);
    // One upload runs at a time: the second file is sent only after the first has its answer.
    expect(FakeRequest.all).toEqual([]);
    // 1 of 4 bytes makes 25 percent.
    first.upload.onprogress?.({ loaded: 1, total: 4 });
    expect(progress).toMatchObject([{ progress: 25 }]);
    // An error of null counts as no error, so this file is valid as long as it has an id.
    first.answer('{"id": 7, "error": null}');
    (await nextRequest()).answer('{"id": 8}');
    expect(completed.map(({ file }) => [file.name, file.id])).toEqual([
      ['een.pdf', 7],
      ['twee.pdf', 8],
    ]);
    await settled();
    // Two files with a download and a delete button each make 4.
    expect(upload.shadowRoot?.querySelectorAll('li vox-button')).toHaveLength(4);
    expect(registered.at(-1)).toMatchObject({ id: upload.voxId, value: ['een.pdf', 'twee.pdf'] });
    expect(await upload.validate()).toBe(true);
  });

  it.each([
    ['a fault of the server', '<h1>Stack trace</h1>', 500, 'Something went wrong when uploading'],
    ['an answer without an id', 'ok', 200, 'Something went wrong when uploading, try again later'],
    ['a refusal', '{"id": 1, "error": "virus"}', 200, 'Something went wrong when uploading, try again later'],
  ])('is invalid after %s until the file is deleted', async (_, answer, status, message) => {
    // Answers without an id or with an error are also warned about on the console, which is
    // expected here.
    vi.spyOn(console, 'warn').mockReturnValue();
    const upload = await mountUpload();
    await drop(upload, makeFile('a.pdf'));
    (await nextRequest()).answer(answer, status);
    await settled();
    // The user gets a general message; the server's own text must not show up anywhere in the
    // element.
    expect([errorOf(upload), upload.shadowRoot?.textContent]).toEqual([
      message,
      expect.not.stringContaining('Stack trace'),
    ]);
    await deleteFirst(upload);
    expect([errorOf(upload), await upload.getFiles()]).toEqual([undefined, []]);
  });

  it('refuses files of the wrong kind or size, and says why', async () => {
    const upload = await mountUpload('acceptedfiles=".pdf,.doc" maxfilesize="1"');
    // The first fails on its type, the second on its size of 2 MB against a limit of 1.
    await drop(upload, makeFile('a.exe'), makeFile('b.pdf', 2 * 1024 ** 2));
    // Refused files stay in the list with their reason. The row writes "2.0 MB" through
    // formatFileSize, while the engine writes "2 MB" in its message.
    expect(rowsOf(upload)).toEqual([
      'a.exe10 BFile type is not supported, use: .pdf, .doc',
      'b.pdf2.0 MBFile size (2 MB) exceeds the maximum: 1 MB',
    ]);
    expect([await upload.validate(), FakeRequest.all]).toEqual([false, []]);
  });

  it.each([
    ['maxfiles="3"', ['a', 'b', 'c', 'd'], 'You can only select 3 files'],
    ['maxfiles="1"', ['a', 'b'], 'You can only select 1 file'],
    ['max-total-file-size="1"', ['a', 'b'], 'The total file size (1.2 MB) exceeds the maximum of 1 MB'],
  ])('keeps to %s', async (limit, names, message) => {
    const upload = await mountUpload(limit);
    // At 0.6 MB each, two files make 1.2 MB, over the total of 1 MB.
    await drop(upload, ...names.map((name) => makeFile(`${name}.pdf`, 0.6 * 1024 ** 2)));
    // Only a limit on the number of files disables the button; too large a total leaves it usable.
    expect([errorOf(upload), dropZoneOf(upload).disabled]).toEqual([message, limit.startsWith('maxfiles')]);
    await deleteFirst(upload);
    expect(errorOf(upload)).toBeUndefined();
  });

  it('keeps to what the page learns later, and uploads once it has an address', async () => {
    // Without an address the file is added but waits. Setting url switches the queue on, and
    // updateEngine sends what was waiting.
    const upload = await mount<Upload>('<vox-upload></vox-upload>');
    await drop(upload, makeFile('a.pdf'));
    Object.assign(upload, { acceptedfiles: '.pdf', url: '/later' });
    expect((await nextRequest()).address).toBe('/later');
    // The types arrived after the engine had started, so this shows that it takes new options
    // while running.
    await drop(upload, makeFile('b.exe'));
    expect(rowsOf(upload)[1]).toContain('File type is not supported, use: .pdf');
  });

  it('lets whoever works by keyboard go on after a deletion', async () => {
    // The null entry has no name and is left out, so two rows remain.
    const upload = await mountUpload(`existing-files='[{"name": "a.pdf"}, null, {"name": "b.pdf"}]'`);
    const focused = () => upload.shadowRoot?.activeElement;
    await inside<HTMLVoxButtonElement>(upload, 'li vox-button').focusComponent();
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => rowsOf(upload)).toHaveLength(1);
    // The second file has moved up to the place of the first, and its delete button gets the
    // focus. After the last deletion no row is left, and the drop button gets it.
    await expect.poll(focused).toBe(inside(upload, 'li vox-button'));
    await userEvent.keyboard('{Enter}');
    await expect.poll(focused).toBe(dropZoneOf(upload));
  });

  it.each([
    ['an error has gone', 'acceptedfiles=".pdf"', ['a.txt'], true],
    ['an answer to a complaint', 'required', ['a.pdf'], false],
  ])('still opens the file chooser after %s', async (_, attributes, names, isDeleted) => {
    // Keeps the browser from opening a real file chooser, while the click is still counted.
    const opened = vi.fn((event: Event) => event.preventDefault());
    const upload = await mountUpload(`maxfiles="3" ${attributes}`);
    // A complaint that comes or goes changes what is drawn around the drop button. The engine
    // listens to that one button element, so it has to survive this.
    await upload.validate(true);
    await settled();
    await drop(upload, ...names.map((name) => makeFile(name)));
    if (isDeleted) await deleteFirst(upload);
    document.querySelector('.dz-hidden-input')!.addEventListener('click', opened);
    await userEvent.click(dropZoneOf(upload));
    expect(opened).toHaveBeenCalledOnce();
  });

  it('takes a file once, and leaves no trace of the second', async () => {
    const existing = listen<{ file: File }>('voxFileExists');
    const upload = await mountUpload('max-total-file-size="1"');
    // The second has the same name but 5 MB. Had it stayed in the engine's list, the total limit
    // of 1 MB would make the field invalid.
    await drop(upload, makeFile('a.pdf'), makeFile('a.pdf', 5 * 1024 ** 2));
    expect([rowsOf(upload), existing.length, await upload.validate()]).toEqual([['a.pdf10 B'], 1, true]);
  });

  it('counts what the server has already', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    // A stored file satisfies "required" and also fills the single place, so the drop button is
    // hidden.
    const upload = await mountUpload(`required maxfiles="1" existing-files='[{"id": 3, "name": "oud.pdf"}]'`);
    expect([rowsOf(upload), await upload.validate(), dropZoneOf(upload).hidden]).toEqual([
      ['oud.pdf'],
      true,
      true,
    ]);
    await deleteFirst(upload);
    expect([errorOf(upload), dropZoneOf(upload).hidden]).toEqual(['This field cannot be empty', false]);
    await drop(upload, makeFile('nieuw.pdf'));
    // A new list replaces the stored files only; the chosen file stays and comes after them.
    upload.existingFiles = [{ name: 'ander.pdf' }];
    await settled();
    expect(rowsOf(upload)).toEqual(['ander.pdf', 'nieuw.pdf10 B']);
    await deleteFirst(upload);
    // The same content in a new array is no change, so the file deleted just before doesn't come
    // back and one row is left.
    upload.existingFiles = [{ name: 'ander.pdf' }];
    await settled();
    expect(rowsOf(upload)).toHaveLength(1);
    expect(warn).not.toHaveBeenCalled();
    upload.existingFiles = '{oeps';
    expect(warn).toHaveBeenCalledWith('vox-upload: could not parse existingFiles, is it valid JSON?');
  });

  it('tells what was chosen from what is stored', async () => {
    const deleted = listen<{ file: File }>('voxFileDeleted');
    const registered = listen<{ value: string[] }>('voxInputDidUpdate');
    const upload = await mountUpload(`existing-files='[{"id": 3, "name": "oud.pdf"}]'`);
    await drop(upload, makeFile('nieuw.pdf'), makeFile('los.pdf'));
    (await nextRequest()).answer('{"id": 7}');
    // The server has stored nieuw.pdf under another name. Its id of 7 matches the answer above, so
    // the stored entry takes the place of the chosen one.
    upload.existingFiles = [
      { id: 3, name: 'oud.pdf' },
      { id: 7, name: 'nieuw-1.pdf' },
    ];
    await settled();
    expect(rowsOf(upload)).toEqual(['oud.pdf', 'nieuw-1.pdf', 'los.pdf10 B']);
    await upload.reset();
    await settled();
    expect([rowsOf(upload), registered.at(-1)?.value]).toEqual([[], []]);
    // Of the three files removed by the reset, only the one still held as a chosen file is told as
    // deleted.
    expect(deleted.map(({ file }) => file.name)).toEqual(['los.pdf']);
  });

  it('forgets everything on a reset, and stops what was under way', async () => {
    const upload = await mountUpload('required');
    await drop(upload, makeFile('a.pdf'));
    const request = await nextRequest();
    // The request was sent but has no answer yet, so the reset has to abort it.
    await upload.reset();
    await settled();
    expect([request.aborted, rowsOf(upload), errorOf(upload)]).toEqual([true, [], undefined]);
  });

  it('goes along with the form around it, once', async () => {
    const posts: [string, ...unknown[]][] = [];
    // Replaces the real submit, which would leave the page, and records what the form would have
    // sent.
    vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (this: HTMLFormElement) {
      posts.push([`${this.method} ${this.enctype}`, ...new FormData(this)]);
    });
    const form = await mount<HTMLVoxFormElement>(
      '<vox-form action="/aanvraag"><vox-upload name="cv"></vox-upload></vox-form>',
    );
    await drop(form.querySelector('vox-upload')!, new File(['inhoud'], 'cv.pdf'));
    expect(await form.submit()).toBe(true);
    // Without an address of its own the upload gives the file itself to the form, under its name
    // with "[]" added.
    await expect.poll(() => posts).toEqual([['post multipart/form-data', ['cv[]', expect.any(File)]]]);
    const [, file] = posts[0]![1] as [string, File];
    expect([file.name, await file.text()]).toEqual(['cv.pdf', 'inhoud']);

    // What went to an address of its own is only named.
    const other = await mount<HTMLVoxFormElement>(
      '<vox-form method="post"><vox-upload name="cv" url="/bijlagen"></vox-upload></vox-form>',
    );
    await drop(other.querySelector('vox-upload')!, makeFile('cv.pdf'));
    (await nextRequest()).answer('{"id": 7}');
    expect(await other.submit()).toBe(true);
    await expect.poll(() => posts[1]?.slice(1)).toEqual([['cv[]', 'cv.pdf']]);
  });

  it('takes the fields of the form along where the page has it upload', async () => {
    const form = await mount(
      '<vox-form action="/aanvraag"><vox-upload name="cv" form></vox-upload></vox-form>',
    );
    const upload = form.querySelector('vox-upload')!;
    await drop(upload, makeFile('cv.pdf'));
    // The page drives the engine here: files are neither queued nor sent until it asks for both.
    const engine = (await upload.getUploadEngine())!;
    engine.enqueueFiles(engine.files);
    engine.processQueue();
    const { address, body } = await nextRequest();
    // The form's own field with the file name comes first, then the file under the plain field
    // name.
    expect([address, ...body]).toEqual(['/aanvraag', ['cv[]', 'cv.pdf'], ['cv', expect.any(File)]]);
  });

  it('waits for the page in a form that is sent by the browser', async () => {
    // One form holds one engine, so the second upload falls back on its own container. Neither may
    // send by itself.
    const form = await mount(
      '<vox-form action="/aanvraag"><vox-upload name="een" form></vox-upload><vox-upload name="twee" form></vox-upload></vox-form>',
    );
    for (const upload of form.querySelectorAll('vox-upload')) {
      await drop(upload, makeFile(`${upload.name}.pdf`));
      await expect.poll(() => upload.getFiles()).toHaveLength(1);
    }
    expect(FakeRequest.all).toEqual([]);
  });
});
