/*
 * Renders a date field as one number box per segment, with an optional calendar that sits in a
 * popout or, on a mobile viewport, in a modal. The box texts live in inputValues and the composed
 * date in value: text from outside comes in through applyDateValue, typed text through
 * syncSegmentValues, and both end in showSegmentValues. A focus session runs from enter(), which
 * keeps a snapshot of the texts, to leave(), which compares against it, tells voxChange and
 * validates. During the session the boxes lead, and a value set from outside is not copied into
 * them. Moving between boxes, the button and the calendar must not end the session, which is why
 * blurring is checked with a delay.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { getDateFieldName } from '../../helpers/dateFieldName';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import type { AriaObject } from '../../helpers/parseAriaObject';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { isMobileViewport } from '../../helpers/responsive';
import { hasSlot } from '../../helpers/slotted';
import { muteSubInputs } from '../../helpers/subInputEvents';
import { timeoutAsync } from '../../helpers/timeoutAsync';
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
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import { CalendarSelectType, formatDate, toValidDate } from '../calendar/calendarDay';
import type { CalendarSelectDetail } from '../calendar/vox-calendar';
import { type InstantSave, parseInstantSave } from '../input-frame/parseInstantSave';
import type { ModalHideDetail } from '../modal/vox-modal';
import {
  composeDate,
  type DateSegmentType,
  type DateVisualFormat,
  getSegments,
  hasTime,
  isFull,
  padSegment,
  type SegmentValues,
  segmentPatterns,
  spreadDigits,
  toSegmentText,
} from './dateSegments';
import { validateDate } from './validateDate';

/**
 * Content given to the host under one of these names is passed on to the frame's slot of the same
 * name, so each name has to exist on both sides.
 */
const frameSlots = ['content-start', 'input-start', 'input-end', 'content-end'];
/**
 * Spread onto each box as its min and max. The limits don't know of each other: day 31 is within
 * them whatever the month says.
 */
const limits = {
  day: { min: 1, max: 31 },
  month: { min: 1, max: 12 },
  year: { min: 1 },
  hour: { min: 0, max: 23 },
  minute: { min: 0, max: 59 },
};
/** Whoever fills a box in one go may press Tab out of habit, and would skip the next one. */
const TAB_TIME = 1000;

/** The parts speak to this input alone; outside, it speaks for them. */
const silence = (names: string[]) =>
  Object.fromEntries(names.map((name) => [`onVox${name}`, (event: Event) => event.stopPropagation()]));
/**
 * Goes on the element around the boxes. Without it, a voxClear or voxReject from a single box
 * would bubble up to the frame's handlers and clear or undo the whole field.
 */
const silentFrame = silence(['Accept', 'Clear', 'Click', 'Reject', 'ShouldFocus']);
const silentModal = silence(['BackdropClick', 'ModalHidden', 'ModalHide', 'ModalShow', 'ModalShown']);

/** A date, or a date and a time, with a box for each part and a calendar. */
@Component({ tag: 'vox-input-date', styleUrl: 'vox-input-date.scss', shadow: true })
export class VoxInputDate {
  /**
   * Filled by the ref callbacks in renderBox, so it is empty before the first render; callers use
   * optional chaining for that reason.
   */
  private boxes: Partial<Record<DateSegmentType, HTMLVoxInputNumberElement>> = {};
  private calendarButton?: HTMLVoxButtonElement;
  private calendarElement?: HTMLVoxCalendarElement;
  private frameElement?: HTMLElement;
  private popout?: HTMLVoxPopoutElement;
  /**
   * Holds back onValueChange until componentWillLoad does the first applyDateValue itself.
   */
  private hasStarted = false;
  /**
   * The object that inputValues held when the session began. Keeping the reference is enough as
   * long as inputValues is replaced and not changed in place.
   */
  private inputValuesBeforeFocus?: SegmentValues;
  /** Whether a change was told since the focus came: one that is taken back has to be told too. */
  private hasToldChange = false;
  /**
   * Minus infinity makes the time since the last move infinite until a move has happened. Starting
   * from 0 would swallow a Tab pressed in the first second of the page.
   */
  private lastAutomaticFocusMoveTime = Number.NEGATIVE_INFINITY;
  private validationMessages: ValidationMessages = {};

  @Element() host: HTMLVoxInputDateElement;

  /** Times that can be picked from the suggestions; all of them when empty. */
  @Prop() allowedIntervals = '';

  /** When a calendar opens: "off", "on-button" or "on-focus". */
  @Prop() calendar: 'off' | 'on-button' | 'on-focus' = 'off';

  /**
   * The placement and position go to the popout; the modal is not given them.
   */
  @Prop() calendarPlacement = 'bottom';
  @Prop() calendarPosition = 'start';

  /** Offers a button that empties the field. */
  @Prop() clearable = false;

  @Prop() componentTabIndex = 0;
  @Prop() disabled: boolean;

  /** Dates that may not be chosen, with commas between them. */
  @Prop() disabledDates?: string;

  @Prop() disableHolidays: boolean;
  @Prop() disableWeekends: boolean;

  /** The only dates that may be chosen, with commas between them. */
  @Prop() enabledDates?: string;

  @Prop() endInterval = '';
  @Prop() fitHeight = false;

  /** How the value and all other dates are written. */
  @Prop() format = 'dd-MM-yyyy';

  /** Accessibility attributes of every box. */
  @Prop() inputAria?: AriaObject;

  /** Each change is accepted or rejected by itself. */
  @Prop() instantSave: InstantSave = false;

  /** Minutes between the suggested times. */
  @Prop() interval?: number;

  @Prop() label?: string;
  @Prop() maxdate?: string;
  @Prop() mindate?: string;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() plaintext: boolean;
  @Prop() readonly: boolean;
  @Prop() required: boolean;
  @Prop() startInterval = '';

  /** "absolute" or "fixed". */
  @Prop() strategy: 'absolute' | 'fixed' = 'absolute';

  /**
   * Text in the pattern of format. While typing it goes empty as soon as the boxes no longer make
   * up a date, even if some of them still hold digits.
   */
  @Prop({ mutable: true }) value?: string;

  /** The order of the boxes. */
  @Prop() visualFormat: DateVisualFormat = 'dd-MM-yyyy';

  /** How the date shows while the field has no focus. */
  @Prop() visualFormatBlur?: string;

  /**
   * Other ids are built on this one: an id of "x" gives "x-day" for the day box and "x-feedback"
   * for the error text.
   */
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-input-date');

  @State() calendarValue?: string;
  @State() focused = false;
  /**
   * A copy of frameElement held as state, because setting it has to cause the render that brings
   * in the calendar with its target.
   */
  @State() frame?: HTMLElement;
  /**
   * Always assign a new object. A change inside the old one would cause no render and would also
   * alter the snapshot taken by enter().
   */
  @State() inputValues: SegmentValues = {};
  @State() isCalendarOpen = false;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxInput: EventEmitter<string | undefined>;
  /**
   * Told by leave() when a box text differs from the snapshot, and at once when the field is
   * cleared or pasted into.
   */
  @Event() voxChange: EventEmitter<string | undefined>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string | undefined>>;

  @Method()
  async focusComponent(): Promise<void> {
    await this.selectBox(this.segments[0]!);
  }

  /** Back to the value it began with. */
  @Method()
  async reset(): Promise<void> {
    // The value property is not reflected, so the attribute still holds what the markup gave.
    // Without the attribute the field becomes empty, even if a value was set as a property.
    this.applyDateValue(this.host.getAttribute('value') ?? undefined);
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Called without an argument, this leaves touched as it was, so the internal calls don't alter
    // it.
    if (touched !== undefined) this.touched = touched;
    const { disabled, validationMessages: messages, value } = this;
    const validators = [() => validateDate(value, this.texts, this)];
    const state = runValidation({ validators, messages, value, disabled });
    // A disabled field keeps the result of runValidation; otherwise the page gets its say through
    // voxValidate before the state is stored.
    this.validationState = disabled
      ? state
      : askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('format')
  @Watch('value')
  @Watch('visualFormat')
  onValueChange() {
    // While focused, the boxes write value themselves. Typing a lone "1" for the day makes value
    // empty, and applying that here would wipe the digit just typed.
    if (this.hasStarted && !this.focused) this.applyDateValue(this.value);
  }

  @Watch('required')
  onRequiredChange() {
    void this.validate();
  }

  connectedCallback() {
    this.register();
  }

  componentWillLoad() {
    this.hasStarted = true;
    this.validationMessages = getSlottedValidationMessages(this.host);
    this.applyDateValue(this.value);
  }

  componentDidLoad() {
    // The ref is set by now, and this state change causes a second render, in which the calendar
    // can appear.
    this.frame = this.frameElement;
  }

  /**
   * Tells id, name and value after every render, so a changed prop needs no watcher of its own to
   * reach the listeners.
   */
  componentDidRender() {
    this.register();
  }

  @Listen('voxLocaleChange', { target: 'window' })
  onLocaleChange() {
    // The translated texts are read during render and are no prop or state, so a new locale would
    // not show by itself.
    forceUpdate(this.host);
  }

  /** A calendar in a panel becomes one in a dialog; what only closes panels does not close it. */
  @Listen('resize', { target: 'window', passive: true })
  async onResize() {
    // The viewport size is no state either, so the choice between popout and modal has to be made
    // again by force. The wait gives the new popout time to set its ref before show() is called.
    forceUpdate(this.host);
    await timeoutAsync();
    if (this.isCalendarOpen) await this.popout?.show();
  }

  /**
   * Listening in the capture phase also catches clicks whose bubbling is stopped in the page. The
   * composed path contains the host for clicks inside the shadow root too.
   */
  @Listen('click', { target: 'document', capture: true })
  onDocumentClick(event: Event) {
    if (!event.composedPath().includes(this.host)) this.forceBlur();
  }

  @Listen('keydown', { target: 'document' })
  onDocumentKeyDown({ key }: KeyboardEvent) {
    if (!this.focused) return;
    if (key === 'Escape') this.rejectCurrentChange();
    if (key !== 'Enter') return;
    // Leaving first means that voxChange and the validation come before the form is asked to
    // submit.
    this.forceBlur();
    this.voxFormDoSubmit.emit();
  }

  private register() {
    const { voxId: id, name, value } = this;
    this.voxInputDidUpdate.emit({ id, name, value });
  }

  private get segments() {
    return getSegments(this.visualFormat);
  }

  private get texts() {
    return this.segments.map((type) => this.inputValues[type] ?? '');
  }

  private get isEditable() {
    return !this.disabled && !this.readonly && !this.plaintext;
  }

  private get isModalOpen() {
    return this.isCalendarOpen && isMobileViewport();
  }

  /**
   * Writes to the box elements right away and does not wait for the render, because
   * syncSegmentValues reads the text back from them. A segment without a value is emptied.
   */
  private showSegmentValues(values: SegmentValues) {
    this.inputValues = values;
    for (const type of this.segments) {
      const box = this.boxes[type];
      if (box) box.value = values[type] ?? '';
    }
  }

  /** Takes a date from outside the boxes. */
  private applyDateValue(text: string | undefined) {
    const date = toValidDate(text, this.format);
    if (!date && text) {
      console.warn(
        `vox-input-date could not parse value '${text}' using format '${this.format}', resetting to empty`,
      );
    }
    // Text that can't be parsed stays in value while the boxes and the calendar's date go empty.
    // Outside a focus session this assignment may run onValueChange and come back here; the second
    // pass writes the same text, which ends it.
    this.value = date ? formatDate(date, this.format) : text;
    this.calendarValue = date && this.value;
    this.showSegmentValues(
      Object.fromEntries(
        this.segments.map((type) => [type, date ? formatDate(date, segmentPatterns[type]) : '']),
      ),
    );
  }

  /** Takes the date that the boxes tell. */
  private syncSegmentValues(replacements: SegmentValues = {}) {
    // A replacement wins even when it is an empty string, which is how clearing works. An
    // undefined one falls back to what the box holds.
    const read = (type: DateSegmentType) => replacements[type] ?? this.boxes[type]?.value ?? '';
    this.showSegmentValues(
      Object.fromEntries(this.segments.map((type) => [type, toSegmentText(type, read(type))])),
    );
    // Has to follow showSegmentValues, since it composes from the inputValues just written there.
    const date = composeDate(this.inputValues, this.segments);
    this.value = date && formatDate(date, this.format);
    // A half-typed date leaves the calendar where it was.
    if (date || !this.texts.some(Boolean)) this.calendarValue = this.value;
  }

  private async selectBox(type: DateSegmentType) {
    const box = this.boxes[type];
    // Focusing a box can run onBoxFocus and open the calendar, so isModalOpen may be tested only
    // after this wait.
    await box?.focusComponent();
    // Selecting would take the focus out of the dialog that it may have opened.
    if (!this.isModalOpen) await box?.select();
  }

  private enter() {
    // The session may be entered again by openCalendar or clearValue. Without this guard a second
    // call would replace the snapshot with texts already changed.
    if (this.focused) return;
    this.inputValuesBeforeFocus = this.inputValues;
    this.hasToldChange = false;
    this.focused = true;
    this.voxFocus.emit();
  }

  private leave() {
    if (!this.focused) return;
    const before = this.inputValuesBeforeFocus ?? {};
    // Drops before voxChange is told, so that a value which a listener sets in answer is taken
    // over by onValueChange.
    this.focused = false;
    this.isCalendarOpen = false;
    this.inputValuesBeforeFocus = undefined;
    // A page that keeps the date itself hands back the "none" that a paste told.
    if (!this.value) this.syncSegmentValues();
    // Compares box by box: a day typed from 07 to 08 and back to 07 tells nothing, unless a clear
    // or a paste was told in between.
    if (this.hasToldChange || this.segments.some((type) => before[type] !== this.inputValues[type]))
      this.voxChange.emit(this.value);
    void this.validate();
    this.touched = true;
    this.voxBlur.emit();
  }

  private forceBlur = () => {
    if (!this.focused) return;
    this.host.blur();
    // Ends the session at once. The delayed check after the focusout then finds focused false and
    // does nothing.
    this.leave();
  };

  private openCalendar() {
    if (!this.isEditable) return;
    this.enter();
    this.isCalendarOpen = true;
    if (isMobileViewport()) {
      // The dialog gives the focus back to where it was, and a box would open the dialog again.
      this.host.blur();
      void this.calendarButton?.focusComponent();
    }
    const { calendarElement, value } = this;
    // Takes value and not calendarValue, so with a half-typed date the attribute is removed. It is
    // set before reset() is called.
    if (value) calendarElement?.setAttribute('date', value);
    else calendarElement?.removeAttribute('date');
    void calendarElement?.reset();
  }

  private rejectCurrentChange = () => {
    // Puts the snapshot back through the normal path, so value follows the boxes. The comparison
    // in leave() then finds no difference, and voxChange stays quiet unless a change was already
    // told.
    this.syncSegmentValues(this.inputValuesBeforeFocus);
    this.forceBlur();
  };

  private clearValue = () => {
    // Entering first puts the old date in the snapshot, so Escape can bring it back. It also has
    // to precede hasToldChange, which enter() sets to false.
    this.enter();
    this.syncSegmentValues(Object.fromEntries(this.segments.map((type) => [type, ''])));
    this.voxChange.emit(undefined);
    this.hasToldChange = true;
    void this.focusComponent();
  };

  private onFrameShouldFocus = () => {
    if (this.isModalOpen) return;
    // A press beside the boxes starts at the first box; during a session it goes to the last one.
    void this.selectBox(this.focused ? this.segments.at(-1)! : this.segments[0]!);
  };

  private onCalendarButtonClick = () => {
    this.openCalendar();
    // On a mobile viewport openCalendar has already moved the focus to the button, and a focused
    // box would undo that.
    if (!isMobileViewport()) void this.focusComponent();
  };

  private onModalHide = ({ detail }: CustomEvent<ModalHideDetail>) => {
    // A turned phone has room for a panel instead.
    if (detail.action !== 'disconnected') this.leave();
  };

  private onCalendarSelect = ({ detail }: CustomEvent<CalendarSelectDetail | undefined>) => {
    const { calendarElement, format } = this;
    // No detail means that a day was picked; a detail comes with one of the calendar's buttons.
    // When those buttons are shown, a pick alone changes nothing and the field waits for Apply.
    const isPick = detail === undefined || detail === null;
    if (isPick && this.hasCalendarButtons) return;
    const date = isPick ? calendarElement?.date : detail.date;
    const isChosen = isPick || detail.type === CalendarSelectType.Apply;
    // With a time in the format the calendar's value is taken, otherwise its date. A button other
    // than Apply skips this and just ends the session.
    if (isChosen && date) this.applyDateValue(hasTime(format) ? calendarElement?.value : date);
    this.forceBlur();
  };

  private get hasCalendarButtons() {
    return hasTime(this.visualFormat) || isMobileViewport();
  }

  private onBoxInput = ({ detail }: CustomEvent<string | undefined>, type: DateSegmentType) => {
    // Only a step by the arrow keys tells the number; it is no reason to go on to the next box.
    const isStep = typeof detail === 'string';
    // A step hands its number over as a replacement; after typing, the texts are read from the
    // boxes.
    this.syncSegmentValues(isStep ? { [type]: padSegment(type, detail) } : {});
    // Undefined after the last segment, so the focus stays there.
    const next = this.segments[this.segments.indexOf(type) + 1];
    if (next && !isStep && isFull(type, this.inputValues[type])) {
      void this.selectBox(next);
      this.lastAutomaticFocusMoveTime = performance.now();
    }
    this.voxInput.emit(this.value);
  };

  private onBoxKeyDown = (event: KeyboardEvent, type: DateSegmentType) => {
    // For the first box the index is -1, which gives undefined, so Backspace keeps its normal
    // effect there.
    const previous = this.segments[this.segments.indexOf(type) - 1];
    if (event.key === 'Backspace' && previous && !this.inputValues[type] && this.isEditable) {
      event.preventDefault();
      // Backspace in an empty box deletes from the one before it: with the month empty and "12" as
      // the day, the day becomes "1". The box is focused without being selected, so that typing
      // goes on after the remaining digit.
      this.syncSegmentValues({ [previous]: this.inputValues[previous]?.slice(0, -1) });
      void this.boxes[previous]?.focusComponent();
    } else if (event.key === 'Tab' && performance.now() - this.lastAutomaticFocusMoveTime < TAB_TIME) {
      // After a move at 5000 ms, a Tab at 5600 ms is ignored, while one at 6000 ms works, as 1000
      // is not below TAB_TIME. Shift+Tab is held back in the same way.
      event.preventDefault();
    }
  };

  private onBoxPaste = (event: ClipboardEvent, type: DateSegmentType) => {
    // Comes before the check for editing, so the browser's own paste is stopped in a read-only
    // field as well.
    event.preventDefault();
    if (!this.isEditable) return;
    const text = event.clipboardData?.getData('text') ?? '';
    const { values, last } = spreadDigits(this.segments, type, text);
    // Boxes that the pasted text did not reach keep their present text.
    this.syncSegmentValues({ ...this.inputValues, ...values });
    const next = this.segments[this.segments.indexOf(last) + 1];
    // Goes on to the next box if the last one filled is complete; otherwise it stays there for the
    // missing digits.
    void this.selectBox(next && isFull(last, values[last]) ? next : last);
    // Carries no value. Since hasToldChange is set next, leave() tells voxChange again, then with
    // the value.
    this.voxChange.emit();
    this.hasToldChange = true;
  };

  private onBoxFocus = () => {
    // Going from box to box is no new session, so a calendar that was closed does not reopen at
    // each box. Entering comes before openCalendar because a read-only field tells voxFocus too,
    // though its calendar stays shut.
    if (this.focused) return;
    this.enter();
    if (this.calendar === 'on-focus') this.openCalendar();
  };

  private onBoxBlur = (type: DateSegmentType) => {
    // Pads the text alone; value is not composed again here.
    this.showSegmentValues({ ...this.inputValues, [type]: padSegment(type, this.inputValues[type] ?? '') });
  };

  /** The focus may be on its way to another box or button, or a press in the calendar has taken it. */
  private leaveUnlessInside = async (event: FocusEvent) => {
    // Must be read before the wait, because the composed path is empty once the event has been
    // dispatched.
    const [left] = event.composedPath() as Node[];
    // During focusout the next element does not have the focus yet; after the wait :focus-within
    // gives the answer.
    await timeoutAsync();
    // Nobody left what was taken away, such as the dialog of a phone that was turned.
    if (!left?.isConnected) return;
    const { calendarElement } = this;
    // Without a calendar both calls give undefined, which counts as not pressed. An open modal
    // also keeps the session going, and onModalHide ends it.
    const isPressed = (await calendarElement?.isMouseDown()) || (await calendarElement?.isKeyDown());
    if (!isPressed && !this.isModalOpen && !this.host.matches(':focus-within')) this.leave();
  };

  private renderBox(type: DateSegmentType, index: number) {
    const isTime = type === 'hour' || type === 'minute';
    const separator = isTime ? ':' : '-';
    // For day, month, year, hour and minute this puts "-" after the first two, nothing after the
    // year, ":" after the hour and nothing after the minute.
    const isLastOfGroup = type === 'minute' || index === 2;
    // The key ties each box to its segment, so a changed order moves the elements and boxes keeps
    // pointing at the right ones.
    return [
      <vox-input-number
        key={type}
        autocomplete="off"
        class={`vox-input-date__box vox-input-date__box--${type}`}
        componentTabIndex={this.componentTabIndex}
        disabled={this.disabled}
        includeInForm={false}
        inputAria={this.inputAria ?? { label: `${this.label ?? ''} ${getDateFieldName(type)}`.trim() }}
        maxDecimalPlaces={0}
        name={this.name && `${this.name}-${type}`}
        placeholder={segmentPatterns[type].toLowerCase()}
        plaintext={this.plaintext}
        readonly={!this.isEditable || this.isModalOpen}
        silentErrors
        value={this.inputValues[type]}
        voxId={`${this.voxId}-${type}`}
        {...limits[type]}
        ref={(element) => {
          this.boxes[type] = element;
        }}
        onKeyDown={(event) => this.onBoxKeyDown(event, type)}
        onPaste={(event) => this.onBoxPaste(event, type)}
        onVoxInput={(event) => this.onBoxInput(event, type)}
        onVoxFocus={this.onBoxFocus}
        onVoxBlur={() => this.onBoxBlur(type)}
        // The click gives the focus to the frame first.
        onVoxClick={() => !this.isModalOpen && setTimeout(() => this.selectBox(type))}
      />,
      !isLastOfGroup && <span class="vox-input-date__separator">{separator}</span>,
    ];
  }

  /** The date as one text, over the boxes. */
  private renderBlurText() {
    const date = toValidDate(this.value, this.format);
    const isEmpty = !this.texts.some(Boolean);
    // With just "12" in the day box there is no date, yet the boxes are not empty; nothing is laid
    // over them then, so the digits stay in sight. The pattern shows as a placeholder when all
    // boxes are empty.
    if (this.focused || (!date && !isEmpty)) return null;
    return (
      <div class={generateCssClasses('vox-input-date__text', { placeholder: !date })} aria-hidden="true">
        <bdi>
          {date
            ? formatDate(date, this.visualFormatBlur ?? this.visualFormat)
            : this.visualFormat.toLowerCase()}
        </bdi>
      </div>
    );
  }

  private renderCalendar() {
    const withTime = hasTime(this.visualFormat);
    const isModal = isMobileViewport();
    // Built once and placed in either container. The containers have different keys, so changing
    // between them replaces the element and its ref.
    const calendar = (
      <vox-calendar
        slot={isModal ? 'body' : undefined}
        allowedIntervals={this.allowedIntervals}
        date={this.calendarValue}
        disabledDates={this.disabledDates}
        disableHolidays={this.disableHolidays}
        disableWeekends={this.disableWeekends}
        displayCalendarButtons={this.hasCalendarButtons}
        enabledDates={this.enabledDates}
        endInterval={this.endInterval}
        format={this.format}
        maxdate={this.maxdate}
        mindate={this.mindate}
        showTime={withTime}
        startInterval={this.startInterval}
        timeInterval={this.interval}
        ref={(element) => {
          this.calendarElement = element;
        }}
        // A press on a day leaves the focus in the box.
        onMouseDown={(event) => !withTime && event.preventDefault()}
        onVoxCalendarSelect={this.onCalendarSelect}
      />
    );
    // The modal's own voxModalHide handler sits further in, so it still runs before silentModal
    // stops the event here.
    return (
      <div class="vox-input-date__calendar" {...silentModal}>
        {isModal ? (
          <vox-modal key="modal" ignoreSB open={this.isCalendarOpen} onVoxModalHide={this.onModalHide}>
            <span slot="header">{this.label}</span>
            {calendar}
          </vox-modal>
        ) : (
          <vox-popout
            key="popout"
            maxHeight={800}
            open={this.isCalendarOpen}
            placement={this.calendarPlacement}
            position={this.calendarPosition}
            strategy={this.strategy}
            target={this.frame}
            ref={(element) => {
              this.popout = element;
            }}
          >
            {calendar}
          </vox-popout>
        )}
      </div>
    );
  }

  private renderCalendarButton() {
    return (
      <vox-button
        slot="input-end"
        aspectSquare
        class="vox-input-date__calendar-button"
        disabled={!this.isEditable}
        inputAria={{ label: localeService.t('voxInputDate.openCalendarLabel') }}
        overhang="right"
        pill
        preset="muted"
        size="sm"
        variant="text"
        ref={(element) => {
          this.calendarButton = element;
        }}
        onVoxClick={this.onCalendarButtonClick}
      >
        <vox-icon name="calendar" library="fa-regular" size={4} />
      </vox-button>
    );
  }

  render() {
    const displayState = getValidationDisplayState(this);
    // Worked out once, so that the "covered" class on the boxes and the text over them agree.
    const blurText = this.renderBlurText();
    // An empty attribute or "true" switches it on and "no-border" is passed through; other text,
    // such as "false", means off.
    const instantSave = parseInstantSave(this.instantSave);
    // Since focusout bubbles, this one handler hears it from the boxes, the buttons and the
    // calendar alike.
    return (
      <div
        class={generateCssClasses('vox-input-date', {
          fitHeight: this.fitHeight,
          focused: this.focused,
          instantSave: instantSave !== false,
        })}
        {...muteSubInputs}
        onFocusout={this.leaveUnlessInside}
      >
        {renderGenericLabel(this.host, {
          label: this.label,
          props: { onClick: () => this.focusComponent() },
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {displayState !== 'Valid' && renderFieldError(`${this.voxId}-feedback`, this.validationState.message)}
        <vox-input-content-container
          clearable={this.clearable}
          disabled={this.disabled}
          fitHeight={this.fitHeight}
          focused={this.focused && !this.isModalOpen}
          hasValue={Boolean(this.value) || this.texts.some(Boolean)}
          instantSave={instantSave}
          invalidType={displayState === 'InvalidUnfocused' ? 'WithStatusIcon' : 'None'}
          noPointerEvents={this.isModalOpen}
          plaintext={this.plaintext}
          readonly={this.readonly || this.isModalOpen}
          ref={(element) => {
            this.frameElement = element;
          }}
          // The focus stays in its box when something beside the boxes is pressed.
          onMouseDown={(event) => {
            // Uses the first entry of the composed path because the target is reported as the
            // box's host element, not the input within its shadow root. A press on the input
            // itself must keep its default, or the caret could not be placed.
            if (!(event.composedPath()[0] instanceof HTMLInputElement)) event.preventDefault();
          }}
          onVoxAccept={this.forceBlur}
          onVoxClear={this.clearValue}
          onVoxReject={this.rejectCurrentChange}
          onVoxShouldFocus={this.onFrameShouldFocus}
        >
          {frameSlots.map((name) => hasSlot(this.host, name) && <slot key={name} name={name} slot={name} />)}
          <div class="vox-input-date__input" slot="input">
            <div class={generateCssClasses('vox-input-date__boxes', { covered: blurText })} {...silentFrame}>
              {this.segments.map((type, index) => this.renderBox(type, index))}
            </div>
            {blurText}
          </div>
          {this.calendar !== 'off' && this.renderCalendarButton()}
        </vox-input-content-container>
        {this.calendar !== 'off' && this.frame && this.renderCalendar()}
      </div>
    );
  }
}
