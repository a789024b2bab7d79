/*
 * Lets a user enter a time of day in two small boxes or pick it from a list, and tells the page
 * the result as one text. What the boxes show lives in parts, which may run ahead of value while a
 * digit is awaited or, with instant save, until it is accepted. User input goes through setParts
 * and then setValue, which stores the value and emits the change; a value set by the page goes the
 * other way, through showValue, without an event. The focused state opens the suggestions, and
 * every way of leaving ends by telling what was still waiting.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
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
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { hasSlot } from '../../helpers/slotted';
import { muteSubInputs } from '../../helpers/subInputEvents';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  initialState,
  removeValidator,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  type Validator,
  validationStateFromValidity,
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import { type InstantSave, parseInstantSave } from '../input-frame/parseInstantSave';
import {
  completeTyping,
  getSuggestions,
  isClockTime,
  parseTime,
  splitTime,
  stepTime,
  type TimePart,
  type TimeParts,
} from './timeText';

const frameSlots = ['content-start', 'input-start', 'input-end', 'content-end'];
/**
 * Besides digits only these keys keep their effect in a box or get a meaning in onKeyDown; other
 * named keys are blocked there.
 */
const passingKeys = ['ArrowLeft', 'ArrowRight', 'ArrowDown', 'ArrowUp', 'Escape', 'Backspace', 'Tab'];
/** Keyboards on the screen do not say which key it was. */
const namelessKeys = ['', 'Unidentified', 'Process'];

/** A time of day, in a box for the hours and one for the minutes. */
@Component({ tag: 'vox-input-time', styleUrl: 'vox-input-time.scss', shadow: true })
export class VoxInputTime {
  private boxes: Partial<Record<TimePart, HTMLInputElement>> = {};
  private boxesWrapper?: HTMLElement;
  private frameElement?: HTMLElement;
  private popout?: HTMLVoxPopoutElement;
  private sizeObserver?: ResizeObserver;
  /**
   * The value at the moment the field was entered, to which reject returns. It must not change
   * while the focus goes from box to box.
   */
  private oldValue = '';
  private validationMessages: ValidationMessages = {};
  /**
   * The validity is read inside the function, so each run judges the current value and props.
   */
  private validators: Validator[] = [() => validationStateFromValidity(this.simulatedValidity)];

  @Element() host: HTMLVoxInputTimeElement;

  /** Times that can be picked from the suggestions; all of them when empty. */
  @Prop() allowedIntervals = '';

  /** Offers a button that empties the field. */
  @Prop() clearable: boolean;

  @Prop() disabled = false;

  /** The last time to suggest, as "HH:mm". */
  @Prop() endInterval = '';

  @Prop() fitHeight = false;

  /** The suggestions are as wide as the boxes. */
  @Prop() fullWidth = false;

  /** Each change is accepted or rejected by itself. */
  @Prop() instantSave?: InstantSave;

  /** Minutes between the suggested times; without it there are none. */
  @Prop() interval?: number;

  @Prop() label?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() plaintext: boolean;
  @Prop() readonly: boolean;
  @Prop() required: boolean;

  /** The first time to suggest, as "HH:mm". */
  @Prop() startInterval = '';

  /** "HH:mm", the hours alone, or nothing. */
  @Prop({ mutable: true }) value = '';

  @Prop() voxId = generateUniqueId('vox-input-time');

  /**
   * True from entering until leaving, and not simply the browser's focus: it stays true when a box
   * blurs to nothing, until a click elsewhere settles it.
   */
  @State() focused = false;
  /**
   * Set once after the first render. As state it causes the second render, in which the popout can
   * get its target.
   */
  @State() frame?: HTMLElement;
  /**
   * The text of the boxes, possibly one digit long or not yet told; value holds what the page
   * knows.
   */
  @State() parts: TimeParts = { hour: '', minute: '' };
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxInputTimeChange: EventEmitter<string>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** The second argument overrules the outcome. */
  @Method()
  async validate(touched?: boolean, valid?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    const { disabled, required, validationMessages: messages, validators, value } = this;
    const state = runValidation({ validators, messages, value, disabled, required });
    // A disabled field is not put before the page, so no voxValidate is sent for it.
    const judged = disabled
      ? state
      : askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    this.validationState = valid === undefined ? judged : { ...judged, valid };
    return this.validationState.valid;
  }

  @Method()
  async removeValidation(validator: Validator): Promise<void> {
    this.validators = removeValidator(this.validators, validator);
    await this.validate();
  }

  @Watch('value')
  showValue() {
    // This also runs after setValue, and that is what pads waiting digits: "1" and "3" become
    // "01:03", and the boxes then show 01 and 03.
    this.setParts(splitTime(this.value));
  }

  @Watch('fullWidth')
  followWidth() {
    // Stops the previous observer first, as it would otherwise go on overwriting the width after
    // fullWidth is switched off.
    this.sizeObserver?.disconnect();
    const setWidth = (width: string) => this.host.style.setProperty('--vox-popout-dynamic-width', width);
    if (!this.fullWidth || !this.boxesWrapper) {
      setWidth('fit-content');
      return;
    }
    // An observer also reports once when it starts, so this sets the first width as well as later
    // ones.
    this.sizeObserver = new ResizeObserver(() => setWidth(`${this.boxesWrapper?.offsetWidth}px`));
    this.sizeObserver.observe(this.boxesWrapper);
  }

  connectedCallback() {
    // Before the first render there is no wrapper, and componentDidLoad does this instead. When
    // the element is moved in the page, this starts the observer again that disconnecting stopped.
    if (this.boxesWrapper) this.followWidth();
  }

  disconnectedCallback() {
    this.focused = false;
    this.sizeObserver?.disconnect();
  }

  componentWillLoad() {
    this.validationMessages = getSlottedValidationMessages(this.host);
    // Stencil does not call watchers for the initial value, so the boxes are filled by hand. The
    // next line needs the parts this sets.
    this.showValue();
    // Turns "10:3" into "10:03" without telling the page. An hour alone, such as "9", keeps its
    // text although the box shows 09.
    if (this.value?.includes(':')) this.value = parseTime(this.parts);
  }

  componentDidLoad() {
    this.frame = this.frameElement;
    this.followWidth();
  }

  // On the way down: buttons keep their clicks to themselves.
  @Listen('click', { target: 'document', capture: true })
  @Listen('voxClick', { target: 'document', capture: true })
  onDocumentClick(event: Event) {
    // The composed path also holds elements within shadow roots, so a click on a box or a
    // suggestion counts as inside and does not close the list before it is picked.
    if (this.focused && !event.composedPath().includes(this.host)) this.leave();
  }

  /** The keyboard on the screen resizes the window, which closes popouts. */
  @Listen('resize', { target: 'window' })
  async onResize() {
    // Showing has to come after the closing that the resize causes. The focus is checked after the
    // wait because the user may have left by then.
    await timeoutAsync();
    if (this.focused) await this.popout?.show();
  }

  private get isEditable() {
    return !this.disabled && !this.readonly && !this.plaintext;
  }

  private get isInstantSave() {
    return parseInstantSave(this.instantSave) !== false;
  }

  private get simulatedValidity() {
    // Only an empty value is missing: an hour alone meets required.
    const valueMissing = !this.disabled && Boolean(this.required) && !this.value;
    // Judges the stored value, not digits still waiting in a box. An empty value passes, "25" and
    // "10:75" do not.
    const rangeOverflow = !isClockTime(this.value);
    return { valid: !valueMissing && !rangeOverflow, valueMissing, rangeOverflow };
  }

  private setParts(parts: TimeParts) {
    this.parts = parts;
    for (const part of ['hour', 'minute'] as const) {
      const box = this.boxes[part];
      // Writes to the box directly and does not wait for a render. If an "x" gets into an empty
      // box, its part stays "", so the part alone would not show that the box must be cleared.
      if (box && box.value !== parts[part]) box.value = parts[part];
    }
  }

  private setValue(value = parseTime(this.parts)) {
    // Stored before the event goes out, so a listener that reads the element finds the new value.
    // The watcher has then updated the boxes too.
    this.value = value;
    this.voxInputTimeChange.emit(value);
    // What was said about the last value no longer holds.
    if (this.validationState.message) void this.validate();
  }

  private focusBox(part: TimePart) {
    // Focus and selection go together: a box holds two characters at most, and with its text
    // selected the next digit replaces it.
    this.boxes[part]?.focus();
    this.boxes[part]?.select();
  }

  private open = () => {
    if (!this.isEditable) return;
    this.enter();
    this.focusBox('hour');
  };

  /** A full box takes no digits but in place of its own. */
  private select = (event: Event) => (event.target as HTMLInputElement).select();

  private enter = () => {
    // Each box calls this on focus. Without the check, going from hour to minute would overwrite
    // oldValue with the new hour, and reject could not return to the time before it.
    if (this.focused) return;
    this.focused = true;
    this.oldValue = this.value;
  };

  private leave() {
    // Blurring here has no next element, so onFocusOut ignores it; complete is therefore called
    // below.
    this.focused = false;
    this.boxes.hour?.blur();
    this.boxes.minute?.blur();
    this.complete();
  }

  /** What waited for a second digit, or to be accepted, counts once the user goes on. */
  private complete() {
    // Both sides are brought to the same form, so a value of "9" equals a box with 09 and no
    // change is told. This also keeps a second call to complete, as when Tab is followed by
    // focusout, from telling twice.
    if (parseTime(this.parts) === parseTime(splitTime(this.value))) return;
    this.setValue();
    void this.validate();
  }

  private onInput = (event: Event, part: TimePart) => {
    // The native event would pass out of the shadow root; the page should hear of changes through
    // voxInputTimeChange.
    event.stopPropagation();
    const text = completeTyping(part, this.boxes[part]?.value ?? '');
    this.setParts({ ...this.parts, [part]: text });
    this.touched = true;
    if (!text) {
      // An emptied box counts at once, also with instant save: "10:30" without its minutes becomes
      // "10".
      this.setValue();
      void this.validate();
    } else if (text.length >= 2 && part === 'hour') {
      // A full hour is told straight away, with or without instant save, together with the minutes
      // that are there: 11 typed over "10:00" gives "11:00".
      this.focusBox('minute');
      this.setValue();
    } else if (text.length >= 2 && !this.isInstantSave) {
      // With instant save this is skipped, and full minutes wait for accept or for leaving.
      this.setValue();
      void this.validate();
    }
  };

  /**
   * Tab completes the time only where it crosses the edge: forward from the minutes or backward
   * from the hour. Between the boxes a single digit may go on waiting.
   */
  private onKeyDown = (event: KeyboardEvent, part: TimePart) => {
    const { key } = event;
    const { selectionStart, selectionEnd, value } = event.target as HTMLInputElement;
    // Enter is not among the passing keys, so after accepting it still reaches the branch below
    // that blocks its default action.
    if (key === 'Enter' && this.isInstantSave) this.accept();
    // Nameless keys must pass, since they may be digits; onInput strips whatever turns out not to
    // be one.
    if (!/^\d$/.test(key) && !passingKeys.includes(key) && !namelessKeys.includes(key))
      event.preventDefault();
    else if (key === 'Escape' && this.isInstantSave) this.reject();
    else if (key === 'Escape') this.leave();
    // Past the boxes come the buttons beside them, where nothing is typed.
    else if (key === 'Tab' && event.shiftKey === (part === 'hour')) this.complete();
    else if (key === 'ArrowUp' || key === 'ArrowDown') {
      // Otherwise the arrow would also move the cursor within the text.
      event.preventDefault();
      this.step(part, key === 'ArrowUp' ? 1 : -1);
    } else if (part === 'hour') {
      // With one digit in the box the arrow stays in it, as a second may follow. A selected "10"
      // ends at 2, so the arrow moves on directly after focus.
      if (key === 'ArrowRight' && (!value || selectionEnd === 2)) this.moveTo(event, 'minute');
    } else if ((key === 'ArrowLeft' && selectionStart === 0) || (key === 'Backspace' && !value)) {
      // A fully selected box also starts at 0, so ArrowLeft goes back at once; Backspace does so
      // only when there is nothing left to delete.
      this.moveTo(event, 'hour');
    }
  };

  private moveTo(event: Event, part: TimePart) {
    // Else the key does its work in the box that has the focus by then.
    event.preventDefault();
    this.focusBox(part);
  }

  private step(part: TimePart, difference: number) {
    // A read-only box can still have the focus and receive keys.
    if (!this.isEditable) return;
    const before = this.parts[part];
    this.setParts({ ...this.parts, [part]: stepTime(part, before, difference) });
    const { hour, minute } = this.parts;
    // An empty box that starts at 00 is only shown, not told, and so is a step while the other box
    // is not full. Leaving tells it through complete.
    if (before && hour.length >= 2 && minute.length >= 2) this.setValue();
  }

  private onBlur = () => {
    // Each box reports its blur, so this is also sent when the focus goes from one box to the
    // other.
    setTimeout(() => this.voxBlur.emit(), 50);
  };

  /** The Tab key leaves without a click: the suggestions would lie over what comes next. */
  private onFocusOut = ({ relatedTarget }: FocusEvent) => {
    // No next element means the focus went nowhere, as with a click on bare page; onDocumentClick
    // decides about that.
    if (!relatedTarget || this.host.shadowRoot?.contains(relatedTarget as Node)) return;
    this.focused = false;
    this.complete();
  };

  private clear = () => {
    // The boxes are emptied by hand because the watcher does not run when value is already empty
    // and only a waiting digit is shown.
    this.setParts({ hour: '', minute: '' });
    this.setValue('');
    void this.validate();
    this.open();
  };

  private accept = () => {
    this.setValue();
    this.leave();
    // Comes after leaving, so that a reject without a new entry returns to the accepted time, not
    // to the one before it.
    this.oldValue = this.value;
    void this.validate();
  };

  private reject = () => {
    // Drops waiting minutes first; leave would otherwise find them different from value and tell
    // them. The watcher cannot do this when value itself has not changed.
    this.setParts(splitTime(this.oldValue));
    // A changed hour has been told already.
    if (this.value !== this.oldValue) this.setValue(this.oldValue);
    this.leave();
  };

  private pick(time: string) {
    // The parts come first, since setValue builds the time from them. When leave then compares,
    // there is nothing more to tell.
    this.setParts(splitTime(time));
    this.setValue();
    void this.validate();
    this.leave();
  }

  private renderBox(part: TimePart, isInvalid: boolean) {
    return (
      <input
        aria-describedby={isInvalid ? `${this.voxId}-feedback` : undefined}
        aria-invalid={isInvalid ? 'true' : undefined}
        aria-label={`${this.label ?? ''} ${getDateFieldName(part)}`.trim()}
        autocomplete="off"
        class="vox-input-time__box"
        disabled={this.disabled}
        id={`${this.voxId}-${part}`}
        inputMode="numeric"
        maxLength={2}
        placeholder={part === 'hour' ? 'hh' : 'mm'}
        readOnly={!this.isEditable}
        type="text"
        value={this.parts[part]}
        ref={(element) => {
          this.boxes[part] = element;
        }}
        onBlur={this.onBlur}
        onChange={(event) => event.stopPropagation()}
        onClick={this.select}
        onFocus={(event) => {
          this.enter();
          this.select(event);
        }}
        onInput={(event) => this.onInput(event, part)}
        onKeyDown={(event) => this.onKeyDown(event, part)}
      />
    );
  }

  /**
   * The allowed times are searched as text, so they must be written as the suggestions are: "9:15"
   * does not allow 09:15. When disabled, readonly or plaintext the list stays closed even with
   * focus.
   */
  private renderSuggestions() {
    return (
      <vox-popout
        alwaysComputePosition
        dynamicWidth={this.fullWidth}
        fallbackPlacements="top-start"
        minHeight={260}
        open={this.focused && this.isEditable}
        position="start"
        target={this.frame}
        ref={(element) => {
          this.popout = element;
        }}
      >
        <ul class="vox-input-time__suggestions">
          {getSuggestions(this.interval, this.startInterval, this.endInterval).map((time) => (
            <li key={time}>
              <button
                type="button"
                class="vox-input-time__suggestion"
                disabled={Boolean(this.allowedIntervals) && !this.allowedIntervals.includes(time)}
                onClick={() => this.pick(time)}
              >
                {time}
              </button>
            </li>
          ))}
        </ul>
      </vox-popout>
    );
  }

  render() {
    const { message, valid } = this.validationState;
    // An invalid state without a message is not shown as an error.
    const isInvalid = !valid && Boolean(message);
    return (
      <div
        class={generateCssClasses('vox-input-time', { fitHeight: this.fitHeight })}
        id={this.voxId}
        onFocusout={this.onFocusOut}
        {...muteSubInputs}
      >
        {renderGenericLabel(this.host, {
          label: this.label,
          htmlFor: `${this.voxId}-hour`,
          props: { onClick: this.open },
          required: this.required,
          noAsterisk: this.noAsterisk,
        })}
        {isInvalid && renderFieldError(`${this.voxId}-feedback`, message)}
        <vox-input-content-container
          clearable={this.clearable}
          disabled={this.disabled}
          fitHeight={this.fitHeight}
          focused={this.focused}
          hasValue={Boolean(this.value)}
          instantSave={parseInstantSave(this.instantSave)}
          invalidType={isInvalid ? 'WithoutStatusIcon' : 'None'}
          plaintext={this.plaintext}
          readonly={this.readonly}
          ref={(element) => {
            // Kept in a plain field, as this runs during rendering; componentDidLoad copies it to
            // the state.
            this.frameElement = element;
          }}
          onVoxAccept={this.accept}
          onVoxClear={this.clear}
          onVoxReject={this.reject}
          onVoxShouldFocus={() => !this.focused && this.open()}
        >
          {frameSlots.map((name) => hasSlot(this.host, name) && <slot key={name} name={name} slot={name} />)}
          <div
            class="vox-input-time__boxes"
            slot="input"
            ref={(element) => {
              this.boxesWrapper = element;
            }}
          >
            {this.renderBox('hour', isInvalid)}
            <span class="vox-input-time__divider">{this.parts.minute ? ':' : ':\u00a0'}</span>
            {this.renderBox('minute', isInvalid)}
          </div>
          {Boolean(this.interval) && (
            <vox-button
              slot="input-end"
              aspectSquare
              disabled={!this.isEditable}
              inputAria={{ label: localeService.t('voxInputTime.clockLabel') }}
              overhang="right"
              pill
              preset="muted"
              size="sm"
              variant="text"
              onVoxClick={this.open}
            >
              <vox-icon name="clock" library="fa-regular" size={4} />
            </vox-button>
          )}
        </vox-input-content-container>
        {Boolean(this.interval) && this.frame && this.renderSuggestions()}
      </div>
    );
  }
}
