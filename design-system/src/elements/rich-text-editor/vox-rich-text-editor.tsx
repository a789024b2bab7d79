/*
 * Wraps SunEditor as a form field that holds its text as HTML. The editor starts in an empty
 * element after the first render, by itself or through initialize. Text goes in through showValue,
 * which cleans it with DOMPurify, and comes out through takeValue, on a change or when the field
 * is left. Both compare with the present HTML first, which keeps value and editor from setting
 * each other off. The editor's field lies outside render, so describeField puts the label and
 * error state on it after each render.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import DOMPurify from 'dompurify';
import suneditor from 'suneditor';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { globalDragState } from '../../helpers/globalDragState';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
} from '../../helpers/validation';
import { getEditorOptions, type RichTextEditorInstance, type RichTextEditorOptions } from './editorOptions';

/** A field for formatted text. Stands in the page's own tree, where the editor expects to be. */
@Component({ tag: 'vox-rich-text-editor', styleUrl: 'vox-rich-text-editor.scss' })
export class VoxRichTextEditor {
  private editor?: RichTextEditorInstance;
  private mountPoint?: HTMLElement;
  private slottedLabel?: string;
  private validationMessages: ValidationMessages = {};

  @Element() host: HTMLVoxRichTextEditorElement;

  /** Starts by itself, with the settings given here. */
  @Prop() autoInitialize = false;

  /** The toolbar floats over the text. */
  @Prop() floatingToolbar = false;

  @Prop() height: number | string = 'auto';
  @Prop() heightMax?: number | string;
  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() placeholder?: string;

  /** Offers blocks to insert at each line. */
  @Prop() quickInsert = false;

  @Prop() required: boolean;

  /** "top" or "bottom". */
  @Prop() toolbarPosition = 'top';

  /** The floating toolbar does not wait for a selection. */
  @Prop() toolbarVisibleWithoutSelection = false;

  /** The text as HTML. */
  @Prop({ mutable: true }) value?: string;

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-rich-text-editor');

  @State() focused = false;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxChange: EventEmitter<string>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Starts the editor; options given here win over the element's settings. */
  @Method()
  async initialize(options?: RichTextEditorOptions): Promise<void> {
    // The mount point exists after the first render, so an earlier call waits for it.
    if (!this.mountPoint) await this.host.componentOnReady();
    const events = options?.events;
    // The editor gets a div of its own within the mount point, which destroy can empty for a next
    // start. The events come after the given options, so a page's own handlers do not replace
    // those below but are called by them.
    this.editor = suneditor.create(this.mountPoint!.appendChild(document.createElement('div')), {
      ...getEditorOptions(this),
      ...options,
      events: {
        ...events,
        onload: (event) => {
          // A value set before the editor was there has been passed over by showValue, so it goes
          // in now.
          if (this.value) this.showValue();
          this.describeField();
          this.register();
          events?.onload?.(event);
        },
        onFocus: (event) => {
          this.focused = true;
          this.voxFocus.emit();
          events?.onFocus?.(event);
        },
        onBlur: (event) => {
          // The editor tells of changes a moment later.
          this.takeValue();
          // isInvalid needs both touched and a failed validation, so an empty required field shows
          // its error from the first time it is left.
          this.touched = true;
          this.focused = false;
          this.voxBlur.emit();
          // Nothing in validate waits, so validationState is already renewed when the page's
          // onBlur runs.
          void this.validate();
          events?.onBlur?.(event);
        },
        onChange: (event) => {
          // If the blur has already taken this text, takeValue finds no difference and nothing is
          // told twice.
          if (this.takeValue()) events?.onChange?.(event);
        },
      },
    });
  }

  @Method()
  async getEditorInstance(): Promise<RichTextEditorInstance | undefined> {
    if (!this.editor) console.warn('Rich Text Editor not mounted!');
    return this.editor;
  }

  @Method()
  async destroy(): Promise<void> {
    const { editor } = this;
    // Cleared first, so that showValue and html no longer reach an editor that is about to go.
    this.editor = undefined;
    if (editor) {
      editor.$.eventManager.events = {};
      // It answers the last movement of the mouse a frame later, and must still be whole by then.
      requestAnimationFrame(() => editor.destroy());
    }
    this.mountPoint?.replaceChildren();
  }

  /** Own texts by the name of the rule that failed. */
  @Method()
  async addValidationMessages(messages: ValidationMessages): Promise<void> {
    this.validationMessages = { ...this.validationMessages, ...messages };
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    const { required, validationMessages: messages } = this;
    const value = this.html ?? '';
    const state = runValidation({ validators: [], messages, value, required });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('value')
  showValue() {
    const value = this.value ?? '';
    // takeValue sets value from the editor's own HTML, which calls this watch. Setting the same
    // text again would disturb the caret of someone who is typing.
    if (!this.editor || value === this.html) return;
    // DOMPurify removes scripts and event handlers, and by default also target, which links need
    // to open in another tab.
    this.editor.$.html.set(DOMPurify.sanitize(value, { ADD_ATTR: ['target'] }));
  }

  connectedCallback() {
    this.register();
  }

  componentWillLoad() {
    // Kept as text for the aria-label of the editor's field, and to tell render that the label is
    // slotted.
    this.slottedLabel = this.host.querySelector('[slot="label"]')?.textContent?.trim();
    this.validationMessages = { ...getSlottedValidationMessages(this.host), ...this.validationMessages };
  }

  componentDidLoad() {
    if (this.autoInitialize) void this.initialize();
  }

  componentDidRender() {
    this.register();
    // The field may have been made or changed since; before the editor starts there is none, and
    // nothing happens.
    this.describeField();
  }

  private get isInvalid() {
    return this.touched && !this.validationState.valid;
  }

  /** The editor makes its own field, and knows nothing of what stands around it. */
  private describeField() {
    const field = this.host.querySelector('.sun-editor-editable');
    const attributes = {
      'aria-describedby': this.isInvalid && `${this.voxId}-feedback`,
      'aria-invalid': this.isInvalid && 'true',
      'aria-label': this.slottedLabel || this.label || this.placeholder,
      'aria-required': this.required && 'true',
    };
    // What does not apply is removed and not set to "false": when required goes off, aria-required
    // disappears.
    for (const [name, value] of Object.entries(attributes)) {
      if (value) field?.setAttribute(name, value);
      else field?.removeAttribute(name);
    }
  }

  /** An empty editor still holds an empty line. */
  private get html(): string | undefined {
    const { editor } = this;
    // Undefined means that there is no editor, and an empty string that its text is empty.
    return editor && (editor.isEmpty() ? '' : editor.$.html.get());
  }

  private register() {
    // Before the start this sends value. A cleared editor sends its empty string and does not fall
    // back on the older value.
    this.voxInputDidUpdate.emit({ id: this.voxId, value: this.html ?? this.value });
  }

  private takeValue(): boolean {
    const html = this.html ?? '';
    // A missing value counts as empty, so leaving an untouched, empty editor emits no voxChange.
    if (html === (this.value ?? '')) return false;
    this.value = html;
    this.voxChange.emit(html);
    this.register();
    return true;
  }

  /** Recipients are dragged from one field to another, and mean nothing here. */
  private refuseRecipient = (event: DragEvent) => {
    // Bound to the capture phase, so it comes before the editor's own handling of the drop. Other
    // drags pass through.
    const { dragNode, status } = globalDragState.getState();
    if (status !== 'dragging' || dragNode !== 'VOX-INPUT-RECIPIENT') return;
    event.stopPropagation();
    event.preventDefault();
  };

  render() {
    // A click on a label does not focus an editable element that is no form control, so the label
    // gets a click handler that asks the editor to take the focus.
    const { isInvalid, slottedLabel } = this;
    return (
      <div class="vox-rich-text-editor">
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: this.voxId,
          props: { onClick: () => this.editor?.$.focusManager.focus() },
          required: this.required,
          noAsterisk: this.noAsterisk,
          isSlotted: Boolean(slottedLabel),
        })}
        {isInvalid &&
          renderFieldError(`${this.voxId}-feedback`, this.validationState.message, {
            class: 'vox-input-text__error',
          })}
        <div
          class={generateCssClasses('vox-rich-text-editor__frame', {
            focused: this.focused,
            inlineToolbar: this.floatingToolbar,
            invalid: isInvalid,
            toolbarBottom: this.toolbarPosition === 'bottom',
          })}
          onDropCapture={this.refuseRecipient}
          ref={(element) => {
            this.mountPoint = element;
          }}
        />
      </div>
    );
  }
}
