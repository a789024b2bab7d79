/*
 * Spreads one string of digits over a row of single-digit boxes and keeps the two in step. The
 * string in `value` is the source: typing, pasting and Backspace work out a new string, the
 * watcher strips it to digits and tells when it is complete, and the render hands each box its
 * character. The digits are stored without gaps, so the focus is led to the first empty box at the
 * furthest. Events of the boxes are stopped here and replaced by the field's own, so that a page
 * hears one field.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import type { AriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  translateValidationMessage,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  validState,
} from '../../helpers/validation';
import { toDigits, withBox, withPaste } from './codeValue';

/**
 * Compared in lower case. These keys move, delete or submit and must get through although they are
 * no digits.
 */
const passingKeys = ['arrowleft', 'arrowright', 'backspace', 'delete', 'end', 'enter', 'home', 'tab'];

/** A one-time code, with a box for each digit. */
@Component({ tag: 'vox-input-code', styleUrl: 'vox-input-code.scss', shadow: true })
export class VoxInputCode {
  /**
   * Filled by the refs in `renderBox`, by index. Empty until the first render, so look-ups have to
   * allow for a box that is not there.
   */
  private boxes: HTMLVoxInputTextElement[] = [];
  private validationMessages: ValidationMessages = {};
  /**
   * Until the first load the watchers neither announce nor validate; `componentDidLoad` does it
   * once for the starting value.
   */
  private isLoaded = false;
  /** The last value without anything but digits. */
  private lastDigits = '';

  @Element() host: HTMLVoxInputCodeElement;

  /** For the first box, which a phone fills with a received code. */
  @Prop() autocomplete = 'off';

  @Prop() componentTabIndex = 0;
  @Prop() disabled: boolean;
  @Prop() fitHeight = false;
  /**
   * Replaces the label that a box gets otherwise, such as "Code 2/6" for the second of six.
   */
  @Prop() inputAria?: AriaObject;

  /** The number of digits. */
  @Prop() length = 6;

  /**
   * The first box carries this name as it is, the later ones get their index behind it: `code`,
   * `code-1`, `code-2`.
   */
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() label?: string;
  @Prop() required: boolean;
  @Prop({ mutable: true }) value = '';
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-input-code');

  @State() focused = false;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxCodeComplete: EventEmitter<void>;
  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Own texts by the name of the rule that failed. */
  @Method()
  async addValidationMessages(messages: ValidationMessages): Promise<void> {
    // Merged by rule name: a later text replaces an earlier one for the same rule and leaves the
    // others alone.
    this.validationMessages = { ...this.validationMessages, ...messages };
  }

  @Method()
  async focusComponent(options?: FocusOptions): Promise<void> {
    // The boxes exist only after the first render, so a call that comes too early waits for it.
    if (!this.isLoaded) await this.host.componentOnReady();
    const box = this.boxes[this.lastReachable];
    if (!box) return;
    // Ahead of the next render: a box that counts as disabled takes no focus.
    box.disabled = this.disabled;
    await box.focusComponent(options);
  }

  /**
   * Goes back to the value attribute as it is at this moment, not to the value the field started
   * with.
   */
  @Method()
  async reset(): Promise<void> {
    const value = toDigits(this.host.getAttribute('value') ?? '', this.length);
    const isRestored = value === this.value;
    this.value = value;
    this.touched = false;
    // An unchanged value does not set off the watcher, so a code that is complete already is
    // announced from here. The empty string stands for "nothing told before".
    if (isRestored) this.announceIfComplete('');
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Left out, the argument keeps `touched` as it was, so checks from inside do not make an error
    // show up sooner.
    if (touched !== undefined) this.touched = touched;
    const { value, validationMessages: messages } = this;
    const state = runValidation({
      validators: [],
      messages,
      value,
      disabled: this.disabled,
      required: this.required,
      // A code that is partly filled counts as missing: with three of six digits `required` fails
      // just as with none.
      requiredRule: () =>
        this.isComplete
          ? validState()
          : { valid: false, reason: 'valueMissing', message: translateValidationMessage('valueMissing') },
    });
    // The page gets its say through `voxValidate`, except on a disabled field, which keeps its own
    // result.
    this.validationState = this.disabled
      ? state
      : askPageToValidate(state, this.voxValidate, { value }, messages);
    return this.validationState.valid;
  }

  @Watch('value')
  onValueChange(value: string) {
    const digits = toDigits(value, this.length);
    // The change to the clean value comes by here again.
    if (digits !== value) {
      this.value = digits;
      return;
    }
    // The old value that a watcher is given could be the unclean text: after "123 456" it would
    // differ from 123456 and the same code would be told twice. Hence this separate record of the
    // last digits.
    const before = this.lastDigits;
    this.lastDigits = digits;
    if (this.isLoaded) this.announceIfComplete(before);
  }

  @Watch('required')
  onRequiredChange() {
    if (this.isLoaded) void this.validate();
  }

  connectedCallback() {
    this.register();
  }

  componentWillLoad() {
    // Cleaned before the first render, while `isLoaded` is still false, so this change is not
    // announced yet.
    this.value = toDigits(this.value, this.length);
    this.lastDigits = this.value;
    // Messages that were added by method before loading win over the slotted ones.
    this.validationMessages = {
      ...getSlottedValidationMessages(this.host),
      ...this.validationMessages,
    };
  }

  componentDidLoad() {
    this.isLoaded = true;
    this.announceIfComplete('');
  }

  /**
   * Runs after each render, so a new name or value is passed on without a watcher of its own.
   */
  componentDidRender() {
    this.register();
  }

  private register() {
    const { voxId: id, name, value } = this;
    this.voxInputDidUpdate.emit({ id, name, value });
  }

  /**
   * Comparing lengths is enough because the watcher has taken out all that is no digit and cut off
   * the rest.
   */
  private get isComplete() {
    return this.value.length === this.length;
  }

  /** The first empty box, or the last one. */
  private get lastReachable() {
    // With 123 in six boxes this is 3, the fourth box; with all six filled it is 5, as there is no
    // box 6.
    return Math.min(this.value.length, this.length - 1);
  }

  /**
   * Emits before validating, so a listener hears of the code before `voxValidate` goes out. The
   * same digits as in `before` stay silent.
   */
  private announceIfComplete(before: string) {
    if (!this.isComplete || this.value === before) return;
    this.voxCodeComplete.emit();
    void this.validate();
  }

  private select(index: number) {
    // Kept between the first box and the last reachable one, so callers may ask for one past the
    // end: 7 becomes 5 in a full code of six.
    const position = Math.max(0, Math.min(index, this.lastReachable));
    const box = this.boxes[position];
    if (!box) return;
    // Ahead of the next render: a digit that comes after the selection would take it away.
    box.value = this.value[position] ?? '';
    // Selecting waits for the focus, and makes the next key replace the digit instead of adding a
    // second one.
    void box.focusComponent().then(() => box.select());
  }

  private onBoxInput = (event: Event, index: number) => {
    event.stopPropagation();
    const box = this.boxes[index]!;
    const text = box.value;
    // A received code lands whole in one box.
    const isWholeCode = text.length === this.length && this.length > 1;
    // An emptied box closes the gap: 123456 without its second digit becomes 13456, and the later
    // digits move one box to the left.
    this.value = toDigits(isWholeCode ? text : withBox(this.value, index, text), this.length);
    // The box may hold text that the code did not take, and a render does not follow when the
    // value stayed the same. Writing the digit back keeps box and code equal.
    box.value = this.value[index] ?? '';
    if (isWholeCode) return;
    // A digit moves on to the next box, while an emptied box keeps the focus, now with the digit
    // that moved up into it.
    this.select(text ? index + 1 : index);
    this.voxInput.emit();
  };

  /**
   * Digits of any script pass, since `toDigits` turns them into western ones. Ctrl and Meta pass
   * so that shortcuts like copy and paste keep working.
   */
  private onKeyDown = (event: KeyboardEvent, index: number) => {
    const passes =
      /^\p{Nd}$/u.test(event.key) ||
      event.ctrlKey ||
      event.metaKey ||
      // Keyboards on screen and automatic filling do not tell which key it was.
      !event.key ||
      event.key === 'Unidentified' ||
      passingKeys.includes(event.key.toLowerCase());
    if (!passes) event.preventDefault();
    if (event.key === 'Backspace' && !this.value[index] && index > 0) {
      // The digit before is taken out by `withBox` already; the key must not delete once more in
      // the box that gets the focus.
      event.preventDefault();
      this.value = withBox(this.value, index - 1, '');
      void this.boxes[index - 1]?.focusComponent();
    }
  };

  private onPaste = (event: ClipboardEvent, index: number) => {
    event.preventDefault();
    // A clipboard without digits gives an empty string here: the code stays as it is and the same
    // box is selected again.
    const digits = toDigits(event.clipboardData?.getData('text'), this.length);
    // Cut a second time, because a paste halfway can run past the end: six digits from box 4 on
    // would make ten.
    this.value = toDigits(withPaste(this.value, index, digits), this.length);
    this.select(index + digits.length);
    this.voxChange.emit();
  };

  private onBoxClick = (event: Event, index: number) => {
    event.stopPropagation();
    // The browser puts its caret first.
    setTimeout(() => this.select(index));
  };

  private onBoxFocus = (event: Event, index: number) => {
    event.stopPropagation();
    // A box beyond the first empty one sends the focus back, otherwise a digit could be typed with
    // a gap before it.
    if (index > this.lastReachable) this.select(this.lastReachable);
    else void this.boxes[index]?.select();
    this.focused = true;
    this.voxFocus.emit();
  };

  private onBoxBlur = (event: Event) => {
    event.stopPropagation();
    // Between two boxes the blur comes before the focus. A moment later the host is the active
    // element again if the focus stayed within the field, and nothing is told.
    setTimeout(() => {
      // Whoever looks the code up in another app has not left: the page keeps its focused element then.
      const { activeElement } = this.host.getRootNode() as Document | ShadowRoot;
      if (activeElement === this.host || !this.focused) return;
      void this.validate();
      this.touched = true;
      this.focused = false;
      this.voxBlur.emit();
    });
  };

  /**
   * Tab reaches the filled boxes and the first empty one: with 12 these are the boxes 0, 1 and 2.
   * When invalid, the boxes are all marked, but just the last one shows the icon and is not silent
   * about errors.
   */
  private renderBox(index: number, isInvalid: boolean) {
    const isLast = index === this.length - 1;
    // Stops the box's own change event, and keeps a click from reaching the wrapper, which would
    // move the focus to the last reachable box.
    const stop = (event: Event) => event.stopPropagation();
    return (
      <vox-input-text
        key={index}
        autocomplete={index === 0 ? this.autocomplete : 'off'}
        componentTabIndex={index <= this.value.length ? this.componentTabIndex : -1}
        disabled={this.disabled}
        fitHeight={this.fitHeight}
        forceInvalid={isInvalid ? (isLast ? 'WithStatusIcon' : 'WithoutStatusIcon') : 'None'}
        includeInForm={false}
        inputAria={this.inputAria ?? { label: `${this.label ?? ''} ${index + 1}/${this.length}`.trim() }}
        inputmode="numeric"
        name={index === 0 || !this.name ? this.name : `${this.name}-${index}`}
        silentErrors={!isLast}
        value={this.value[index] ?? ''}
        voxId={`${this.voxId}-${index + 1}`}
        ref={(element) => {
          // A ref is called with null when its box goes away; that must not overwrite the entry.
          if (element) this.boxes[index] = element;
        }}
        onKeyDown={(event) => this.onKeyDown(event, index)}
        onPaste={(event) => this.onPaste(event, index)}
        onVoxInput={(event) => this.onBoxInput(event, index)}
        onVoxChange={stop}
        onVoxClick={(event) => this.onBoxClick(event, index)}
        onVoxFocus={(event) => this.onBoxFocus(event, index)}
        onVoxBlur={this.onBoxBlur}
        onClick={stop}
      />
    );
  }

  render() {
    // Decides on both the error text and the red boxes: the text shows in any state but `Valid`,
    // the marking just in `InvalidUnfocused`.
    const displayState = getValidationDisplayState(this);
    return (
      <div
        class={generateCssClasses('vox-input-code', { fitHeight: this.fitHeight })}
        onClick={() => this.focusComponent()}
      >
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: `${this.voxId}-1-input`,
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {displayState !== 'Valid' && renderFieldError(`${this.voxId}-feedback`, this.validationState.message)}
        <div class={generateCssClasses('vox-input-code__inputs', { fitHeight: this.fitHeight })}>
          {Array.from({ length: this.length }, (_, index) =>
            this.renderBox(index, displayState === 'InvalidUnfocused'),
          )}
        </div>
      </div>
    );
  }
}
