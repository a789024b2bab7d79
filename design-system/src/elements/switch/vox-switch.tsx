/*
 * Wraps a native checkbox and keeps it, the checked property and the surrounding form in step. A
 * user's change goes from the native input to the properties, then to the page as an event, and
 * last through validation. A change by the page goes the other way, through the watcher, and sends
 * no voxChange. After each render the switch announces whether it belongs in the form's data, and
 * an error shows only once the switch has been touched.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { emitSubInputBlur, emitSubInputFocus, emitSubInputInput } from '../../helpers/subInputEvents';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  validationStateFromValidity,
  validState,
} from '../../helpers/validation';

/** Turns one thing on or off. */
@Component({ tag: 'vox-switch', styleUrl: 'vox-switch.scss', shadow: true })
export class VoxSwitch {
  private input?: HTMLInputElement;
  /**
   * Not a state, so setting it draws nothing; the class appears with the next render.
   */
  private hasLoaded = false;
  private validationMessages: ValidationMessages = {};

  @Element() host: HTMLVoxSwitchElement;

  @Prop({ mutable: true, reflect: true }) checked = false;
  @Prop() disabled: boolean;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() label?: string;
  @Prop() name?: string;

  /** What the form sends while the switch is on. */
  @Prop({ mutable: true }) value?: string;

  /**
   * The ids of the input and of the error text are built from this, so it has to be unique on the
   * page.
   */
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-switch');

  @State() focused = false;
  /**
   * Holds errors back: an invalid but untouched switch looks normal.
   */
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxChange: EventEmitter<{ shiftKey: boolean }>;
  @Event() voxInput: EventEmitter<void>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string | undefined>>;

  /**
   * Turns the switch off and hides any error, but keeps value. Validation then runs without an
   * argument, so touched stays false.
   */
  @Method()
  async reset(): Promise<void> {
    this.checked = false;
    this.touched = false;
    await this.validate();
  }

  /**
   * Returns whether the switch is valid and stores the full state for render. Leaving out touched
   * keeps it as it is, so a check can run without bringing up an error.
   */
  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    const { disabled, value, validationMessages: messages } = this;
    const state = runValidation({
      validators: [() => (this.input ? validationStateFromValidity(this.input.validity) : validState())],
      messages,
      value,
      disabled,
    });
    // The page is asked after the built-in check and gets its result; what comes back is what
    // counts.
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  /** A page may turn the user's choice back before it was drawn. */
  @Watch('checked')
  passOnChecked() {
    // A render may see no difference and leave the native box alone: if the user switches off and
    // the page switches on again at once, checked is true as before while the box is off.
    if (this.input) this.input.checked = Boolean(this.checked);
  }

  /**
   * Also runs when the element is moved or put back, where no render need follow to register it.
   */
  connectedCallback() {
    this.register();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  componentDidLoad() {
    // Waits until after the first drawing, so that render does not yet carry the hasLoaded class.
    setTimeout(() => {
      this.hasLoaded = true;
    }, 1);
  }

  componentDidRender() {
    this.register();
  }

  /**
   * Sent on connecting and after each render, so a listener must expect repeats with the same
   * content.
   */
  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId, includeInForm: Boolean(this.checked) });
  }

  private onChange = (event: Event) => {
    // The native event ends here; the page hears voxChange instead.
    event.stopPropagation();
    const { checked, value } = event.target as HTMLInputElement;
    // Nothing to do if the property already agrees; undefined counts as off.
    if (checked === Boolean(this.checked)) return;
    this.checked = checked;
    // Takes over the native value, which is "on" if the page has set none.
    this.value = value;
    // Comes after the properties are set, so a listener reads the new state and may overrule it.
    // Validation follows and judges what the listener left.
    this.voxChange.emit({ shiftKey: false });
    void this.validate(true);
  };

  private onBlur = (event: Event) => {
    // Called without an argument, so this check does not itself mark the switch as touched.
    void this.validate();
    emitSubInputBlur(this, event);
  };

  /**
   * The order of the attributes matters: inputAria can replace the aria attributes above it, but
   * not the class, id, state or handlers below it.
   */
  private renderControl(isInvalid: boolean, feedbackId: string) {
    return (
      <span class="choice-input__input-wrapper">
        <input
          type="checkbox"
          role="switch"
          aria-checked={String(Boolean(this.checked))}
          aria-describedby={isInvalid ? feedbackId : undefined}
          aria-invalid={isInvalid ? 'true' : undefined}
          {...parseAriaObject(this.inputAria, 'vox-switch')}
          class="choice-input__input-native"
          id={`${this.voxId}-input`}
          name={this.name}
          value={this.value}
          checked={this.checked}
          disabled={this.disabled}
          ref={(element) => {
            // Kept for validate and passOnChecked, which work on the native element directly.
            this.input = element;
          }}
          onChange={this.onChange}
          onInput={(event) => emitSubInputInput(this, event)}
          onFocus={(event) => emitSubInputFocus(this, event)}
          onBlur={this.onBlur}
          onKeyDown={({ key }) => key === 'Enter' && this.voxFormDoSubmit.emit()}
        />
        <span class="choice-input__input-graphic">
          <span class="choice-input__knob">
            <svg viewBox="0 0 14 14" aria-hidden="true">
              <path class="choice-input__cross" d="M5 5l4 4M9 5l-4 4" />
              <path class="choice-input__tick" d="M4.2 7.2l2 2 3.6-4" />
            </svg>
          </span>
        </span>
      </span>
    );
  }

  render() {
    const isInvalid = this.touched && !this.validationState.valid;
    // Must match the id in renderControl, or the labels would no longer belong to the input.
    const id = `${this.voxId}-input`;
    // Shared by the error text and the input's aria-describedby, which is set only while that text
    // is there.
    const feedbackId = `${this.voxId}-feedback`;
    return (
      <div
        class={generateCssClasses('choice-input', {
          isChecked: this.checked,
          isDisabled: this.disabled,
          isInvalid,
          hasLoaded: this.hasLoaded,
        })}
      >
        {renderGenericLabel(this.host, { label: this.label, htmlFor: id })}
        {isInvalid && (
          <div class="choice-input__error">{renderFieldError(feedbackId, this.validationState.message)}</div>
        )}
        <label class="choice-input__label" htmlFor={id}>
          {this.renderControl(isInvalid, feedbackId)}
          {hasSlot(this.host) && (
            <span class="choice-input__label-text">
              <slot />
            </span>
          )}
        </label>
      </div>
    );
  }
}
