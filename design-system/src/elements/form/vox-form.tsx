/*
 * Keeps a register of the inputs inside it and submits, validates or resets them together. Inputs
 * announce themselves and their changes with voxInputDidUpdate; each entry that takes part becomes
 * a hidden field in a native form in the shadow tree, since slotted inputs do not belong to that
 * form. A submission validates first, then emits voxSubmit or voxSubmitRefused, and posts the
 * native form only when an action or method is set. Requests from the user pass through a short
 * block, while calls to submit() do not.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Method, Prop, State } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { getElementIndexPath } from '../../helpers/dom';
import type { InputDidUpdateDetail } from '../../helpers/validation';

/**
 * Both methods are optional: an element without validate is passed over when validating and so
 * never holds up a submission.
 */
interface FormInput extends HTMLElement {
  name?: string;
  value?: string | string[];
  validate?: (touched?: boolean) => Promise<boolean>;
  reset?: () => Promise<void>;
}

/**
 * The element serves validation, reset and the check for removal; the other fields serve what is
 * posted.
 */
interface Entry {
  element: FormInput;
  name?: string;
  includeInForm: boolean;
  value?: string | string[];
  files?: File[];
}

/** Within this time a second request to submit is taken for the same one. */
const SUBMIT_BLOCK = 1000;

/** Validates, submits and resets the inputs inside it. */
@Component({ tag: 'vox-form', styleUrl: 'vox-form.scss', shadow: true })
export class VoxForm {
  private form?: HTMLFormElement;
  private observer?: MutationObserver;
  private isUserSubmitBlocked = false;

  @Element() host: HTMLVoxFormElement;

  /** An address to post the values to. */
  @Prop() action?: string;

  /** Ignores what the user submits. */
  @Prop() disabled: boolean;

  /**
   * Setting it makes submit() post even without an action, in which case the browser sends the
   * form to the page's own address. When unset, it becomes "post" as soon as there are files.
   */
  @Prop() method?: string;

  /**
   * Keyed by the id that an input reports. Replace the map rather than change it: Stencil compares
   * references, and a changed map would not render the hidden fields again.
   */
  @State() inputsFormInfo = new Map<string, Entry>();

  @Event() voxSubmit: EventEmitter<void>;
  @Event() voxSubmitRefused: EventEmitter<void>;

  /** Submits when every input is valid, and shows the first that is not. */
  @Method()
  async submit(): Promise<boolean> {
    // Passing true marks the inputs as touched, so they may show their messages, unlike in
    // isValid.
    const invalid = await this.validateInputs(true);
    if (invalid.length > 0) {
      this.showFirst(invalid);
      this.voxSubmitRefused.emit();
      return false;
    }
    this.voxSubmit.emit();
    if (this.action || this.method) {
      // Inputs tell of their last change as they render, and the hidden fields follow one render later.
      requestAnimationFrame(() => requestAnimationFrame(() => this.form?.submit()));
    }
    return true;
  }

  /** Whether every input is valid; shows no messages. */
  @Method()
  async isValid(): Promise<boolean> {
    return (await this.validateInputs()).length === 0;
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, this.forgetRemoved, { childList: true, subtree: true });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentDidLoad() {
    // Done after loading because the native form exists only once it has been rendered.
    if (!this.action) return;
    for (const upload of this.host.querySelectorAll<
      HTMLElement & { initializeForm?: (form: unknown) => void }
    >('vox-upload'))
      upload.initializeForm?.(this.form);
  }

  /**
   * A name or value in the detail wins over the element's own as soon as the key is there, even
   * when it holds undefined. An event from inside an input's shadow tree has that input as its
   * target here, so its parts are registered under the same element.
   */
  @Listen('voxInputDidUpdate')
  onVoxInputDidUpdate(event: CustomEvent<InputDidUpdateDetail>) {
    event.stopPropagation();
    const element = event.target as FormInput;
    const { detail } = event;
    const entry: Entry = {
      element,
      name: 'name' in detail ? detail.name : element.name,
      includeInForm: detail.includeInForm ?? true,
      value: 'value' in detail ? detail.value : element.value,
      files: detail.files,
    };
    this.inputsFormInfo = new Map(this.inputsFormInfo).set(detail.id, entry);
  }

  /**
   * The block is set before the first await, so a second Enter during validation is dropped. After
   * a valid submission it lasts another 1000 ms; after a refusal or an error it ends at once, so
   * the user can try again.
   */
  @Listen('voxFormDoSubmit')
  async onVoxFormDoSubmit(event: Event) {
    event.stopPropagation();
    if (this.disabled || this.isUserSubmitBlocked) return;
    this.isUserSubmitBlocked = true;
    let isSubmitted = false;
    try {
      isSubmitted = await this.submit();
    } finally {
      if (isSubmitted) {
        setTimeout(() => {
          this.isUserSubmitBlocked = false;
        }, SUBMIT_BLOCK);
      } else this.isUserSubmitBlocked = false;
    }
  }

  @Listen('voxFormDoReset')
  onVoxFormDoReset() {
    this.form?.reset();
    // The slotted inputs are not part of the native form, so its reset does not reach them and
    // each is asked by itself.
    for (const element of this.elements) void element.reset?.();
  }

  /**
   * An input that was merely moved is connected again by the time the observer reports, and keeps
   * its entry. The map is replaced only when something went away, which saves a render.
   */
  private forgetRemoved = () => {
    const present = [...this.inputsFormInfo].filter(([, { element }]) => element.isConnected);
    if (present.length < this.inputsFormInfo.size) this.inputsFormInfo = new Map(present);
  };

  /** An input and its parts can register one element several times. */
  private get elements() {
    return [...new Set([...this.inputsFormInfo.values()].map(({ element }) => element))];
  }

  /**
   * Inputs are validated side by side, and the answers keep their order, so an index fits both
   * lists. Only an explicit false counts as invalid. Elements just removed are skipped, as the
   * observer may not have reported them yet.
   */
  private async validateInputs(touched?: boolean): Promise<FormInput[]> {
    const inputs = this.elements.filter((element) => element.isConnected && element.validate);
    const answers = await Promise.all(
      inputs.map((input) => (touched ? input.validate?.(true) : input.validate?.())),
    );
    return inputs.filter((_, index) => answers[index] === false);
  }

  /**
   * The register follows the order of reporting, not that of the page, hence the sorting by path.
   * Elements without an offsetParent, such as those under display: none, cannot be scrolled to; if
   * no others are left, nothing scrolls.
   */
  private showFirst(invalid: FormInput[]) {
    const [first] = invalid
      .filter((element) => element.offsetParent)
      .map((element) => ({ element, path: getElementIndexPath(this.host, element) }))
      .sort((one, other) => (one.path < other.path ? -1 : 1));
    first?.element.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }

  /**
   * Entries left out here are still validated and reset.
   */
  private get shownEntries() {
    return [...this.inputsFormInfo.values()].filter(({ includeInForm }) => includeInForm);
  }

  /** The hidden fields can only name files; the browser sends the files themselves. */
  private addFiles = ({ formData }: FormDataEvent) => {
    const lists = this.shownEntries.filter(({ name, value }) => name && Array.isArray(value));
    // Two lists may share a name, so the old fields all go first; deleting in the loop below would
    // drop what an earlier list had just added.
    for (const { name } of lists) formData.delete(`${name}[]`);
    for (const { name, value, files } of lists) {
      for (const item of value as string[]) {
        // With value ['a.pdf', 'b.pdf'] and a file for a.pdf alone, the first is sent as a file
        // and the second as its name.
        formData.append(`${name}[]`, files?.find((file) => file.name === item) ?? item);
      }
    }
  };

  /**
   * A list ['2', '3'] named kamer gives two fields called kamer[], and an empty list gives none.
   * Browsers do not post a field without a name.
   */
  private renderHiddenFields() {
    return this.shownEntries.flatMap(({ name, value }) =>
      Array.isArray(value)
        ? value.map((item) => <input type="hidden" name={name && `${name}[]`} value={item} />)
        : [<input type="hidden" name={name} value={value} />],
    );
  }

  render() {
    const hasFiles = this.shownEntries.some(({ files }) => files?.length);
    return (
      <form
        class="vox-form"
        action={this.action}
        // In an address there is only room for the name of a file.
        method={this.method ?? (hasFiles ? 'post' : undefined)}
        encType={hasFiles ? 'multipart/form-data' : undefined}
        noValidate
        onFormData={this.addFiles}
        ref={(element) => {
          this.form = element;
        }}
      >
        {this.renderHiddenFields()}
        <slot />
      </form>
    );
  }
}
