/*
 * Wraps a native textarea in a label, an error message, a status icon and a character counter.
 * Typing goes from the native field into the value, then through validation, and then out as an
 * event; a value set by the page goes the other way, into the field. Validation combines the
 * browser's own verdict with a list of validators, and its outcome decides what the next render
 * shows. Padding and automatic height are measured from the rendered elements, so they wait until
 * the component can be seen.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { getComputedBorderRadius, getRoundingInsets } from '../../helpers/borderRadius';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import {
  emitSubInputBlur,
  emitSubInputChange,
  emitSubInputFocus,
  emitSubInputInput,
} from '../../helpers/subInputEvents';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  getThresholdValue,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  initialState,
  maxlengthValidator,
  minlengthValidator,
  removeValidator,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  type Validator,
  validationStateFromValidity,
  validState,
} from '../../helpers/validation';

type Styles = Record<string, string>;

/**
 * Zero counts as a threshold; undefined and negative numbers do not, so -1 turns the counting off.
 */
const isThreshold = (value?: number) => value !== undefined && value >= 0;

/** A field for several lines of text. */
@Component({ tag: 'vox-textarea', styleUrl: 'vox-textarea.scss', shadow: true })
export class VoxTextarea {
  /**
   * Filled by the ref in the render, so it is missing before the first one. Code that may run
   * earlier has to check it.
   */
  private field?: HTMLTextAreaElement;
  private labelElement?: HTMLElement;
  private errorElement?: HTMLElement;
  private observer?: IntersectionObserver;
  private showThreshold?: number;
  private warnThreshold?: number;
  private validationMessages: ValidationMessages = {};
  /**
   * The first validator passes on the verdict of the native field, and counts as valid while there
   * is no field. Validators for the length limits join it after loading.
   */
  private validationFunctions: Validator[] = [
    () => (this.field ? validationStateFromValidity(this.field.validity) : validState()),
  ];

  @Element() host: HTMLVoxTextareaElement;

  /** Grows with its text, as far as there is room. */
  @Prop() autoResize: boolean;

  @Prop() componentTabIndex?: number;

  /** From how many characters the counter shows: a number, or a percentage of `maxlength`. */
  @Prop() counterShowThreshold?: number | string;

  @Prop() counterWarnThreshold?: number | string;
  @Prop() disabled: boolean;

  /** Takes the handle away with which the user makes the field higher. */
  @Prop() disableResize: boolean;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() label?: string;
  @Prop() maxlength?: number;
  @Prop() minlength?: number;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() placeholder?: string;

  /** The text without a box. */
  @Prop() plaintext: boolean;

  @Prop() readonly: boolean;
  @Prop() required: boolean;

  /** How many lines it shows, or "fill" for the height of the host. */
  @Prop() rows: number | string = 3;

  /** "sm", "md" or "lg". */
  @Prop() size = 'md';

  /**
   * Mutable because typing writes to it as well as the page.
   */
  @Prop({ mutable: true }) value = '';
  /**
   * The ids of the field and its feedback are built from this, which ties the label and
   * aria-describedby to them.
   */
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-textarea');

  @State() focused = false;
  @State() inputStyle: Styles = {};
  /**
   * Turns true at the first successful measurement and stays so. It gives the field its "ready"
   * class.
   */
  @State() isStyleReady = false;
  @State() statusIconStyle: Styles = {};
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  @Method()
  async focusComponent(): Promise<void> {
    this.field?.focus();
  }

  @Method()
  async removeValidation(validator: Validator): Promise<void> {
    // Judges again right away, so that a complaint of the removed validator does not linger.
    this.validationFunctions = removeValidator(this.validationFunctions, validator);
    await this.validate();
  }

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    // The value is not reflected, so the attribute still holds what the markup began with,
    // whatever was typed since. Without the attribute the text becomes empty.
    this.value = this.host.getAttribute('value') ?? '';
    this.touched = false;
    await this.validate();
  }

  /**
   * Runs the validators, lets the page have its say through voxValidate, and stores the outcome
   * for the render. Leaving out the argument keeps touched as it is; true or false sets it. Once
   * the field exists nothing here waits, so the state is up to date as soon as the call returns,
   * even before its promise is handled.
   */
  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Before the first load there is no native verdict and the length validators are not in the
    // list, so an early call waits for both.
    if (!this.field) await this.host.componentOnReady();
    if (touched !== undefined) this.touched = touched;
    const { disabled, required, validationMessages: messages, value } = this;
    const state = runValidation({
      validators: this.validationFunctions,
      messages,
      value,
      disabled,
      required,
    });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  /** The native field is judged before the next render. */
  @Watch('value')
  showValue() {
    const value = this.value ?? '';
    // After plain typing both sides agree and nothing is written. If a voxInput listener turns
    // "ik" into "IK", they differ and the field follows at once.
    if (this.field && this.field.value !== value) this.field.value = value;
  }

  @Watch('required')
  onRequiredChange() {
    if (!this.field) return;
    // Set by hand because the render comes later: validate reads the native validity now and would
    // otherwise judge by the old rule.
    this.field.required = Boolean(this.required);
    void this.validate();
  }

  @Watch('counterWarnThreshold')
  updateWarnThreshold() {
    this.warnThreshold = getThresholdValue(this.counterWarnThreshold, this.maxlength);
  }

  @Watch('counterShowThreshold')
  updateShowThreshold() {
    this.showThreshold = getThresholdValue(this.counterShowThreshold, this.maxlength, this.warnThreshold);
  }

  @Watch('maxlength')
  updateThresholds() {
    // The order matters: the show threshold is worked out with the warn threshold.
    this.updateWarnThreshold();
    this.updateShowThreshold();
  }

  connectedCallback() {
    // Without a box there are no corners to measure: it waits until it is seen.
    this.observer = new IntersectionObserver(() => this.updateStyles());
    // The observer also reports once right after it starts, and again when the host comes into
    // view. Each connect makes a new one, since disconnecting stops the old.
    this.observer.observe(this.host);
    // A moved element connects again without rendering, so its id is announced here as well as
    // after each render.
    this.register();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    this.validationMessages = getSlottedValidationMessages(this.host);
    // Must be done before the first render, which uses the thresholds for the counter and to
    // choose between a native limit and counting.
    this.updateThresholds();
  }

  componentDidLoad() {
    // The browser judges length only after an edit by the user, so a value from markup or script
    // needs these validators. Loading happens once, so moving the element does not add them twice.
    if (this.minlength) this.validationFunctions.push(minlengthValidator(this));
    if (this.maxlength) this.validationFunctions.push(maxlengthValidator(this));
    this.updateStyles();
  }

  componentDidRender() {
    this.register();
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId });
  }

  private updateAutoResize() {
    const { field } = this;
    if (!this.autoResize || !field) return;
    // Without this the old height would count in scrollHeight, and the field could grow but not
    // shrink.
    field.style.height = '';
    // scrollHeight leaves out the borders, so they are added back. A text of 70 pixels with 2
    // pixels of border gives 72, but where the host has room for only 60, the field stays at 60
    // and scrolls.
    const border = field.offsetHeight - field.clientHeight;
    const room =
      this.host.clientHeight -
      (this.labelElement?.offsetHeight ?? 0) -
      (this.errorElement?.offsetHeight ?? 0);
    field.style.height = `${Math.min(field.scrollHeight + border, room)}px`;
  }

  /** Keeps the text clear of round corners. */
  @Watch('plaintext')
  @Watch('size')
  updateStyles() {
    const radii = this.field && getComputedBorderRadius(this.field);
    // Nothing to measure yet: the styles stay as they are, and the observer brings another chance.
    if (!radii) return;
    // Its first chance to measure: a page in the background has no heights.
    if (!this.isStyleReady) this.updateAutoResize();
    const token = getComputedStyle(this.host).getPropertyValue('--vox-textarea-inset-x');
    // "12px" gives 12; a token that does not start with a number counts as 0.
    const inset = Number.parseInt(token, 10) || 0;
    const { left, right } = getRoundingInsets(radii);
    // An inset of 12 and a left rounding of 10 give a left padding of 22 pixels. Plain text has no
    // box, so its padding is left to the stylesheet.
    this.inputStyle = this.plaintext
      ? {}
      : { paddingLeft: `calc(${inset}px + ${left}px)`, paddingRight: `calc(${inset}px + ${right}px)` };
    // The icon moves down only for the part of the rounding above 10: a right rounding of 14 gives
    // 4 pixels, one of 8 gives 0.
    this.statusIconStyle = {
      marginRight: `calc(${inset / 2}px + ${right}px)`,
      marginTop: `${Math.max(0, right - 10)}px`,
    };
    this.isStyleReady = true;
  }

  /** The user may type past the limit, and sees by how much. */
  private get countsCharacters() {
    // When true, the native maxlength is left off and the validator does the refusing. When false,
    // the browser itself stops the typing at the limit.
    return isThreshold(this.showThreshold) && isThreshold(this.warnThreshold);
  }

  private onInput = (event: Event) => {
    // The event goes last on purpose: by then the height, the value and the validation state all
    // belong to the new text, so a listener can read them.
    this.updateAutoResize();
    this.value = this.field?.value ?? '';
    void this.validate();
    emitSubInputInput(this, event);
  };

  private onBlur = (event: Event) => {
    void this.validate();
    emitSubInputBlur(this, event);
  };

  /** Text never runs under the status icon. */
  private getFieldStyle(hasStatusIcon: boolean): Styles {
    const { paddingRight } = this.inputStyle;
    // No measured padding, as with plain text, means nothing to add to. Otherwise a copy is
    // returned, because the stored style is used again once the icon goes: 12 pixels become 28
    // with the icon.
    if (!hasStatusIcon || !paddingRight) return this.inputStyle;
    return { ...this.inputStyle, paddingRight: `calc(${paddingRight} + 16px)` };
  }

  private renderField(isInvalid: boolean, hasStatusIcon: boolean, looksInvalid: boolean) {
    // Being invalid and looking invalid are kept apart: a full field turns red without being
    // announced as wrong or pointing to a message that is not there. The attributes from inputAria
    // come after the component's own and win from them, but the ref and the handlers come later
    // still and can not be replaced.
    const { countsCharacters, disabled, plaintext, readonly, rows, size, voxId } = this;
    return (
      <textarea
        class={generateCssClasses('vox-textarea__input', {
          [size]: size,
          disabled,
          plaintext,
          readonly,
          ready: this.isStyleReady,
          invalid: looksInvalid,
          noresize: this.disableResize || this.autoResize,
        })}
        id={`${voxId}-textarea`}
        aria-describedby={isInvalid ? `${voxId}-feedback` : undefined}
        aria-invalid={isInvalid ? 'true' : undefined}
        aria-label={this.label}
        disabled={disabled}
        maxLength={countsCharacters ? undefined : this.maxlength}
        minLength={this.minlength}
        name={this.name}
        placeholder={this.placeholder}
        readOnly={readonly}
        required={this.required}
        rows={rows === 'fill' ? undefined : Number(rows)}
        style={this.getFieldStyle(hasStatusIcon)}
        tabIndex={this.componentTabIndex}
        value={this.value}
        {...parseAriaObject(this.inputAria, 'vox-textarea')}
        ref={(element) => {
          this.field = element;
        }}
        onInput={this.onInput}
        onChange={(event) => emitSubInputChange(this, event)}
        onFocus={(event) => emitSubInputFocus(this, event)}
        onBlur={this.onBlur}
      />
    );
  }

  render() {
    const { maxlength } = this;
    // The page may set the value to null, which counts as no text.
    const length = this.value?.length ?? 0;
    const displayState = getValidationDisplayState(this);
    const isInvalid = displayState !== 'Valid';
    // One of the invalid states has the icon; in the others the message stands without it.
    const hasStatusIcon = displayState === 'InvalidUnfocused';
    // Warns at the limit, not after it: with a maxlength of 3, "abc" already looks invalid while
    // it is still accepted.
    const isFull = this.countsCharacters && maxlength !== undefined && length >= maxlength;
    return (
      <div class={generateCssClasses('vox-textarea', { fillHeight: this.rows === 'fill' })}>
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: `${this.voxId}-textarea`,
          props: {
            // Kept for its height, which the automatic resize takes off the room for the field.
            ref: (element?: HTMLElement) => {
              this.labelElement = element;
            },
          },
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {isInvalid &&
          renderFieldError(`${this.voxId}-feedback`, this.validationState.message, {
            // When the message goes, the ref is called with null, so its height no longer counts
            // in the resize.
            ref: (element?: HTMLElement) => {
              this.errorElement = element;
            },
          })}
        <div class="vox-textarea__input-wrapper">
          {this.renderField(isInvalid, hasStatusIcon, hasStatusIcon || isFull)}
          {hasStatusIcon && (
            <vox-icon
              class="vox-textarea__status-icon"
              name="circle-xmark"
              library="fa-solid"
              size={5}
              style={this.statusIconStyle}
            />
          )}
        </div>
        {Boolean(maxlength) && (
          <vox-input-counter
            length={length}
            maxlength={maxlength}
            showThreshold={this.showThreshold}
            warnThreshold={this.warnThreshold}
          />
        )}
      </div>
    );
  }
}
