/*
 * Draws a native checkbox with its text and keeps the checked property and the native control in
 * step. Clicks on the label, the space bar and native changes all end in toggle, which changes the
 * state, emits voxChange and validates. Validation reads the validity of the native input, so
 * watchers copy checked and indeterminate to it as soon as they change. Inside a
 * vox-checkbox-group the box leaves the verdict to the group and takes it over through the second
 * argument of validate. After each render it reports through voxInputDidUpdate whether it belongs
 * in the form.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { emitSubInputBlur, emitSubInputFocus } from '../../helpers/subInputEvents';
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

/** A box to tick, with text beside it. */
@Component({ tag: 'vox-checkbox', styleUrl: 'vox-checkbox.scss', shadow: true })
export class VoxCheckbox {
  /**
   * Unset until the first render has run; the methods that use it have to allow for that.
   */
  private input?: HTMLInputElement;
  private validationMessages: ValidationMessages = {};

  @Element() host: HTMLVoxCheckboxElement;

  @Prop({ mutable: true, reflect: true }) checked: boolean;
  @Prop() disabled: boolean;

  /** Shows the mark as under a mouse. */
  @Prop() forceHover: boolean;

  /** Neither on nor off, until the user decides. */
  @Prop({ mutable: true }) indeterminate: boolean;

  @Prop() inputAria?: AriaObject;
  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() required: boolean;
  @Prop({ mutable: true }) value?: string;
  @Prop() voxId = generateUniqueId('vox-checkbox');

  @State() focused = false;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();
  @State() hasLoaded = false;

  @Event() voxChange: EventEmitter<{ shiftKey: boolean }>;
  @Event() voxInput: EventEmitter<void>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  @Method()
  async reset(): Promise<void> {
    // Its watcher unticks the native input at once, so the validation below already judges the
    // empty box.
    this.checked = false;
    this.touched = false;
    await this.validate();
  }

  /** A group judges its boxes together and tells them the outcome. */
  @Method()
  async validate(touched?: boolean, forcedValidity?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    // A call may come before the first render, when there is no native input to read the validity
    // from.
    if (!this.input) await this.host.componentOnReady();
    const group = this.host.closest('vox-checkbox-group');
    // Any box of a group will do: the form hears from the group whether one is missing.
    if (group && forcedValidity === undefined) return true;
    const messages = this.validationMessages;
    // An unticked box has an empty value whatever its value property says. A ticked one gives that
    // property, or 'on' if it is unset.
    const value = this.checked ? (this.value ?? 'on') : '';
    const state = runValidation({
      validators: [() => (this.input ? validationStateFromValidity(this.input.validity) : validState())],
      messages,
      value,
      disabled: this.disabled,
    });
    // A grouped box does not ask the page, since the group asks once for all of its boxes.
    const asksPage = !this.disabled && !group;
    const answer = asksPage ? askPageToValidate(state, this.voxValidate, { value }, messages) : state;
    // Only valid is replaced; the message stays that of the box itself. A box can thus be marked
    // invalid by its group with no text to show, and render then leaves the error out.
    this.validationState = forcedValidity === undefined ? answer : { ...answer, valid: forcedValidity };
    return this.validationState.valid;
  }

  /** Rules read the native control, which a render would bring up to date too late. */
  @Watch('checked')
  passOnChecked() {
    // Before the first render there is nothing to update, and render passes checked itself.
    if (this.input) this.input.checked = Boolean(this.checked);
  }

  @Watch('indeterminate')
  passOnIndeterminate() {
    if (this.input) this.input.indeterminate = Boolean(this.indeterminate);
  }

  connectedCallback() {
    this.register();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  componentDidLoad() {
    // The watcher cannot reach the input before it exists, and render does not pass indeterminate
    // to it, so an initial value is handed over here.
    this.passOnIndeterminate();
    setTimeout(() => {
      this.hasLoaded = true;
    }, 1);
  }

  componentDidRender() {
    // A change of checked leads to a render, and so to a fresh report of includeInForm.
    this.register();
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId, includeInForm: Boolean(this.checked) });
  }

  private toggle(checked: boolean, shiftKey = false) {
    // Unset counts as false here, so a call that brings no change emits nothing.
    if (checked === Boolean(this.checked)) return;
    // Has to be set before voxChange goes out: the group handles that event at once and reads
    // checked from its boxes.
    this.checked = checked;
    if (this.input) this.value = this.input.value;
    this.voxChange.emit({ shiftKey });
    this.touched = true;
    this.indeterminate = false;
    // In a group this returns early; the group has then already begun its own validation in answer
    // to voxChange.
    void this.validate();
  }

  private onLabelClick = (event: MouseEvent) => {
    // A link in the text leads on, as in any label.
    const link = (event.target as Element).closest('a');
    // A link around the whole checkbox is found by closest as well, but is not part of its text
    // and does not count.
    if (link && this.host.contains(link)) return;
    // Stops the label from passing the click on to the input. That second click would bubble back
    // here and turn the box again.
    event.preventDefault();
    // Quick and shifted clicks mark text.
    window.getSelection()?.removeAllRanges();
    // Comes after preventDefault, so a disabled box cancels the click too but keeps its state.
    if (this.disabled) return;
    // With the default action cancelled, focus has to be given by hand.
    this.input?.focus({ preventScroll: true });
    // The browser has turned a directly clicked control over already and turns it back afterwards.
    this.toggle(!this.checked, event.shiftKey);
  };

  private onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Enter') this.voxFormDoSubmit.emit();
    else if (event.key === ' ') {
      // Also cancels the repeats of a held key, which then turn nothing: three keydowns in a row
      // make one turn.
      event.preventDefault();
      if (!event.repeat) this.toggle(!this.checked, event.shiftKey);
    }
  };

  render() {
    const { checked, disabled, touched, validationState } = this;
    // The verdict may be negative from the start, but it shows only once the box is touched.
    const isInvalid = touched && !validationState.valid;
    const feedbackId = `${this.voxId}-feedback`;
    return (
      <div
        class={generateCssClasses('choice-input', {
          isChecked: checked || this.indeterminate,
          isDisabled: disabled,
          isInvalid,
          hasLoaded: this.hasLoaded,
        })}
      >
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: `${this.voxId}-input`,
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {isInvalid && validationState.message && renderFieldError(feedbackId, validationState.message)}
        <label class="choice-input__label" htmlFor={`${this.voxId}-input`} onClick={this.onLabelClick}>
          <span class="choice-input__input-wrapper">
            <input
              type="checkbox"
              {...parseAriaObject(this.inputAria, 'vox-checkbox')}
              class="choice-input__input-native"
              id={`${this.voxId}-input`}
              name={this.name}
              value={this.value}
              checked={checked}
              disabled={disabled}
              required={this.required}
              aria-invalid={isInvalid ? 'true' : undefined}
              aria-describedby={isInvalid ? feedbackId : undefined}
              ref={(element) => {
                this.input = element;
              }}
              onInput={(event) => {
                // Keeps the native event inside, so that listeners outside hear voxInput alone.
                event.stopPropagation();
                this.voxInput.emit();
              }}
              onChange={(event) => {
                event.stopPropagation();
                // Takes the state the control reports instead of reversing the stored one; if both
                // agree already, toggle does nothing.
                this.toggle((event.target as HTMLInputElement).checked);
              }}
              onKeyDown={this.onKeyDown}
              onFocus={(event) => emitSubInputFocus(this, event)}
              onBlur={(event) => {
                // Passes no touched value, so this call by itself does not bring an error into
                // view.
                void this.validate();
                emitSubInputBlur(this, event);
              }}
            />
            <span class="choice-input__input-graphic">
              <span class="choice-input__background" />
              <span class={generateCssClasses('choice-input__checkmark', { forceHover: this.forceHover })} />
              {this.indeterminate && <span class="choice-input__indeterminate" />}
            </span>
          </span>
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
