/*
 * Wraps a native select in a shadow root and keeps three things in step: the option elements in
 * the page, their copies in the native field, and the value. A mutation observer collects the
 * options into state; the render that follows ends in copyOptions, which clones them and puts the
 * value back. A choice of the user comes in through onInput, one of the page through the value
 * watcher. Validity is read from the native field, so that field has to be up to date before
 * validate asks it.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import {
  emitSubInputBlur,
  emitSubInputChange,
  emitSubInputFocus,
  emitSubInputInput,
} from '../../helpers/subInputEvents';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  validationStateFromValidity,
} from '../../helpers/validation';

/** One choice from a list that folds out. The choices are the `option` elements inside it. */
@Component({ tag: 'vox-select', styleUrl: 'vox-select.scss', shadow: true })
export class VoxSelect {
  private field?: HTMLSelectElement;
  private observer?: MutationObserver;
  /**
   * Markup of the options last copied. As long as it is the same, a render leaves the native
   * options and their selection alone.
   */
  private shownMarkup = '';
  /**
   * The value at the last showValue, with undefined as an empty string.
   */
  private shownValue = '';

  @Element() host: HTMLVoxSelectElement;

  @Prop() disabled: boolean;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;

  /** A choice with a value has to be made. */
  @Prop() required: boolean;

  /** "sm", "md" or "lg". */
  @Prop() size = 'md';

  @Prop({ mutable: true }) value?: string;
  @Prop() voxId = generateUniqueId('vox-select');

  @State() focused = false;
  @State() options: HTMLOptionElement[] = [];
  @State() touched = false;
  @State() validationMessages: ValidationMessages = {};
  @State() validationState: ValidationState = initialState();

  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string | undefined>>;

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    // The property isn't reflected, so a choice leaves the attribute as the page wrote it.
    this.value = this.host.getAttribute('value') ?? '';
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Before the first render there is no native field whose validity can be read.
    if (!this.field) await this.host.componentOnReady();
    if (touched !== undefined) this.touched = touched;
    const { disabled, field, validationMessages: messages, value } = this;
    const state = runValidation({
      validators: field ? [() => validationStateFromValidity(field.validity)] : [],
      messages,
      value,
      disabled,
    });
    // What the native field finds is only the start: the outcome of asking the page is what is
    // kept and returned.
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('required')
  onRequiredChange() {
    if (!this.field) return;
    // Set by hand, because validate reads the field's validity now and the next render would come
    // too late.
    this.field.required = Boolean(this.required);
    void this.validate();
  }

  /** The native field is judged before the next render. */
  @Watch('value')
  showValue() {
    const value = this.value ?? '';
    // An empty value is written only when it replaces another. With options 1 and 2 and no value
    // the browser picks 1, and writing an empty string would undo that. Any other value is written
    // each time, since replacing the options loses the selection.
    if (this.field && (value || value !== this.shownValue)) this.field.value = value;
    this.shownValue = value;
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => this.updateOptions());
    this.updateOptions();
    this.register();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentDidRender() {
    this.copyOptions();
    this.register();
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId });
  }

  private updateOptions() {
    // Finds options inside an optgroup too. The new array counts as a change of state, so a render
    // follows and copies them.
    this.options = [...this.host.querySelectorAll('option')];
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  private copyOptions() {
    const { field, options } = this;
    const markup = options.map(({ outerHTML }) => outerHTML).join('');
    if (!field || markup === this.shownMarkup) return;
    this.shownMarkup = markup;
    field.replaceChildren(...options.map((option) => option.cloneNode(true)));
    // Comes after the copying, because a native select can only take a value for which it has an
    // option.
    this.showValue();
    // What the browser picked is what the user sees, so it is the choice.
    if (!this.value && field.value) this.value = field.value;
  }

  private onInput = (event: Event) => {
    // The value is set first, so listeners to the event read the new choice. As the field exists,
    // validate runs through without awaiting, and its outcome is there by then too.
    this.value = this.field?.value;
    void this.validate();
    emitSubInputInput(this, event);
  };

  private onBlur = (event: Event) => {
    // Called without an argument, so it leaves touched as it is.
    void this.validate();
    emitSubInputBlur(this, event);
  };

  /**
   * The native select gets no children here: copyOptions adds them after the render.
   */
  render() {
    const displayState = getValidationDisplayState(this);
    const isInvalid = displayState !== 'Valid';
    const id = `${this.voxId}-select`;
    const feedbackId = `${this.voxId}-feedback`;
    return [
      renderGenericLabel(this.host, {
        label: this.label,
        htmlFor: id,
        required: this.required,
        noAsterisk: this.noAsterisk,
      }),
      isInvalid && renderFieldError(feedbackId, this.validationState.message),
      <div class="vox-select__wrapper">
        <select
          class={generateCssClasses('vox-select', {
            [this.size]: this.size,
            invalid: displayState === 'InvalidUnfocused',
          })}
          id={id}
          name={this.name}
          required={this.required}
          disabled={this.disabled}
          aria-describedby={isInvalid ? feedbackId : undefined}
          aria-invalid={isInvalid ? 'true' : undefined}
          aria-label={this.label}
          {...parseAriaObject(this.inputAria, 'vox-select')}
          ref={(element) => {
            this.field = element;
          }}
          onInput={this.onInput}
          onChange={(event) => emitSubInputChange(this, event)}
          onFocus={(event) => emitSubInputFocus(this, event)}
          onBlur={this.onBlur}
          onKeyDown={({ key }) => key === 'Enter' && this.voxFormDoSubmit.emit()}
        />
      </div>,
    ];
  }
}
