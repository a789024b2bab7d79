/*
 * Shows one or two numbers on a noUiSlider track, with a number field for each knob, and keeps the
 * track, the fields and value in step. parsedValue holds the numbers they share. A value set from
 * outside is parsed, shown in the fields and set on the slider; a drag or a typed number goes to
 * the slider first and comes back through its update event, which writes parsedValue, the fields
 * and then value. The slider is made after the first render, since it needs the container, and is
 * made anew when the number of knobs or the page's direction changes.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import noUiSlider, { type API } from 'nouislider';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { toLocaleText } from '../../helpers/localeNumbers';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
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
  requiredValidator,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  type Validator,
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import {
  moveKnob,
  parseRangeValue,
  parseTyped,
  snapToStep,
  withoutNoise,
  writeRangeValue,
} from './rangeValue';

/** One number, or two as a range, by knobs on a track or typed above it. */
@Component({ tag: 'vox-range-slider', styleUrl: 'vox-range-slider.scss', shadow: true })
export class VoxRangeSlider {
  /**
   * By knob index. A field stays in here after its knob has gone, so shownInputs is the one to
   * read when just the present fields count.
   */
  private inputElements: HTMLVoxInputNumberElement[] = [];
  private validationMessages: ValidationMessages = {};
  private container?: HTMLElement;
  private control?: API;
  /**
   * True from the first update until its validation is done, so that the updates in between end in
   * a single voxInput.
   */
  private isReporting = false;
  /** Whose field is being typed in: it keeps its text, wherever its knob goes. */
  private typedIn?: number;
  /** Whether the finger came down on a field without the focus. */
  private isEntering = false;
  private readonly directionObserver = new MutationObserver(() => this.renewControl());

  @Element() host: HTMLVoxRangeSliderElement;

  @Prop() componentTabIndex = 0;
  @Prop() disabled: boolean;
  @Prop() label?: string;
  @Prop() max = 0;
  @Prop() min = 0;

  /** A range, from one knob to the other. */
  @Prop() multipleKnobs: boolean;

  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() required: boolean;
  @Prop() step = 1;

  /** "1250", or "[0, 2500]" for a range. */
  @Prop({ mutable: true }) value: string | number[] = '';

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-range-slider');

  @State() focused = false;
  /**
   * The numbers behind value, compared with new ones to tell a real change from an echo.
   */
  @State() parsedValue: number[] = [];
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string | number[]>>;

  /** Own texts by the name of the rule that failed. */
  @Method()
  async addValidationMessages(messages: ValidationMessages): Promise<void> {
    // Merged by rule name: a later text replaces an earlier one for the same rule and leaves the
    // others.
    this.validationMessages = { ...this.validationMessages, ...messages };
  }

  @Method()
  async focusComponent(): Promise<void> {
    await this.inputElements[0]?.focusComponent();
  }

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    this.value = this.host.getAttribute('value') ?? '';
    this.parsedValue = parseRangeValue(this.value, this);
    // setNumbers passes over a field whose number stays the same, so a cleared or half typed text
    // would remain. Here each field is written again.
    this.parsedValue.forEach((number, index) => {
      this.showNumber(index, number);
    });
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // The required rule reads the fields, which are there after the first render, so an early call
    // waits. The control is stored before its first update arrives, so the validation from that
    // update does not wait.
    if (!this.control) await this.host.componentOnReady();
    if (touched !== undefined) this.touched = touched;
    const { disabled, required, validationMessages: messages, value } = this;
    const state = runValidation({
      validators: [],
      messages,
      value,
      disabled,
      required,
      requiredRule: this.requireNumbers,
    });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('value')
  onValueChange() {
    const numbers = parseRangeValue(this.value, this);
    const { parsedValue } = this;
    // Stops the echo: a drag stores parsedValue before it writes value, so this watch finds equal
    // numbers and does not set the slider a second time.
    if (numbers.length === parsedValue.length && numbers.every((number, i) => number === parsedValue[i])) {
      return;
    }
    this.setNumbers(numbers);
    this.control?.set(numbers);
  }

  @Watch('min')
  @Watch('max')
  onRangeChange() {
    this.control?.updateOptions({ range: { min: this.min, max: this.max } }, true);
  }

  @Watch('step')
  onStepChange() {
    // Read before updateOptions, whose update event runs onSliderUpdate at once and may replace
    // parsedValue with numbers fitted to the new step.
    const { parsedValue } = this;
    this.control?.updateOptions({ step: this.step }, true);
    this.control?.set(parsedValue);
  }

  @Watch('multipleKnobs')
  onMultipleKnobsChange() {
    // The numbers go first, because the new slider starts from parsedValue.
    this.setNumbers(parseRangeValue(this.value, this));
    this.renewControl();
  }

  @Watch('disabled')
  onDisabledChange() {
    if (this.disabled) {
      this.control?.disable();
      this.container?.setAttribute('disabled', 'true');
    } else this.control?.enable();
  }

  @Watch('required')
  onRequiredChange() {
    if (this.control) void this.validate();
  }

  connectedCallback() {
    this.register();
    this.directionObserver.observe(document.documentElement, { attributeFilter: ['dir'] });
  }

  disconnectedCallback() {
    this.directionObserver.disconnect();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    // Texts given by addValidationMessages before loading win over the slotted ones.
    this.validationMessages = {
      ...getSlottedValidationMessages(this.host),
      ...this.validationMessages,
    };
    // Needed before the first render, in which each new field shows its number from parsedValue.
    this.parsedValue = parseRangeValue(this.value, this);
  }

  componentDidLoad() {
    this.createControl();
  }

  componentDidRender() {
    // The knobs are made by noUiSlider and not by render, so a new label reaches them from here.
    this.nameKnobs();
    this.register();
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId });
  }

  private get knobs() {
    return this.multipleKnobs ? [0, 1] : [0];
  }

  private get shownInputs() {
    // After a change from two knobs to one, inputElements still holds two fields and this gives
    // the first.
    return this.inputElements.slice(0, this.knobs.length);
  }

  /** It can change neither its number of knobs nor the side from which it is read. */
  private renewControl() {
    if (!this.control) return;
    // noUiSlider refuses to create a slider on an element that already has one, so the old one
    // goes first.
    this.control.destroy();
    this.createControl();
  }

  private createControl() {
    if (!this.container) return;
    // It asks the document once from which side it is read; the fields above it keep to the same.
    const direction = document.dir === 'rtl' ? 'rtl' : 'ltr';
    this.container.parentElement!.dir = direction;
    // With one knob, numbers such as [0, 2500] start it at 0 alone. The coloured part then runs
    // from the minimum to the knob; with two knobs it lies between them.
    this.control = noUiSlider.create(this.container, {
      start: this.parsedValue.slice(0, this.knobs.length),
      step: this.step,
      direction,
      connect: this.multipleKnobs ? true : 'lower',
      range: { min: this.min, max: this.max },
      format: { to: withoutNoise, from: Number },
    });
    // noUiSlider calls an update listener for each knob as soon as it is bound. A new slider thus
    // writes its numbers to value and leads to a voxInput before anyone has moved it.
    this.control.on('update', (values) => this.onSliderUpdate(values.map(Number)));
    // Sent when a user has moved a knob, not after set(), so a typed number gets no voxChange from
    // here.
    this.control.on('change', () => {
      this.touched = true;
      this.voxChange.emit();
    });
    // A new slider starts enabled and without names, so both are applied again.
    this.onDisabledChange();
    this.nameKnobs();
  }

  /** What a knob and its field are called by a screen reader. */
  private getName(knob: number) {
    // The label property goes before the slotted label, and the host's aria-label serves when
    // neither has text. With two knobs the word for minimum or maximum follows after a comma.
    const label = this.label ?? this.host.querySelector('[slot="label"]')?.textContent?.trim();
    const end = this.multipleKnobs && localeService.t(`voxRangeSlider.${knob ? 'maximum' : 'minimum'}Label`);
    return [label || this.host.ariaLabel, end].filter(Boolean).join(', ');
  }

  private nameKnobs() {
    this.container?.querySelectorAll('[role="slider"]').forEach((knob, index) => {
      knob.setAttribute('aria-label', this.getName(index));
    });
  }

  private setNumbers(numbers: number[]) {
    const before = this.parsedValue;
    this.parsedValue = numbers;
    numbers.forEach((number, index) => {
      // If 12 is typed in the first field and the numbers go from [5, 20] to [12, 20], neither
      // field is written: the first is being typed in and the second did not change.
      if (index !== this.typedIn && number !== before[index]) this.showNumber(index, number);
    });
  }

  private showNumber(index: number, number: number) {
    const input = this.inputElements[index];
    // A second knob may get its number before its field is rendered; the field's ref shows it
    // later.
    if (input) input.value = toLocaleText(number);
  }

  private onSliderUpdate(numbers: number[]) {
    // parsedValue must be stored before value, or the watch on value would take the slider's own
    // numbers for new ones.
    this.setNumbers(numbers);
    this.value = writeRangeValue(numbers, this.multipleKnobs);
    // It tells of one change once for each knob.
    if (this.isReporting) return;
    this.isReporting = true;
    void this.validate().then(() => {
      this.isReporting = false;
      this.voxInput.emit();
    });
  }

  private requireNumbers: Validator = () => {
    // A knob has a position even when its field is cleared, so the texts are checked and not
    // value. The first field that fails gives the message; if none does, a filled text stands in
    // to get a valid result.
    const states = this.shownInputs.map(({ value }) => requiredValidator(value));
    return states.find(({ valid }) => !valid) ?? requiredValidator('filled');
  };

  private readTyped(index: number) {
    return parseTyped(this.inputElements[index]?.value ?? '', this.step);
  }

  private applyTyped(index: number, isCommit: boolean) {
    const typed = this.readTyped(index);
    // Text without a number leaves both the knob and the field as they are.
    if (Number.isNaN(typed)) return;
    const number = isCommit ? snapToStep(typed, this) : typed;
    // The knob stops at the limits: with a maximum of 100, typing 250 puts it at 100 while the
    // field keeps its text. With knobs at 20 and 50, the 8 of an 80 typed in the second field
    // would push the first, so nothing moves yet.
    const numbers = moveKnob(this.parsedValue, index, Math.min(Math.max(number, this.min), this.max));
    if (isCommit) this.showNumber(index, number);
    // The first digits of a number may be too low yet: only all of it pushes the other knob away.
    else if (numbers.some((other, i) => i !== index && other !== this.parsedValue[i])) return;
    this.typedIn = isCommit ? undefined : index;
    // The last argument skips the step while typing: with a step of 10, a typed 47 puts the knob
    // at 47 until the number is committed. set() sends its updates before it returns, so typedIn
    // has to hold just around this call.
    this.control?.set(numbers, true, !isCommit);
    this.typedIn = undefined;
  }

  private onInputInput = (event: Event, index: number) => {
    this.applyTyped(index, false);
    emitSubInputInput(this, event);
  };

  private onInputChange = (event: Event, index: number) => {
    const typed = this.readTyped(index);
    // Before the field tidies its text, and takes groups for a fraction.
    if (!Number.isNaN(typed)) this.showNumber(index, typed);
    emitSubInputChange(this, event);
  };

  private onInputBlur = async (event: Event, index: number) => {
    // Stopped before the await, since by then the event would already have bubbled on. The number
    // is committed before validation, and the component's own blur comes last.
    event.stopPropagation();
    this.applyTyped(index, true);
    await this.validate();
    emitSubInputBlur(this, event);
  };

  private onInputSubmit = (index: number) => {
    // Submitting from the field brings no blur, so the number is committed here too.
    this.applyTyped(index, true);
    void this.validate(true);
  };

  private onInputPointerDown = ({ currentTarget }: Event) => {
    // The pointer comes down before the focus moves; by the time of the click the field has the
    // focus in either case.
    this.isEntering = !(currentTarget as Element).matches(':focus-within');
  };

  /** The first tap selects the number, for the next key to replace: at its end, as the browser sets the caret before. */
  private onInputClick = (index: number) => {
    if (this.isEntering) void this.inputElements[index]?.select();
  };

  private renderInput(index: number, isInvalid: boolean) {
    // With two fields, the status icon stands in the last one only.
    const isLast = index === this.knobs.length - 1;
    // A slot content-start-1 on the host goes to content-start of the first field, content-start-2
    // to that of the second.
    const slots = ['content-start', 'content-end'].filter((name) =>
      hasSlot(this.host, `${name}-${index + 1}`),
    );
    return (
      <vox-input-number
        key={index}
        class="vox-range-slider__input"
        voxId={`${this.voxId}-${index + 1}`}
        separateThousands
        disabled={this.disabled}
        includeInForm={false}
        componentTabIndex={this.componentTabIndex}
        inputAria={{ label: this.getName(index) }}
        forceInvalid={isInvalid ? (isLast ? 'WithStatusIcon' : 'WithoutStatusIcon') : 'None'}
        ref={(element) => {
          // Runs again at later renders. Writing the number for a new element only keeps a render
          // from replacing text that is being typed.
          if (!element || element === this.inputElements[index]) return;
          this.inputElements[index] = element;
          this.showNumber(index, this.parsedValue[index]!);
        }}
        onPointerDown={this.onInputPointerDown}
        onVoxClick={() => this.onInputClick(index)}
        onVoxFocus={(event) => emitSubInputFocus(this, event)}
        onVoxBlur={(event) => void this.onInputBlur(event, index)}
        onVoxInput={(event) => this.onInputInput(event, index)}
        onVoxChange={(event) => this.onInputChange(event, index)}
        onVoxInputDidUpdate={(event) => event.stopPropagation()}
        onVoxFormDoSubmit={() => this.onInputSubmit(index)}
      >
        {slots.map((name) => (
          <div key={name} slot={name}>
            <slot name={`${name}-${index + 1}`} />
          </div>
        ))}
      </vox-input-number>
    );
  }

  render() {
    // Each state other than Valid shows the message, but the fields are marked as invalid just for
    // InvalidUnfocused.
    const displayState = getValidationDisplayState(this);
    return (
      <div class="vox-range-slider">
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: `${this.voxId}-1-input`,
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {displayState !== 'Valid' && renderFieldError(`${this.voxId}-feedback`, this.validationState.message)}
        <div class="vox-range-slider__slider-wrapper">
          <div class="vox-range-slider__slider-inputs">
            {this.knobs.map((index) => this.renderInput(index, displayState === 'InvalidUnfocused'))}
          </div>
          <div
            class="vox-range-slider__slider"
            ref={(element) => {
              this.container = element;
            }}
          />
        </div>
      </div>
    );
  }
}
