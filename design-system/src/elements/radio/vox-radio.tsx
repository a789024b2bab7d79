/*
 * Draws a native radio input with its label and keeps three things in step: the checked prop, the
 * native input and the other radios of a surrounding vox-radio-group. Browsers do not group native
 * radios across shadow roots, so turning the siblings off is done here by the watcher on checked.
 * A user's change goes from the native input to checked, through that watcher, and then out as
 * voxChange. A radio outside a group also reports its own value on connecting and after each
 * render.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import {
  type InputDidUpdateDetail,
  initialState,
  type ValidationState,
  validationStateFromValidity,
  validState,
} from '../../helpers/validation';

/** One of several answers. */
@Component({ tag: 'vox-radio', styleUrl: 'vox-radio.scss', shadow: true })
export class VoxRadio {
  /**
   * Unset until the first render, so code that can run earlier has to check for it.
   */
  private input?: HTMLInputElement;
  /**
   * No state, so setting it draws nothing: the class appears with the next render that something
   * else causes.
   */
  private hasLoaded = false;

  @Element() host: HTMLVoxRadioElement;

  /**
   * Reflected during a render, so the attribute trails the prop. The group uses that delay to
   * recognise a choice made by script before loading.
   */
  @Prop({ mutable: true, reflect: true }) checked: boolean;

  /** The group keeps one of its radios in the tab order. */
  @Prop() componentTabIndex?: number;

  @Prop() disabled: boolean;

  /** Shows the mark as under a mouse. */
  @Prop() forceHover: boolean;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() value?: string;
  @Prop() voxId = generateUniqueId('vox-radio');

  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxKeyDown: EventEmitter<KeyboardEvent>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;

  @Method()
  async focusComponent(): Promise<void> {
    this.input?.focus();
  }

  @Method()
  async reset(): Promise<void> {
    this.checked = false;
    this.touched = false;
    await this.validate();
  }

  /** A group judges its radios together and tells them the outcome. */
  @Method()
  async validate(touched?: boolean, forcedValidity?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    // Before the first render there is no native input to ask, and the radio counts as valid.
    const state = this.input ? validationStateFromValidity(this.input.validity) : validState();
    // A forced false has to hold, so only a missing verdict falls back on the native one. Other
    // details of the state stay those of the native check.
    this.validationState = { ...state, valid: forcedValidity ?? state.valid };
    return this.validationState.valid;
  }

  @Watch('checked')
  onCheckedChange() {
    // A page may turn the user's choice back before it was drawn.
    if (this.input) this.input.checked = Boolean(this.checked);
    // Without values it is up to the page which radio of a group is on.
    if (!this.checked || !this.value) return;
    // Each radio turned off here runs this same watcher, which returns at once because checked is
    // false. Outside a group the list is empty.
    for (const radio of this.host.closest('vox-radio-group')?.querySelectorAll('vox-radio') ?? []) {
      if (radio !== this.host) radio.checked = false;
    }
  }

  connectedCallback() {
    // An element that is moved connects again but is not rendered again, so componentDidRender
    // alone would miss its new place.
    this.register();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    // Watchers do not run for the value a component starts with, so a radio that starts checked
    // turns its siblings off here.
    this.onCheckedChange();
  }

  componentDidLoad() {
    setTimeout(() => {
      this.hasLoaded = true;
    }, 1);
  }

  componentDidRender() {
    this.register();
  }

  private register() {
    if (this.host.closest('vox-radio-group')) return;
    this.voxInputDidUpdate.emit({ id: this.voxId, value: this.checked ? this.value : '' });
  }

  private onChange = (event: Event) => {
    event.stopPropagation();
    // Set before voxChange is sent: listeners then find the siblings already off, and one that
    // sets checked back has the last word.
    this.checked = (event.target as HTMLInputElement).checked;
    this.touched = true;
    this.voxChange.emit();
  };

  private onInput = (event: Event) => {
    // Native input events cross the shadow boundary, so without this the page would hear this one
    // besides voxInput.
    event.stopPropagation();
    void this.validate();
    this.voxInput.emit();
  };

  private onBlur = (event: Event) => {
    event.stopPropagation();
    // This is the radio's own verdict. A group that hears voxBlur validates as well and replaces
    // it with the verdict for all.
    void this.validate();
    this.touched = true;
    this.voxBlur.emit();
  };

  private onKeyDown = (event: KeyboardEvent) => {
    // A native input in a shadow root belongs to no form outside it, so Enter has to ask for the
    // submit by event.
    if (event.key === 'Enter') this.voxFormDoSubmit.emit();
    // By default arrow keys can move the choice or scroll the page. In a group they should move
    // the focus only, which the group does on voxKeyDown.
    if (event.key === 'ArrowUp' || event.key === 'ArrowDown') event.preventDefault();
    this.voxKeyDown.emit(event);
  };

  render() {
    const { checked, disabled, touched, validationState } = this;
    const id = `${this.voxId}-input`;
    return (
      <div
        class={generateCssClasses('choice-input', {
          isChecked: checked,
          isDisabled: disabled,
          isInvalid: touched && !validationState.valid,
          hasLoaded: this.hasLoaded,
        })}
      >
        {renderGenericLabel(this.host, { label: this.label, htmlFor: id })}
        <label class="choice-input__label" htmlFor={id}>
          <span class="choice-input__input-wrapper">
            <input
              type="radio"
              {...parseAriaObject(this.inputAria, 'vox-radio')}
              class="choice-input__input-native"
              id={id}
              name={this.name}
              value={this.value}
              checked={checked}
              disabled={disabled}
              tabIndex={this.componentTabIndex}
              ref={(element) => {
                this.input = element;
              }}
              onChange={this.onChange}
              onInput={this.onInput}
              onFocus={(event) => {
                event.stopPropagation();
                this.voxFocus.emit();
              }}
              onBlur={this.onBlur}
              onKeyDown={this.onKeyDown}
            />
            <span class="choice-input__input-graphic">
              <span class={generateCssClasses('choice-input__dot', { forceHover: this.forceHover })} />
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
