/*
 * A form field that takes files, lists them and uploads them with Dropzone. The engine's files
 * array is the one list that drawing, validation and the registered value read; Stencil doesn't
 * see it change, so the handlers call forceUpdate. startEngine ties the engine's events to
 * handlers that validate, emit and register. The engine needs the drawn container and drop button,
 * so it starts after the first load, or through initializeForm when the field goes with a form,
 * and it stops when the host has left the page.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { Dropzone, type DropzoneFile, type DropzoneOptions } from 'dropzone';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { emitSubInputBlur, emitSubInputFocus, muteSubInputs } from '../../helpers/subInputEvents';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  type ValidateEventDetail,
  type ValidationState,
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import { UploadFileItem } from './UploadFileItem';
import { type ExistingFile, parseExistingFiles, readAnswer, type UploadFile } from './uploadFile';
import { getFileValidators } from './validateFiles';

export interface UploadEventDetail {
  file?: UploadFile;
  files?: UploadFile[];
  /** From 0 to 100. */
  progress?: number;
}

const t = (key: string, parameters?: Record<string, unknown>) =>
  localeService.t(`voxUpload.${key}`, parameters);

/** What the server has already counts as uploaded. */
const toUploadedFile = (existing: ExistingFile) => {
  const { id, name, size = 0 } = existing;
  // An unknown size is 0 only in the progress figures; the file's own size stays undefined, so no
  // size is shown. The id is wrapped as an answer, so that readAnswer finds it as it does for a
  // real upload.
  return {
    ...existing,
    accepted: true,
    status: Dropzone.SUCCESS,
    upload: { uuid: generateUniqueId(), progress: 100, total: size, bytesSent: size, filename: name },
    ...(id !== undefined && { xhr: { response: JSON.stringify({ id }) } }),
  } as unknown as DropzoneFile;
};

/**
 * Stored files are plain objects made by toUploadedFile, which tells them from what the user
 * picked.
 */
const isChosen = (file: DropzoneFile) => file instanceof File;

/** Takes files by choosing or dropping them, and uploads them. */
@Component({ tag: 'vox-upload', styleUrl: 'vox-upload.scss', shadow: true })
export class VoxUpload {
  private container?: HTMLElement;
  private dropButton?: HTMLButtonElement;
  private engine?: Dropzone;
  private isLoaded = false;
  /**
   * True only while reset removes the files, so that onRemoved can keep quiet about stored ones.
   */
  private isResetting = false;
  /**
   * The place in the list of the file being deleted, kept until the next drawing is done.
   */
  private placeToFocus?: number;
  /** What the page wants of the engine, whatever the properties say. */
  private pageOptions: DropzoneOptions = {};

  @Element() host: HTMLVoxUploadElement;

  /** Types or endings of files, with commas between them. */
  @Prop() acceptedfiles?: string;

  /** Offers to download what is uploaded. */
  @Prop() allowDownload = false;

  /** Files that the server has already: a list, or the same as JSON. */
  @Prop() existingFiles?: string | ExistingFile[];

  /** Uploads with the form around it, which calls `initializeForm`. */
  @Prop() form: boolean;

  @Prop() label?: string;
  @Prop() maxfiles?: number;

  /** In MB, for one file. */
  @Prop() maxfilesize?: number;

  /** In MB, for all files together. */
  @Prop() maxTotalFileSize?: number;

  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() required: boolean;

  /** The address to upload to. */
  @Prop() url?: string;

  /** "default" for rows with pictures, "compact" for small tiles. */
  @Prop() variant = 'default';

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-upload');

  @State() focused = false;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<UploadFile[]>>;
  @Event() voxFileUploadProgress: EventEmitter<UploadEventDetail>;
  @Event() voxTotalFileUploadProgress: EventEmitter<UploadEventDetail>;
  @Event() voxFileUploadCompleted: EventEmitter<UploadEventDetail>;
  @Event() voxFilesUploadCompleted: EventEmitter<UploadEventDetail>;
  @Event() voxQueueComplete: EventEmitter<void>;
  @Event() voxFileUploadError: EventEmitter<string>;
  @Event() voxFileDeleted: EventEmitter<UploadEventDetail>;
  @Event() voxFileDownload: EventEmitter<UploadEventDetail>;
  @Event() voxFileExists: EventEmitter<UploadEventDetail>;

  @Method()
  async getFiles(): Promise<UploadFile[]> {
    // Hands out the engine's own array, not a copy.
    return this.files;
  }

  @Method()
  async getUploadEngine(): Promise<Dropzone | undefined> {
    return this.engine;
  }

  /** Leaves it to the page when to upload; a form as the container sends its fields along. */
  @Method()
  async initializeForm(container?: HTMLElement, options: DropzoneOptions = {}): Promise<void> {
    // The container comes from the first drawing, which may still be ahead when this is called.
    if (!this.container) await this.host.componentOnReady();
    // Dropzone refuses a second instance on the same element, so the old one goes first. Files
    // chosen until now don't carry over.
    this.stopEngine();
    // A form holds one engine: further uploads in it keep to themselves.
    const isFree = container && !(container as { dropzone?: Dropzone }).dropzone;
    // Spread last in engineOptions, so these win over the properties, also on later updates. With
    // both switches off nothing is queued or sent until the page does it, unless its own options
    // say otherwise.
    this.pageOptions = {
      url: container?.getAttribute('action') || '#',
      autoProcessQueue: false,
      autoQueue: false,
      ...options,
    };
    this.startEngine(isFree ? container : this.container!);
  }

  /** Removes every file from the list. What the page gave as stored isn't told as deleted. */
  @Method()
  async reset(): Promise<void> {
    this.isResetting = true;
    this.engine?.removeAllFiles(true);
    this.isResetting = false;
    // Each removal went through change, which sets touched, so it can be cleared only after the
    // removals.
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Without an argument touched keeps its value, so validating in the background doesn't mark
    // the field as touched.
    if (touched !== undefined) this.touched = touched;
    const { files: value } = this;
    const messages = getSlottedValidationMessages(this.host);
    const state = runValidation({ validators: getFileValidators(value, this), messages, value });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('required')
  onRequiredChange() {
    void this.validate();
  }

  /** A page that draws again hands over a new list, which is no reason to bring back what the user deleted. */
  @Watch('existingFiles')
  onExistingFilesChange(files: unknown, before: unknown) {
    if (JSON.stringify(files) !== JSON.stringify(before)) this.takeExistingFiles();
  }

  connectedCallback() {
    // Back on the page after its engine was stopped: the container is still there, so a new engine
    // can start at once. With "form" it waits for initializeForm.
    if (this.isLoaded && !this.engine && !this.form) this.startEngine(this.container!);
  }

  disconnectedCallback() {
    // A move on the page is not the end of the uploads.
    setTimeout(() => {
      // By now a moved element is connected again and keeps its engine.
      if (!this.host.isConnected) this.stopEngine();
    });
  }

  componentDidLoad() {
    this.isLoaded = true;
    if (!this.form && !this.engine) this.startEngine(this.container!);
  }

  componentDidRender() {
    const place = this.placeToFocus;
    if (place === undefined) return;
    // Cleared before focusing, or each later drawing would pull the focus back here.
    this.placeToFocus = undefined;
    const buttons = this.container!.querySelectorAll<HTMLVoxButtonElement>('li vox-button:last-of-type');
    // Of three files, deleting place 0 focuses the new place 0, and deleting place 2 gives min(2,
    // 1) = 1. With none left the index is -1, nothing is found, and the drop button gets the
    // focus.
    const next = buttons[Math.min(place, buttons.length - 1)];
    if (next) void next.focusComponent();
    else this.dropButton?.focus();
  }

  /** Also for what the page learns later, such as the address or the types that the server takes. */
  @Watch('acceptedfiles')
  @Watch('maxfiles')
  @Watch('maxfilesize')
  @Watch('name')
  @Watch('url')
  @Listen('voxLocaleChange', { target: 'window' })
  updateEngine() {
    if (!this.isLoaded) return;
    const { engine } = this;
    // Changed in place, because a new engine would lose the chosen files. This also renews the
    // messages after a change of language.
    if (engine) Object.assign(engine.options, this.engineOptions);
    // Sends files that were waiting for an address.
    if (engine?.options.autoProcessQueue) engine.processQueue();
    void this.validate();
    this.register();
  }

  private get files(): UploadFile[] {
    return this.engine?.files ?? [];
  }

  /** The engine fills in the sizes and numbers. */
  private get uploadMessages() {
    return {
      dictFileTooBig: t('validation.fileSizeExceeded'),
      dictInvalidFileType: t('validation.fileTypeNotSupported', {
        fileTypes: (this.acceptedfiles ?? '').replaceAll(',', ', '),
      }),
      dictMaxFilesExceeded: t('validation.maxFilesExceeded'),
      dictResponseError: t('validation.responseError'),
    };
  }

  private get fieldName() {
    return this.name ?? 'file';
  }

  private get takesSeveral() {
    // No maxfiles, or 0, means no limit.
    return !this.maxfiles || this.maxfiles > 1;
  }

  private get engineOptions(): DropzoneOptions {
    // The engine won't start without an address, hence "#". A maxFilesize of 0 sets no limit, and
    // uploadMultiple makes the engine add "[]" to the field name. The page's options come last and
    // win.
    return {
      ...this.uploadMessages,
      acceptedFiles: this.acceptedfiles ?? null,
      // Without an address the files wait for the page.
      autoProcessQueue: Boolean(this.url),
      maxFilesize: this.maxfilesize ?? 0,
      paramName: this.fieldName,
      uploadMultiple: Boolean(this.maxfiles && this.maxfiles > 1),
      url: this.url || '#',
      ...this.pageOptions,
    };
  }

  private startEngine(container: HTMLElement) {
    // Previews are off because the component draws the files itself. One parallel upload means one
    // file per request, even with uploadMultiple.
    const engine = new Dropzone(container, {
      clickable: this.dropButton!,
      disablePreviews: true,
      parallelUploads: 1,
      ...this.engineOptions,
    });
    this.engine = engine;
    engine.on('addedfile', this.onAdded);
    engine.on('removedfile', this.onRemoved);
    engine.on('success', this.onSuccess);
    engine.on('error', this.onError);
    engine.on('thumbnail', (file, dataURL) => {
      file.dataURL = dataURL;
      forceUpdate(this.host);
    });
    engine.on('uploadprogress', (file, progress) => {
      forceUpdate(this.host);
      this.voxFileUploadProgress.emit({ file, progress });
    });
    engine.on('totaluploadprogress', (progress: number) =>
      this.voxTotalFileUploadProgress.emit({ progress }),
    );
    engine.on('complete', (file) => {
      // The engine also reports canceled and removed files as complete. Failed ones that are still
      // in the list do count.
      const isOver = file.status !== Dropzone.CANCELED && engine.files.includes(file);
      if (isOver) this.voxFileUploadCompleted.emit({ file });
    });
    engine.on('completemultiple', (files: UploadFile[]) => this.voxFilesUploadCompleted.emit({ files }));
    engine.on('queuecomplete', this.onQueueComplete);
    this.takeExistingFiles();
  }

  private stopEngine() {
    // Handlers go first: destroy removes all files, and onRemoved would tell each of them as
    // deleted.
    this.engine?.off();
    this.engine?.destroy();
    this.engine = undefined;
  }

  private takeExistingFiles() {
    const { engine } = this;
    if (!engine) return;
    const stored = parseExistingFiles(this.existingFiles).map(toUploadedFile);
    // A match by name or by id will do, as the server may have renamed the file. An id that is
    // undefined never matches.
    const isStored = ({ id, name }: DropzoneFile) =>
      stored.some((file) => file.name === name || (id !== undefined && file.id === id));
    const chosen = engine.files.filter(isChosen);
    // Stops an upload that is still running for a file that the server turns out to have.
    for (const file of chosen.filter(isStored)) engine.cancelUpload(file);
    // Set directly, so no added or deleted events are told. Stored files come first, and the
    // former stored ones are replaced as a whole.
    engine.files = [...stored, ...chosen.filter((file) => !isStored(file))];
    void this.validate();
    this.register();
  }

  private register() {
    const { hiddenFileInput, options } = this.engine ?? {};
    if (hiddenFileInput) {
      // maxfiles isn't among the engine's options, so the input has to be told here whether it may
      // give several files.
      hiddenFileInput.multiple = this.takesSeveral;
      hiddenFileInput.accept = String(options?.acceptedFiles ?? '');
    }
    const value = this.files.map(({ name }) => name);
    // Only chosen files that aren't uploaded yet go along as files; for the others the name in
    // value has to do.
    const files = this.engine?.files.filter((file) => isChosen(file) && file.status !== Dropzone.SUCCESS);
    this.voxInputDidUpdate.emit({ id: this.voxId, name: this.fieldName, value, files });
    forceUpdate(this.host);
  }

  private change() {
    // Validates first, so that whoever hears voxChange finds the new state.
    void this.validate(true);
    this.voxChange.emit();
    this.register();
  }

  private onAdded = (file: DropzoneFile) => {
    const engine = this.engine!;
    // The engine has put the file in its list before it tells of it, so it must not be compared
    // with itself. The queue is read from that list too, so a duplicate taken out of it isn't
    // uploaded.
    const others = engine.files.filter((other) => other !== file);
    if (others.some(({ name }) => name === file.name)) {
      // Nobody could see it, nor take it away again.
      engine.files = others;
      this.voxFileExists.emit({ file });
    } else this.change();
  };

  private onRemoved = (file: DropzoneFile) => {
    const engine = this.engine!;
    if (!this.isResetting || isChosen(file)) this.voxFileDeleted.emit({ file });
    // The file has left the list already: with maxfiles 3, going from 4 files to 3 enables the
    // engine again.
    if (engine.disabled && engine.files.length <= (this.maxfiles ?? 0)) engine.enable();
    this.change();
  };

  private onSuccess = (file: DropzoneFile) => {
    const { error, id } = readAnswer(file);
    file.id = id;
    // An answer with only an error is understood, and the validators turn it into a complaint.
    // Only one with neither is warned about.
    if (id === undefined && error === undefined) {
      console.warn(
        'vox-upload: unexpected response. Expects a JSON payload containing an id or error property',
      );
    }
    void this.validate();
    this.register();
  };

  private onError = (file: UploadFile, text: string, request?: XMLHttpRequest) => {
    // The engine also reports pictures that it can't draw small, and files that are gone.
    if (file.status !== Dropzone.ERROR || !this.files.includes(file)) return;
    // What a server says about its fault is not for the user.
    const message = request ? t('validation.responseError') : text;
    // A failed file has no id from the server, so the engine's own one takes its place.
    file.id = file.upload.uuid;
    file.errorMessage = message;
    this.voxFileUploadError.emit(message);
    void this.validate();
    forceUpdate(this.host);
  };

  private onQueueComplete = () => {
    // Only above the limit; at exactly maxfiles just the drop button is disabled.
    if (this.maxfiles && this.files.length > this.maxfiles) this.engine?.disable();
    this.voxQueueComplete.emit();
  };

  private onBlur = (event: FocusEvent) => {
    if (event.relatedTarget === this.host) return;
    void this.validate();
    emitSubInputBlur(this, event);
  };

  /** The button with the focus goes with its file: whoever works by keyboard goes on at the next one. */
  private remove(file: DropzoneFile) {
    // The place has to be read before the file leaves the list. Without focus inside the element,
    // nothing is focused afterwards.
    if (this.host.shadowRoot?.activeElement) this.placeToFocus = this.files.indexOf(file);
    this.engine?.removeFile(file);
  }

  private renderDropButton(feedbackId?: string) {
    const { files, label, maxfiles } = this;
    // Full at exactly maxfiles, while the validator complains only above it: with 3, the third
    // file disables the button, and a fourth dropped along with it gives an error.
    const isFull = Boolean(maxfiles) && files.length >= maxfiles!;
    const texts = isFull ? [t('maxFilesReached')] : [t('dropAFileHere'), t('or'), t('selectAFile')];
    return (
      <button
        // The engine listens to this very button, whatever comes and goes around it.
        key="drop-zone"
        type="button"
        aria-describedby={feedbackId}
        aria-label={[label, texts.join(' ')].filter(Boolean).join(': ')}
        class="vox-upload__drop-zone"
        disabled={isFull}
        hidden={maxfiles === 1 && files.length === 1}
        id={`${this.voxId}-input`}
        ref={(element) => {
          this.dropButton = element;
        }}
        onBlur={this.onBlur}
        onFocus={(event) => emitSubInputFocus(this, event)}
      >
        {texts.map((text, index) => (
          <span class={index === 2 ? 'vox-upload__select' : undefined}>{text}</span>
        ))}
      </button>
    );
  }

  private renderFile(file: DropzoneFile) {
    return (
      <UploadFileItem
        file={file}
        compact={this.variant === 'compact'}
        allowDownload={this.allowDownload}
        onDelete={() => this.remove(file)}
        onDownload={() => this.voxFileDownload.emit({ file })}
      />
    );
  }

  render() {
    const { engine, files, maxfiles, validationState } = this;
    // Undefined while there is nothing to complain about, so the message and the button's
    // aria-describedby come and go together.
    const feedbackId = getValidationDisplayState(this) === 'Valid' ? undefined : `${this.voxId}-feedback`;
    const isSingle = maxfiles === 1 && files.length === 1;
    return (
      <div
        {...muteSubInputs}
        class={generateCssClasses('vox-upload', { compact: this.variant === 'compact' })}
        ref={(element) => {
          this.container = element;
        }}
      >
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: `${this.voxId}-input`,
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {feedbackId && renderFieldError(feedbackId, validationState.message)}
        {this.renderDropButton(feedbackId)}
        <div class="vox-upload__count" role="status" hidden={isSingle}>
          {files.length > 0 && `${files.length} ${t(files.length > 1 ? 'filesSelected' : 'fileSelected')}`}
        </div>
        {engine && files.length > 0 && (
          <ul class="vox-upload__files">{engine.files.map((file) => this.renderFile(file))}</ul>
        )}
      </div>
    );
  }
}
