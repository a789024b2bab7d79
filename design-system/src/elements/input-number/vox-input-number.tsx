import { Component, Element, Event, type EventEmitter, h, Listen, Method, Prop, Watch } from '@stencil/core';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import {
  ARABIC_DECIMAL,
  getDecimalSign,
  readCopiedNumber,
  readNumber,
  toLocaleText,
  toWesternDigits,
} from '../../helpers/localeNumbers';
import type { AriaObject } from '../../helpers/parseAriaObject';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import {
  type ForceInvalidType,
  type InputDidUpdateDetail,
  translateValidationMessage,
  type ValidateEventDetail,
  type ValidationMessages,
  validState,
} from '../../helpers/validation';
import type { InstantSave } from '../input-frame/parseInstantSave';

const slots = ['content-start', 'input-start', 'input-end', 'content-end', 'label', 'validation-message'];
const editingKeys = ['arrowleft', 'arrowright', 'backspace', 'delete', 'end', 'enter', 'home', 'tab'];
/** Keyboards on the screen do not say which key it was, only what text comes of it. */
const namelessKeys = ['Unidentified', 'Process'];

/** A field for a number, written as the user's language does. */
@Component({ tag: 'vox-input-number', styleUrl: 'vox-input-number.scss', shadow: true })
export class VoxInputNumber {
  private input?: HTMLVoxInputTextElement;
  private decimalSign?: string;

  @Element() host: HTMLVoxInputNumberElement;

  @Prop() autocomplete?: string;
  @Prop() clearable = false;
  @Prop() componentTabIndex = 0;

  /** Code of the currency in which the number shows as an amount. */
  @Prop() currency?: string;

  @Prop() disabled: boolean;
  @Prop() fitHeight = false;

  /** Looks invalid whatever the value. */
  @Prop() forceInvalid: ForceInvalidType = 'None';

  @Prop() includeInForm = true;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  /** Each change is accepted or rejected by itself. */
  @Prop() instantSave?: InstantSave;

  @Prop() label?: string;
  @Prop() max?: number;

  /** 0 for whole numbers only. */
  @Prop() maxDecimalPlaces = 12;

  @Prop() maxlength?: number;
  @Prop() min?: number;
  @Prop() minDecimalPlaces = 0;
  @Prop() minlength?: number;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() pattern?: string;
  @Prop() placeholder?: string;
  @Prop() plaintext: boolean;
  @Prop() readonly: boolean;
  @Prop() required: boolean;

  /** Groups the digits while the field has no focus. */
  @Prop() separateThousands = false;

  /** Never says what is wrong. */
  @Prop() silentErrors = false;

  /** As the user's language writes it, without groups. */
  @Prop({ mutable: true }) value = '';

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-input-number');

  @Event() voxInput: EventEmitter<string>;
  @Event() voxChange: EventEmitter<void>;

  // The inner input sends these; they are named here for whoever listens.
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxClick: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Own texts by the name of the rule that failed. */
  @Method()
  async addValidationMessages(messages: ValidationMessages): Promise<void> {
    await (await this.getInput()).addValidationMessages(messages);
  }

  @Method()
  async focusComponent(): Promise<void> {
    await (await this.getInput()).focusComponent();
  }

  @Method()
  async select(): Promise<void> {
    await (await this.getInput()).select();
  }

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    const input = await this.getInput();
    this.value = this.host.getAttribute('value') ?? '';
    // The inner input goes back to an attribute of its own.
    input.setAttribute('value', this.value);
    await input.reset();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    return (await this.getInput()).validate(touched);
  }

  @Watch('value')
  passOnValue() {
    const value = this.value ?? '';
    if (this.input && this.input.value !== value) this.input.value = value;
  }

  @Watch('currency')
  @Watch('maxDecimalPlaces')
  @Watch('minDecimalPlaces')
  @Watch('separateThousands')
  formatAgain() {
    // Known to it or not, the formatter is applied at once.
    void this.input?.addViewValueFormatter(this.format);
  }

  connectedCallback() {
    this.followLocale();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentDidLoad() {
    this.formatAgain();
  }

  @Listen('voxLocaleChange', { target: 'window' })
  followLocale() {
    const before = this.decimalSign;
    this.decimalSign = getDecimalSign();
    if (!before) return;
    if (before !== this.decimalSign) {
      this.value = (this.value ?? '').replace(/[.,]/g, (sign) => (sign === '.' ? ',' : '.'));
    }
    this.formatAgain();
  }

  private async getInput(): Promise<HTMLVoxInputTextElement> {
    if (!this.input) await this.host.componentOnReady();
    return this.input!;
  }

  /** What shows while the field has no focus. Tidies the value itself too. */
  private format = (text: string) => {
    const { currency, maxDecimalPlaces, minDecimalPlaces, separateThousands } = this;
    const isPlain = !separateThousands && maxDecimalPlaces <= 0 && minDecimalPlaces <= 0;
    const number = readNumber(text);
    if (!number || isPlain || minDecimalPlaces > maxDecimalPlaces) return text;
    const digits = { minimumFractionDigits: minDecimalPlaces, maximumFractionDigits: maxDecimalPlaces };
    this.value = toLocaleText(number, digits);
    return toLocaleText(number, {
      ...digits,
      useGrouping: separateThousands,
      ...(currency && { style: 'currency', currency }),
    });
  };

  private takeValue = () => {
    this.value = this.input?.value ?? '';
  };

  private onValidate = ({ detail }: CustomEvent<ValidateEventDetail<string>>) => {
    // The value itself follows once the inner input tells of it.
    // An empty field has no number to judge.
    const number = Number(readNumber(detail.value ?? ''));
    const reason =
      (detail.value && Number.isNaN(number) && 'badInput') ||
      (this.min !== undefined && number < this.min && 'rangeUnderflow') ||
      (this.max !== undefined && number > this.max && 'rangeOverflow');
    detail.validationState = reason
      ? { valid: false, reason, message: translateValidationMessage(reason) }
      : validState();
  };

  /** The native field, when the event comes from there and not from a button beside it. */
  private getField(event: Event) {
    const [field] = event.composedPath();
    const isField = field instanceof HTMLInputElement && field.id === `${this.voxId}-input`;
    return isField && !this.readonly ? field : undefined;
  }

  private onKeyDown = (event: KeyboardEvent) => {
    const field = this.getField(event);
    const { key } = event;
    // Automatic filling sends an event without any key.
    if (!field || !key || event.ctrlKey || event.metaKey || namelessKeys.includes(key)) return;
    if (key === 'ArrowUp' || key === 'ArrowDown') {
      event.preventDefault();
      this.step(key === 'ArrowUp' ? 1 : -1);
    } else if (!editingKeys.includes(key.toLowerCase())) this.judgeText(event, key, field);
  };

  private onBeforeInput = (event: InputEvent) => {
    const field = this.getField(event);
    if (field && event.inputType === 'insertText' && event.data) this.judgeText(event, event.data, field);
  };

  /** Lets through only what can become a number. */
  private judgeText(event: Event, text: string, field: HTMLInputElement) {
    const { selectionStart, selectionEnd, value } = field;
    const digits = toWesternDigits(text);
    if (/^\d+$/.test(digits)) {
      if (digits !== text) this.insertInstead(event, digits, field);
      return;
    }
    const replacesAll = selectionStart === 0 && selectionEnd === value.length;
    if (text === '-' && (replacesAll || (selectionStart === 0 && !value.startsWith('-')))) return;

    const isSign = this.maxDecimalPlaces > 0 && [',', '.', ARABIC_DECIMAL].includes(text);
    // Who sees groups types them too; elsewhere either sign begins the fraction.
    const isKept = text === this.decimalSign || (this.separateThousands && text !== ARABIC_DECIMAL);
    if (!isSign) event.preventDefault();
    else if (!isKept) this.insertInstead(event, this.decimalSign!, field);
  }

  /** Puts something else in the place of the selection than what was typed. */
  private insertInstead(event: Event, text: string, field: HTMLInputElement) {
    event.preventDefault();
    const { length } = field.value;
    field.setRangeText(text, field.selectionStart ?? length, field.selectionEnd ?? length, 'end');
    field.dispatchEvent(new InputEvent('input', { bubbles: true, composed: true }));
  }

  private step(difference: number) {
    const whole = Number.parseInt(readNumber(this.value ?? '') ?? '', 10) || 0;
    const { min = Number.NEGATIVE_INFINITY, max = Number.POSITIVE_INFINITY } = this;
    const value = toLocaleText(Math.min(Math.max(whole + difference, min), max));
    if (value === this.value) return;
    this.value = value;
    void this.input?.validate();
    this.voxInput.emit(value);
  }

  private onPaste = (event: ClipboardEvent) => {
    if (!this.getField(event)) return;
    event.preventDefault();
    const number = readCopiedNumber(event.clipboardData?.getData('text') ?? '');
    this.value = number && toLocaleText(number, { maximumFractionDigits: this.maxDecimalPlaces });
    void this.input?.validate();
    this.voxChange.emit();
  };

  render() {
    return (
      <vox-input-text
        type="text"
        inputmode="decimal"
        autocomplete={this.autocomplete}
        clearable={this.clearable}
        componentTabIndex={this.componentTabIndex}
        disabled={this.disabled}
        fitHeight={this.fitHeight}
        forceInvalid={this.forceInvalid}
        includeInForm={this.includeInForm}
        inputAria={this.inputAria}
        instantSave={this.instantSave}
        label={this.label}
        maxlength={this.maxlength}
        minlength={this.minlength}
        name={this.name}
        noAsterisk={this.noAsterisk}
        pattern={this.pattern}
        placeholder={this.placeholder}
        plaintext={this.plaintext}
        readonly={this.readonly}
        required={this.required}
        silentErrors={this.silentErrors}
        value={this.value ?? ''}
        voxId={this.voxId}
        ref={(element) => {
          this.input = element;
        }}
        onVoxInput={this.takeValue}
        onVoxChange={this.takeValue}
        onVoxValidate={this.onValidate}
        // Enter sends the number before the field is left.
        onVoxFormDoSubmit={() => this.includeInForm && this.format(this.value ?? '')}
        onKeyDown={this.onKeyDown}
        onBeforeInput={this.onBeforeInput}
        onPaste={this.onPaste}
      >
        {slots.map((name) => hasSlot(this.host, name) && <slot key={name} name={name} slot={name} />)}
      </vox-input-text>
    );
  }
}
