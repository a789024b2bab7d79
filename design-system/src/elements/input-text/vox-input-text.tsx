/*
 * Draws a native input inside a frame with a label, an error and a counter, and keeps its text in
 * two forms: value, which the page reads, and viewValue, which the control shows. Typing runs
 * through commit, which stores the text, validates it and only then emits. Focus swaps the
 * formatted text for the plain one and remembers it for a rejection; blur validates, formats again
 * and forgets it. The field announces itself through voxInputDidUpdate when connected and after
 * each render.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { type AriaObject, parseAriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import { emitSubInputBlur, emitSubInputFocus } from '../../helpers/subInputEvents';
import {
  askPageToValidate,
  type ForceInvalidType,
  getSlottedValidationMessages,
  getThresholdValue,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  initialState,
  maxlengthValidator,
  minlengthValidator,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  type Validator,
  validationStateFromValidity,
  validState,
} from '../../helpers/validation';
import type { InstantSave } from '../input-frame/parseInstantSave';

type Formatter = (value: string) => string;

/**
 * Slots of the page that are passed on to the frame. For the focus only the two input slots count
 * as inside the field, see isInField.
 */
const frameSlots = ['content-start', 'input-start', 'input-end', 'content-end'];

/** A field for one line of text. */
@Component({ tag: 'vox-input-text', styleUrl: 'vox-input-text.scss', shadow: true })
export class VoxInputText {
  private input?: HTMLInputElement;
  private frame?: HTMLVoxInputContentContainerElement;
  private validationMessages: ValidationMessages = {};
  private viewValueFormatters: Formatter[] = [];
  /**
   * Set on focus and dropped on blur; what a rejection goes back to.
   */
  private valueBeforeFocus?: string;
  private isFocusReturning = false;
  private afterRender: (() => void)[] = [];
  private isTabbing = false;
  private warnThreshold?: number;
  private showThreshold?: number;
  /**
   * The first rule looks up the control at each run, because this list is built before anything is
   * drawn; until then it finds nothing wrong.
   */
  private readonly validationFunctions: Validator[] = [
    () => (this.input ? validationStateFromValidity(this.input.validity) : validState()),
    minlengthValidator(this),
    maxlengthValidator(this),
  ];

  @Element() host: HTMLVoxInputTextElement;

  @Prop() autocomplete?: string;
  @Prop() componentTabIndex = 0;

  /** Offers a button that empties the field. */
  @Prop() clearable = false;

  /** From how many characters the counter shows: a number, or a percentage of `maxlength`. */
  @Prop() counterShowThreshold?: number | string;

  @Prop() counterWarnThreshold?: number | string;
  @Prop() disabled = false;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() fitHeight = false;

  /** Looks invalid whatever the value. */
  @Prop() forceInvalid: ForceInvalidType = 'None';

  @Prop() includeInForm = true;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() inputmode?: string;

  /** Each change is accepted or rejected by itself. */
  @Prop({ mutable: true }) instantSave: InstantSave = false;

  @Prop() label?: string;
  @Prop() maxlength?: number;
  @Prop() minlength?: number;
  @Prop() name?: string;
  @Prop() pattern?: string;
  @Prop() placeholder?: string;

  /** The value as text, without a box. */
  @Prop() plaintext: boolean;

  @Prop() readonly: boolean;
  @Prop() required: boolean;

  /** Never says what is wrong. */
  @Prop() silentErrors = false;

  @Prop() type = 'text';
  @Prop({ mutable: true }) value = '';
  /**
   * Also the stem of the ids that tie the label and the error to the control.
   */
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-input-text');

  @State() focused = false;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();
  /** What the field shows; the value itself while it has the focus. */
  @State() viewValue = '';

  /**
   * Typing emits this without a detail and clearing emits an empty text, so listeners should read
   * value from the element. The same goes for voxChange.
   */
  @Event() voxInput: EventEmitter<string | undefined>;
  @Event() voxChange: EventEmitter<string | undefined>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxClick: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  /**
   * A listener may replace validationState in the detail, but only synchronously: validate takes
   * the result right after the event.
   */
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Changes how the value looks while the field has no focus. */
  @Method()
  async addViewValueFormatter(formatter: Formatter): Promise<void> {
    // Formatters run in the order they were added, each on the result of the one before. The same
    // function is kept once, but a new arrow function with equal code counts as another.
    if (!this.viewValueFormatters.includes(formatter)) this.viewValueFormatters.push(formatter);
    this.updateViewValue(true);
  }

  /** Own texts by the name of the rule that failed. */
  @Method()
  async addValidationMessages(messages: ValidationMessages): Promise<void> {
    this.validationMessages = { ...this.validationMessages, ...messages };
  }

  @Method()
  async blurComponent(): Promise<void> {
    this.input?.blur();
  }

  @Method()
  async focusComponent(options?: FocusOptions): Promise<void> {
    // The control takes no focus before it is drawn, nor while it is still drawn as disabled.
    if (!this.input || (this.input.disabled && !this.disabled)) {
      // Resolved by componentDidRender. A field that is meant to be disabled does not wait here;
      // its focus() simply has no effect.
      await new Promise<void>((resolve) => this.afterRender.push(resolve));
    }
    this.input?.focus(options);
  }

  @Method()
  async getInputElement(): Promise<HTMLInputElement | undefined> {
    return this.input;
  }

  @Method()
  async select(): Promise<void> {
    this.input?.select();
  }

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    // Typing does not change the attribute, as value is not reflected, so it still holds the first
    // text. A value that was only set as a property resets to an empty text.
    this.value = this.host.getAttribute('value') ?? '';
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    // Waits only before the first render. Afterwards the method runs through without a pause,
    // which commit needs: an await further down would let its event go out before validationState
    // is new.
    if (!this.input) await this.host.componentOnReady();
    const { value, viewValue, validationMessages: messages } = this;
    const state = runValidation({
      validators: this.validationFunctions,
      messages,
      value,
      viewValue,
      disabled: this.disabled,
      required: this.required,
    });
    // The boxes of a code are judged together.
    const isPartOfCode = this.host.closest('div')?.classList.contains('vox-input-code__inputs');
    // A disabled field and a box of a code keep the outcome of their own rules; the page is not
    // asked.
    this.validationState =
      isPartOfCode || this.disabled
        ? state
        : askPageToValidate(state, this.voxValidate, { value, viewValue }, messages);
    if (!isPartOfCode) void this.frame?.updateStyles?.();
    return this.validationState.valid;
  }

  @Watch('value')
  onValueChange() {
    // While typing, both texts are equal and the control is left alone, which keeps the caret in
    // place. A value from outside differs and is written to it.
    if (this.input && this.value !== this.input.value) this.updateViewValue(true);
  }

  @Watch('required')
  onRequiredChange() {
    if (!this.input) return;
    // The native validity is read by validate before the next render, so the control must know the
    // new rule now.
    this.input.required = this.required;
    void this.validate();
  }

  @Watch('instantSave')
  normaliseInstantSave() {
    this.instantSave = parseSpecialBooleanProp(this.instantSave);
  }

  @Watch('counterWarnThreshold')
  @Watch('counterShowThreshold')
  @Watch('maxlength')
  updateThresholds() {
    // The warn threshold goes first because its result is handed on for the show threshold. With a
    // maxlength of 20, a show threshold of 50% lies at 10 characters.
    const { maxlength } = this;
    this.warnThreshold = getThresholdValue(this.counterWarnThreshold, maxlength, maxlength);
    this.showThreshold = getThresholdValue(this.counterShowThreshold, maxlength, this.warnThreshold);
  }

  connectedCallback() {
    this.register();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    // Stencil runs no watcher for the values a component starts with, so this method and
    // updateThresholds are called by hand.
    this.normaliseInstantSave();
    // Messages already added by method win over slotted ones for the same rule.
    this.validationMessages = {
      ...getSlottedValidationMessages(this.host),
      ...this.validationMessages,
    };
    this.updateThresholds();
    this.viewValue = this.value;
  }

  componentDidLoad() {
    if (this.viewValueFormatters.length > 0) this.updateViewValue(true);
  }

  componentDidRender() {
    // Repeated after each render, so that a changed voxId or includeInForm is announced too.
    this.register();
    for (const goOn of this.afterRender.splice(0)) goOn();
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId, includeInForm: this.includeInForm });
  }

  private get hasFocus() {
    // The second test matters when there is neither a shadow root nor a control: both sides would
    // be undefined and thus equal.
    return this.host.shadowRoot?.activeElement === this.input && this.input !== undefined;
  }

  private updateViewValue(format: boolean) {
    if (this.value === undefined || this.value === null) return;
    // With the focus, a request to format is ignored: 1200 may show as € 1200 only while nobody is
    // editing it.
    const formatters = format && !this.hasFocus ? this.viewValueFormatters : [];
    this.viewValue = formatters.reduce((text, formatter) => formatter(text), String(this.value));
    // Written at once as well as through the state, since callers go on to select or read the text
    // before the next render.
    if (this.input) this.input.value = this.viewValue;
  }

  // Validation is done by the time its promise is handed out: events need not wait.
  private commit(event: Event, own: EventEmitter<string | undefined>) {
    // The page is to hear the field's own event, not the native one beside it.
    event.stopPropagation();
    this.value = this.input?.value ?? '';
    // Else the next render could bring back what stood there before.
    this.viewValue = this.value;
    void this.validate();
    own.emit();
  }

  /**
   * With instantSave, Enter accepts and Escape rejects, and nothing is submitted. Without it,
   * Enter asks the form to submit and Escape does nothing here.
   */
  private onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Tab') this.letTabOut();
    else if (this.instantSave !== false) {
      if (event.key === 'Enter') this.leave();
      else if (event.key === 'Escape') this.reject();
    } else if (event.key === 'Enter') this.voxFormDoSubmit.emit();
  };

  /** The Tab key is the only way to leave for what stands inside the field. */
  private letTabOut() {
    this.isTabbing = true;
    // The browser moves the focus right after the key was heard.
    setTimeout(() => {
      // Also cleared when the Tab key moved no focus, so that a later click on an inner button is
      // not taken for leaving.
      this.isTabbing = false;
    });
  }

  /** Whether an element stands inside the field: one of its own buttons, or what the page put beside the text. */
  private isInField(element: Element | null) {
    // Climbs from an element to its slot, or else to its parent, until it meets something drawn by
    // this field. A button within a b in input-end leads to the b and then to that slot, so it is
    // inside; one in content-end ends at a slot that does not count.
    for (let node = element; node; node = node.assignedSlot ?? node.parentElement) {
      if (node.getRootNode() !== this.host.shadowRoot) continue;
      return !(node instanceof HTMLSlotElement) || ['input-start', 'input-end'].includes(node.name);
    }
    return false;
  }

  /** Takes the focus back as if it had never left. */
  private keepFocus() {
    // The focus event fires during focus(), so the flag covers just that one event; onFocus then
    // leaves valueBeforeFocus as it was.
    this.isFocusReturning = true;
    this.input?.focus();
    this.isFocusReturning = false;
  }

  private onFocus = (event: FocusEvent) => {
    if (this.isFocusReturning) {
      event.stopPropagation();
      return;
    }
    this.valueBeforeFocus = this.value;
    // Read before the text is swapped. After Tab, € 1200 is selected from 0 to 6, so 1200 is
    // selected again and a typed 9 replaces it; with a mere caret, the 9 would join the old
    // digits. An empty text has nothing to select.
    const { selectionStart, selectionEnd, value } = event.target as HTMLInputElement;
    this.updateViewValue(false);
    // The Tab key selects all there is, for the next key to replace; another text takes the selection away.
    if (value && selectionStart === 0 && selectionEnd === value.length) this.input?.select();
    emitSubInputFocus(this, event);
  };

  private onBlur = (event: FocusEvent | undefined, isForced = false) => {
    event?.stopPropagation();
    // The related target is the element that gets the focus. Returning before anything is
    // validated or emitted makes a click on an inner button invisible to the page.
    if (!this.isTabbing && !isForced && this.isInField((event?.relatedTarget ?? null) as Element | null)) {
      this.keepFocus();
      return;
    }
    void this.validate();
    this.updateViewValue(true);
    emitSubInputBlur(this, event ?? new FocusEvent('blur'));
    this.valueBeforeFocus = undefined;
    forceUpdate(this.host);
  };

  /** Accepts the change. */
  private leave() {
    // A real blur ends up in onBlur through the event. Without the focus there is no such event,
    // so the same steps are forced.
    if (this.hasFocus) this.input?.blur();
    else void this.onBlur(undefined, true);
  }

  private reject = () => {
    this.value = this.valueBeforeFocus ?? '';
    // The control must hold the old text before it is left, because a change event on the way out
    // would commit whatever stands in it.
    if (this.input) this.input.value = this.value;
    this.leave();
  };

  private clear = () => {
    // Taking the focus may store the emptied text as the one to return to. Putting the earlier one
    // back lets Escape still undo a clearing during an edit.
    const before = this.valueBeforeFocus;
    this.value = '';
    this.voxChange.emit('');
    this.voxInput.emit('');
    this.input?.focus();
    if (before !== undefined) this.valueBeforeFocus = before;
  };

  private onFrameClick = (event: CustomEvent<MouseEvent>) => {
    // A button that the page put in a slot emits a voxClick too, and it bubbles through the frame.
    // Only the frame's own click may move the focus to the control.
    if (event.target !== this.frame) return;
    event.detail.stopPropagation();
    this.voxClick.emit();
    this.input?.focus();
  };

  /**
   * The control is slotted into the frame but belongs to this shadow root, which hasFocus and the
   * id of the error rely on. The attributes from inputAria are spread last, so a label given there
   * replaces the one from label.
   */
  private renderControl(isInvalid: boolean) {
    return (
      <input
        slot="input"
        aria-describedby={isInvalid ? `${this.voxId}-feedback` : undefined}
        aria-invalid={isInvalid ? 'true' : undefined}
        aria-label={this.label}
        autocomplete={this.autocomplete}
        class={`${generateCssClasses('vox-input-text__input', { plaintext: this.plaintext })} form-control${this.plaintext ? '-plaintext' : ''}`}
        disabled={this.disabled}
        id={`${this.voxId}-input`}
        inputMode={this.inputmode}
        name={this.name}
        pattern={this.pattern}
        placeholder={this.placeholder}
        readOnly={this.readonly}
        required={this.required}
        tabIndex={this.componentTabIndex}
        type={this.type}
        value={this.viewValue}
        {...parseAriaObject(this.inputAria, 'vox-input-text')}
        ref={(element) => {
          this.input = element;
        }}
        onInput={(event) => this.commit(event, this.voxInput)}
        onChange={(event) => this.commit(event, this.voxChange)}
        onKeyDown={this.onKeyDown}
        onFocus={this.onFocus}
        onBlur={(event) => this.onBlur(event)}
        onClick={(event) => {
          event.stopPropagation();
          this.voxClick.emit();
        }}
      />
    );
  }

  render() {
    const displayState = getValidationDisplayState(this);
    const isInvalid = displayState !== 'Valid';
    // An invalid field gets the status icon once it has lost the focus, unless forceInvalid
    // already asks for a look of its own.
    const invalidType =
      this.forceInvalid === 'None' && displayState === 'InvalidUnfocused'
        ? 'WithStatusIcon'
        : this.forceInvalid;
    const label = renderGenericLabel(this.host, {
      label: this.label,
      htmlFor: `${this.voxId}-input`,
      props: { class: 'vox-input-text__label' },
      required: this.required,
      noAsterisk: this.noAsterisk,
    });
    // A slot is passed on only when the page fills it, and the counter is left out when maxlength
    // is absent or 0.
    return (
      <div
        class={generateCssClasses('vox-input-text', {
          fitHeight: this.fitHeight,
          fitHeightWithLabel: this.fitHeight && label,
        })}
      >
        {label}
        {isInvalid &&
          !this.silentErrors &&
          renderFieldError(`${this.voxId}-feedback`, this.validationState.message, {
            class: 'vox-input-text__error',
          })}
        <vox-input-content-container
          clearable={this.clearable}
          disabled={this.disabled}
          fitHeight={this.fitHeight}
          focused={this.focused}
          hasValue={Boolean(this.value)}
          instantSave={this.instantSave}
          invalidType={invalidType}
          plaintext={this.plaintext}
          readonly={this.readonly}
          silentErrors={this.silentErrors}
          type={this.type}
          ref={(element) => {
            this.frame = element;
          }}
          onVoxAccept={() => this.leave()}
          onVoxReject={this.reject}
          onVoxClear={this.clear}
          onVoxClick={this.onFrameClick}
        >
          {frameSlots.map((name) => hasSlot(this.host, name) && <slot key={name} name={name} slot={name} />)}
          {this.renderControl(isInvalid)}
        </vox-input-content-container>
        {Boolean(this.maxlength) && (
          <vox-input-counter
            length={this.value?.length ?? 0}
            maxlength={this.maxlength}
            showThreshold={this.showThreshold}
            warnThreshold={this.warnThreshold}
          />
        )}
      </div>
    );
  }
}
