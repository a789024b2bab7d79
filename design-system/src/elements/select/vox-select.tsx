import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { emitSubInputBlur, emitSubInputChange, emitSubInputFocus } from '../../helpers/subInputEvents';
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
  type Validator,
  validationStateFromValidity,
  validState,
} from '../../helpers/validation';

/** One choice of several, from the `<option>` elements inside it. */
@Component({ tag: 'vox-select', styleUrl: 'vox-select.scss', shadow: true })
export class VoxSelect {
  private select?: HTMLSelectElement;
  private observer?: MutationObserver;
  private shownOptions = '';

  @Element() host: HTMLVoxSelectElement;

  @Prop() disabled: boolean;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() required: boolean;

  /** "sm", "md" or "lg". */
  @Prop() size = 'md';

  /** The value of the chosen option. */
  @Prop({ mutable: true }) value?: string;

  @Prop() voxId = generateUniqueId('vox-select');

  @State() focused = false;
  @State() options: HTMLOptionElement[] = [];
  @State() touched = false;
  @State() validationFunctions: Validator[] = [
    () => (this.select ? validationStateFromValidity(this.select.validity) : validState()),
  ];
  @State() validationMessages: ValidationMessages = {};
  @State() validationState: ValidationState = initialState();

  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string | undefined>>;

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    this.value = this.host.getAttribute('value') ?? '';
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    if (!this.select) await this.host.componentOnReady();
    const { value, validationMessages: messages } = this;
    const state = runValidation({
      validators: this.validationFunctions,
      messages,
      value,
      disabled: this.disabled,
    });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('value')
  onValueChange() {
    if (this.select) this.select.value = this.value ?? '';
  }

  @Watch('required')
  onRequiredChange() {
    if (!this.select) return;
    this.select.required = this.required;
    void this.validate();
  }

  connectedCallback() {
    this.register();
    this.observer = createMutationObserver(this.host, () => this.updateOptions());
    // Whatever changed while it stood nowhere.
    if (this.select) this.updateOptions();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillLoad() {
    this.updateOptions();
  }

  componentDidRender() {
    this.showOptions();
    this.register();
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId });
  }

  private updateOptions() {
    this.options = [...this.host.querySelectorAll('option')];
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  /** The control only takes options of its own: it gets copies. */
  private showOptions() {
    const { select } = this;
    if (!select) return;
    const markup = this.options.map(({ outerHTML }) => outerHTML).join('');
    if (markup !== this.shownOptions) {
      this.shownOptions = markup;
      select.replaceChildren(...this.options.map((option) => option.cloneNode(true)));
    }
    if (this.value) select.value = this.value;
    // What it shows by itself is the choice: the user could not pick it any more.
    else if (select.value) this.value = select.value;
  }

  // Validation is done by the time its promise is handed out: events need not wait.
  private onInput = (event: Event) => {
    event.stopPropagation();
    this.value = this.select?.value;
    void this.validate();
    this.voxInput.emit();
  };

  private onBlur = (event: FocusEvent) => {
    void this.validate();
    emitSubInputBlur(this, event);
  };

  render() {
    const displayState = getValidationDisplayState(this);
    const isInvalid = displayState !== 'Valid';
    return [
      renderGenericLabel(this.host, {
        label: this.label,
        htmlFor: `${this.voxId}-select`,
        required: this.required,
        noAsterisk: this.noAsterisk,
      }),
      isInvalid && (
        <vox-form-error id={`${this.voxId}-feedback`} role="alert" aria-live="assertive">
          {this.validationState.message}
        </vox-form-error>
      ),
      <select
        class={generateCssClasses('vox-select', {
          [this.size]: this.size,
          invalid: displayState === 'InvalidUnfocused',
        })}
        id={`${this.voxId}-select`}
        name={this.name}
        required={this.required}
        disabled={this.disabled}
        aria-invalid={isInvalid ? 'true' : undefined}
        aria-label={this.label}
        {...parseAriaObject(this.inputAria, 'vox-select')}
        ref={(element) => {
          this.select = element;
        }}
        onInput={this.onInput}
        onChange={(event) => emitSubInputChange(this, event)}
        onFocus={(event) => emitSubInputFocus(this, event)}
        onBlur={this.onBlur}
        onKeyDown={({ key }) => {
          if (key === 'Enter') this.voxFormDoSubmit.emit();
        }}
      />,
    ];
  }
}
